import { checkIsAdult } from '#/core/forms/dates';
import type { FormFieldSpec } from '#/core/forms/form-state';
import { string } from '#/core/forms/schema';
import { formatBirthDate } from '../payload/birth-date';

export const BIRTHDAY_FIELDS = ['bDay', 'bMonth', 'bYear'];

type Birthday = Partial<Record<'bDay' | 'bMonth' | 'bYear', string | null>>;

export const composeBirthDate = ({ bDay, bMonth, bYear }: Birthday) =>
  formatBirthDate(Number(bYear), Number(bMonth), Number(bDay));

/** The day answers for the whole date, as soon as that is there. */
export const birthdayValidation: FormFieldSpec = {
  validationSchema: string()
    .fieldValidation('errors.required')
    .test('birthday', (_, { parent, createError }) => {
      const message = findFault(parent);
      return !message || createError({ message });
    }),
};

function findFault(birthday: Birthday): string | undefined {
  if (!birthday.bDay || !birthday.bMonth || !birthday.bYear) return undefined;
  try {
    return checkIsAdult(composeBirthDate(birthday));
  } catch {
    return 'errors.invalidDate';
  }
}
