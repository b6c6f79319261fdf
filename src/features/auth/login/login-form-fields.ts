import { string } from '#/core/forms/schema';

export const loginFormFields = {
  email: { validationSchema: string().email() },
  password: { validationSchema: string().passwordValidation() },
};

export type LoginField = keyof typeof loginFormFields;
