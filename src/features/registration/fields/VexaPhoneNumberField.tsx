import { useEffect, useEffectEvent, useState } from 'react';
import { lookup } from '#/constants/table';
import {
  extractCountryCode,
  formatCountryCallingCode,
  getCountryIsoCodeFromCallingCode,
} from '#/core/utils/strings';
import { PhoneNumberInput } from '#/ui/inputs/PhoneNumberInput';
import { withTooltipAndIcon } from '#/ui/inputs/with-tooltip-and-icon';
import { transformExternalConfig } from '../form/field-config';
import { useRegistrationData } from '../form/registration-form';
import { digitsOf, layOutNumber } from '../masks/phone-number';
import { useFormattedText } from '../masks/use-masked-text';
import { getTextProps, toText, type VexaFieldProps } from './field-props';

const Input = withTooltipAndIcon(PhoneNumberInput);

/** Shows the number as its country writes it and keeps the digits. */
export function VexaPhoneNumberField(props: VexaFieldProps) {
  const { field, inputFieldProps } = props;
  const { value, regCountry, onChangeText, onBlur } = inputFieldProps;
  const phoneIsdCode = toText(useRegistrationData().phoneIsdCode);
  const { format, preferredCountries } = transformExternalConfig(field.thirdPartyVerificationMeta);
  const layout = lookup(format, getCountryIsoCodeFromCallingCode(phoneIsdCode))?.replaceAll('.', 'X');
  const layOut = (text: string) => layOutNumber(text, extractCountryCode(phoneIsdCode), layout);

  /** The beginning of a calling code, which is no part of the number. */
  const [prefix, setPrefix] = useState('');
  const masked = useFormattedText(prefix || layOut(toText(value)), layOut, (text) => {
    setPrefix(text.startsWith('+') ? text : '');
    onChangeText(digitsOf(text));
  });

  // The number may be wrong, or right, in another country.
  const [checkedCode, setCheckedCode] = useState(phoneIsdCode);
  const checkAgain = useEffectEvent(() => {
    if (!phoneIsdCode || phoneIsdCode === checkedCode) return;
    setCheckedCode(phoneIsdCode);
    if (!value) return;
    // A shorter layout shows fewer digits; what is shown is what counts.
    onChangeText(digitsOf(layOut(toText(value))));
    onBlur();
  });
  useEffect(() => checkAgain(), [phoneIsdCode]);

  const [isGuessHeard, setIsGuessHeard] = useState(false);

  // The country stands where a label would float: the name gives way to the layout while the player types.
  const [isFocused, setIsFocused] = useState(false);
  const { onChangeText: _, label, ...text } = getTextProps(props);
  return (
    <Input
      icon={field.icon}
      tooltipContent={field.tooltipContent}
      {...text}
      accessibilityLabel={label}
      placeholder={(isFocused && layout) || label}
      onFocus={() => {
        setIsFocused(true);
        text.onFocus();
      }}
      onBlur={() => {
        setIsFocused(false);
        onBlur();
      }}
      userCallingCode={phoneIsdCode}
      popularCountries={preferredCountries}
      onChangeSelectedCountry={(country) => {
        // At first the control tells of its own guess; the country that the player registers in is a better one.
        if (phoneIsdCode || !regCountry || isGuessHeard) {
          onChangeText(formatCountryCallingCode(country), 'phoneIsdCode');
        }
        setIsGuessHeard(true);
      }}
      {...masked}
    />
  );
}
