import { errorText } from '#/core/forms/error-text';
import { translate } from '#/core/translation/i18n';
import { formatCountryCallingCode } from '#/core/utils/strings';
import { formStyles } from '#/ui/forms/form-styles';
import { FormInput } from '#/ui/inputs/FormInput';
import { PhoneNumberInput } from '#/ui/inputs/PhoneNumberInput';
import type { useMissingInfoInput } from './use-missing-info-input';

export function MissingInfoInputSection({ input }: { input: ReturnType<typeof useMissingInfoInput> }) {
  const { values, errors, countryCode } = input;
  const phone = input.field('phone');
  const callingCodeError = errorText(errors.areaCountryCode);
  return (
    <>
      <FormInput
        {...input.field('email')}
        testID="BriteMissingInfoScreen-email"
        label={translate('labels.email')}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        containerStyle={formStyles.field}
      />
      <PhoneNumberInput
        {...phone}
        error={phone.error || Boolean(callingCodeError)}
        helperText={callingCodeError || phone.helperText}
        testID="BriteMissingInfoScreen-phone"
        accessibilityLabel={translate('labels.phoneNumber')}
        userCallingCode={String(values.areaCountryCode || `${countryCode}_`)}
        onChangeSelectedCountry={(country) => {
          input.change('areaCountryCode', formatCountryCallingCode(country));
          // The number may be taken in one country and free in another.
          if (values.phone) input.checkField('phone');
        }}
        containerStyle={formStyles.field}
      />
    </>
  );
}
