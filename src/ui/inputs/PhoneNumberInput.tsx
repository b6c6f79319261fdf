import { useEffect, useEffectEvent, useState } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { useGetCountryDetailsQuery } from '#/api/static-files/endpoints';
import { selectCountryByIp } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { formatCountryCallingCode } from '#/core/utils/strings';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { Skeleton } from '#/ui/skeletons/Skeleton';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { type Country, findCountry, getFlag } from './calling-code';
import { FIELD_HEIGHT, FIELD_INSET } from './FieldBox';
import { FormInput, type FormInputProps } from './FormInput';
import { MissingList } from './MissingList';
import { PickerList } from './PickerList';

export interface PhoneCountry {
  /** ISO code. */
  cca2: string;
  /** The calling code with its plus sign. */
  idd: { root: string };
}

interface Props extends Omit<FormInputProps, 'left'> {
  /** Such as "FI_358"; a calling code alone or nothing will do. */
  userCallingCode?: string;
  /** ISO codes of the countries that the list begins with. */
  popularCountries?: readonly string[];
  /** Also told of the country shown at first, when that is not the given one. */
  onChangeSelectedCountry: (country: PhoneCountry) => void;
}

/** A phone number with the country it belongs to. */
export function PhoneNumberInput({
  userCallingCode,
  popularCountries = [],
  onChangeSelectedCountry,
  ...field
}: Props) {
  const { data, isError, refetch } = useGetCountryDetailsQuery();
  const countryByIp = useAppSelector(selectCountryByIp);
  const [isListOpen, setIsListOpen] = useState(false);

  const countries = data?.countryList ?? [];
  const country = findCountry(countries, userCallingCode, countryByIp);
  const select = (iso: string | undefined) => {
    const chosen = countries.find((one) => one.iso === iso);
    if (chosen) onChangeSelectedCountry({ cca2: chosen.iso, idd: { root: withPlus(chosen.code) } });
  };

  const shownCode = country && formatCountryCallingCode({ cca2: country.iso, idd: { root: country.code } });
  const tellOfPreset = useEffectEvent(() => {
    if (shownCode && shownCode !== userCallingCode) select(country?.iso);
  });
  useEffect(() => tellOfPreset(), [shownCode]);

  if (!data && isError) return <MissingList onRetry={refetch} />;
  if (!data) return <Skeleton height={FIELD_HEIGHT} width="100%" />;
  return (
    <>
      <FormInput
        placeholder={translate('labels.phoneNumber')}
        // Beside the country there is no room for more.
        maxFontSizeMultiplier={1.2}
        keyboardType="number-pad"
        autoComplete="tel-national"
        textContentType="telephoneNumber"
        {...field}
        left={
          <Touchable
            accessibilityLabel={`${translate('labels.countryCode')}, ${country?.name ?? ''}`}
            onPress={() => setIsListOpen(true)}
            style={styles.country}
          >
            <Text style={styles.code}>
              {country ? `${getFlag(country.iso)} ${withPlus(country.code)}` : '+'}
            </Text>
            <BrandIcon name="Chevron-Down" size={scale(14)} color={AppColors.textPrimary} aria-hidden />
          </Touchable>
        }
      />
      <Modal
        visible={isListOpen}
        animationType="slide"
        statusBarTranslucent
        navigationBarTranslucent
        onRequestClose={() => setIsListOpen(false)}
      >
        <PickerList
          items={byPopularity(countries, popularCountries).map(({ iso, name, code }) => ({
            value: iso,
            label: `${getFlag(iso)}  ${name} (${withPlus(code)})`,
          }))}
          value={country?.iso}
          onSelect={(iso) => {
            select(iso);
            setIsListOpen(false);
          }}
          onClose={() => setIsListOpen(false)}
        />
      </Modal>
    </>
  );
}

const byPopularity = (countries: readonly Country[], popular: readonly string[]) => {
  const isPopular = ({ iso }: Country) => popular.includes(iso.toUpperCase());
  return [...countries.filter(isPopular), ...countries.filter((country) => !isPopular(country))];
};

const withPlus = (code: string) => `+${code.replace('+', '')}`;

const styles = StyleSheet.create({
  country: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(4),
    paddingLeft: FIELD_INSET,
    paddingRight: scale(8),
    borderRightWidth: 1,
    borderRightColor: AppColors.border,
  },
  code: { fontSize: scale(14), color: AppColors.textPrimary },
});
