import { string } from '#/core/forms/schema';

/** An older password may be weaker than what is asked of a new one. */
export const passwordFormFields = {
  currentPassword: { validationSchema: string().nullable().required('errors.passwordRequired') },
  newPassword: { validationSchema: string().passwordValidation('newPassword') },
  confirmPassword: {
    validationSchema: string()
      .nullable()
      .test('same', 'errors.passwordMatch', (value, { parent, createError }) =>
        value == null
          ? createError({ message: 'errors.passwordRequired' })
          : value !== '' && value === parent.newPassword,
      ),
  },
};
