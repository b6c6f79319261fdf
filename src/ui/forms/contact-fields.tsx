import { errorText } from '#/core/forms/error-text';
import type { useForm } from '#/core/forms/use-form';
import { translate } from '#/core/translation/i18n';
import { formatCountryCallingCode } from '#/core/utils/strings';
import { FormInput } from '#/ui/inputs/FormInput';
import { PhoneNumberInput } from '#/ui/inputs/PhoneNumberInput';
import { formStyles } from './form-styles';

type Form<Name extends string> = Pick<
  ReturnType<typeof useForm<Name>>,
  'values' | 'errors' | 'field' | 'change'
>;

export const EmailInput = ({ form, testID }: { form: Form<'email'>; testID: string }) => (
  <FormInput
    {...form.field('email')}
    testID={testID}
    label={translate('labels.email')}
    keyboardType="email-address"
    autoComplete="email"
    autoCapitalize="none"
    containerStyle={formStyles.field}
  />
);

interface PhoneFieldProps {
  form: Form<'phone' | 'areaCountryCode'>;
  /** Stands there at first when the calling code is not known. */
  countryCode?: string;
  testID: string;
}

/** A number and its country are two values, of which one line tells what is wrong. */
export function PhoneInput({ form, countryCode = '', testID }: PhoneFieldProps) {
  const { areaCountryCode } = form.values;
  const field = form.field('phone');
  const countryError = errorText(form.errors.areaCountryCode);
  return (
    <PhoneNumberInput
      {...field}
      error={field.error || Boolean(countryError)}
      helperText={countryError || field.helperText}
      testID={testID}
      accessibilityLabel={translate('labels.phoneNumber')}
      userCallingCode={String(areaCountryCode || `${countryCode}_`)}
      onChangeSelectedCountry={(country) => form.change('areaCountryCode', formatCountryCallingCode(country))}
      containerStyle={formStyles.field}
    />
  );
}
