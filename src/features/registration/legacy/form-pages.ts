import type { FormFieldDescriptor } from '#/core/forms/form-description';
import { selectAppConfig } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';

const field = (
  component: FormFieldDescriptor['component'],
  id: string,
  label: string,
  more: Partial<FormFieldDescriptor> = {},
): FormFieldDescriptor => ({ component, id, name: id, label, validationType: 'string', ...more });

const row = (id: string, ...fields: FormFieldDescriptor[]) => field('field_group', id, '', { fields });
const select = (id: string, label: string, optionsProp = id, more: Partial<FormFieldDescriptor> = {}) =>
  field('select', id, label, { optionsProp, ...more });

/** The pages where the operator's configuration does not describe them. */
export const registrationFormFields = {
  registerStepOne: field('page', 'register-step-1', '', {
    fields: [
      row(
        'fullName',
        field('text', 'firstName', 'labels.firstName'),
        field('text', 'lastName', 'labels.lastName'),
      ),
      field('text', 'email', 'labels.emailAddress'),
      field('password', 'password', 'labels.password'),
      select('country', 'labels.countryRegion', 'countries'),
    ],
  }),
  registerStepTwo: field('page', 'register-step-2', '', {
    fields: [
      row(
        'dob',
        select('bDay', 'labels.day', 'days'),
        select('bMonth', 'labels.month', 'months'),
        select('bYear', 'labels.year', 'years'),
      ),
      select('gender', 'labels.gender'),
      field('text', 'address', 'labels.streetAddress'),
      row('cityZip', field('text', 'city', 'labels.city'), field('text', 'zip', 'labels.zipCode')),
      select('province', 'labels.province', 'province', { restrictions: { enabledForCountry: ['ca'] } }),
      select('areaCountryCode', 'labels.countryCode', 'countryCodeOptions'),
      field('text', 'phone', 'labels.phoneNumber'),
    ],
  }),
};

export const useFormPage = (step: keyof typeof registrationFormFields): FormFieldDescriptor =>
  useAppSelector(selectAppConfig)?.registration_form?.[step] ?? registrationFormFields[step];
