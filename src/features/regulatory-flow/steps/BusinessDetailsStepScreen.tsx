import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type UserBusinessDetails, useUpdateUserBusinessDetailsMutation } from '#/api/back-office/profile';
import { useUserBusinessDetails, useUserProfile } from '#/api/player/use-profile';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { translate } from '#/core/translation/i18n';
import { extractCountryCode, formatCountryCallingCode } from '#/core/utils/strings';
import { DropdownPanel } from '#/ui/accordion/DropdownPanel';
import { FormInput } from '#/ui/inputs/FormInput';
import { PhoneNumberInput } from '#/ui/inputs/PhoneNumberInput';
import { RegulatoryStepModal } from '#/ui/modals/RegulatoryStepModal';
import { Divider } from '#/ui/theme/Divider';
import { scale } from '#/ui/theme/sizes';
import { markStepPassed } from '../mark-step-passed';
import { headline } from './headline';
import type { StepProps } from './step-props';

type Details = Required<UserBusinessDetails>;

/** Where the player works, as far as they like to tell. Whatever stays folded is kept as it was. */
export function BusinessDetailsStepScreen({ step, isBusy, pass }: StepProps) {
  const { data, isFetching } = useUserBusinessDetails();
  const profile = useUserProfile();
  const [update] = useUpdateUserBusinessDetailsMutation();
  const [edited, setEdited] = useState<Partial<Details>>({});

  const loaded: Details = {
    employerName: data?.employerName ?? '',
    streetAddress: data?.streetAddress ?? '',
    cityName: data?.cityName ?? '',
    country: data?.country ?? '',
    postalCode: data?.postalCode ?? '',
    province: data?.province ?? '',
    businessTelephoneExtension: data?.businessTelephoneExtension || profile?.mobileIsdCode || '',
    businessTelephoneNumber: data?.businessTelephoneNumber ?? '',
  };
  const details = { ...loaded, ...edited };
  const change = (changes: Partial<Details>) => setEdited((others) => ({ ...others, ...changes }));
  const restore = (...names: (keyof Details)[]) =>
    setEdited((others) =>
      Object.fromEntries(Object.entries(others).filter(([name]) => !names.includes(name as keyof Details))),
    );
  // Several countries share a calling code: which one was chosen, the code does not tell.
  const [phoneCountry, setPhoneCountry] = useState('');

  const input = (name: keyof Details) => ({
    value: details[name],
    onChangeText: (text: string) => change({ [name]: text }),
    hideHelperText: true,
  });

  const save = async () => {
    // Details that could not be loaded must not be overwritten by empty ones.
    if (!data && !Object.values(edited).some(Boolean)) return markStepPassed(step);
    const { error } = await update(data ? details : edited);
    if (!error) return markStepPassed(step);
    getLogger().error(
      new AppError('Could not update user business details', 'UpdateUserBusinessDetailsError', error),
    );
    return false;
  };

  return (
    <RegulatoryStepModal
      headlineHtml={translate('labels.optional')}
      headlineBaseStyles={headline}
      isLoading={isBusy || isFetching}
      buttonProps={{ title: translate('labels.continue'), onPress: () => pass(save) }}
    >
      <DropdownPanel
        type="buttons"
        title={translate('labels.companyName')}
        onCollapse={() => restore('employerName')}
      >
        <FormInput placeholder={translate('labels.companyName')} {...input('employerName')} />
      </DropdownPanel>
      <Divider style={styles.divider} />
      <DropdownPanel
        type="buttons"
        title={translate('labels.businessAddress')}
        onCollapse={() => restore('streetAddress', 'cityName', 'postalCode', 'province')}
      >
        <View style={styles.fields}>
          <FormInput label={translate('labels.streetAddress')} {...input('streetAddress')} />
          <View style={styles.row}>
            <FormInput label={translate('labels.city')} containerStyle={styles.city} {...input('cityName')} />
            <FormInput label={translate('labels.postalCode')} {...input('postalCode')} />
          </View>
          <FormInput placeholder={translate('labels.province')} {...input('province')} />
        </View>
      </DropdownPanel>
      <Divider style={styles.divider} />
      <DropdownPanel
        type="buttons"
        title={translate('labels.businessPhoneNumber')}
        onCollapse={() => {
          restore('businessTelephoneExtension', 'businessTelephoneNumber');
          setPhoneCountry('');
        }}
      >
        <PhoneNumberInput
          {...input('businessTelephoneNumber')}
          userCallingCode={
            phoneCountry || `${profile?.countryCode ?? ''}_${loaded.businessTelephoneExtension}`
          }
          onChangeText={(text) => {
            if (/^\d*$/.test(text)) change({ businessTelephoneNumber: text });
          }}
          onChangeSelectedCountry={(country) => {
            const callingCode = formatCountryCallingCode(country);
            setPhoneCountry(callingCode);
            change({ businessTelephoneExtension: extractCountryCode(callingCode) });
          }}
        />
      </DropdownPanel>
    </RegulatoryStepModal>
  );
}

const styles = StyleSheet.create({
  divider: { marginVertical: scale(12) },
  fields: { gap: scale(12) },
  row: { flexDirection: 'row', gap: scale(12) },
  city: { flex: 1.5 },
});
