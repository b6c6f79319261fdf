import { StyleSheet, View } from 'react-native';
import { useAvailableCountryList } from '#/api/static-files/use-countries';
import type { UserProfile } from '#/core/requests/records';
import { translate } from '#/core/translation/i18n';
import { AppColors } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

const NOT_GIVEN = '–';

export function ProfileInfo({ profile }: { profile: UserProfile }) {
  const countries = useAvailableCountryList();
  const { firstName, lastName, phoneIsdCode, phoneNumber, countryCode } = profile;
  const country = countries?.find(({ iso }) => iso === countryCode)?.name;
  return (
    <>
      <ProfileInfoRow title={translate('labels.name')} value={join(firstName, lastName)} />
      <ProfileInfoRow title={translate('labels.dob')} value={profile.dob} />
      <ProfileInfoRow title={translate('labels.emailAddress')} value={profile.emailId} />
      <ProfileInfoRow
        title={translate('labels.phoneNumber')}
        value={phoneNumber && join(phoneIsdCode && `+${phoneIsdCode}`, phoneNumber)}
      />
      <ProfileInfoRow title={translate('labels.address')} value={profile.address1} />
      <ProfileInfoRow title={translate('labels.postalCode')} value={profile.zip} />
      <ProfileInfoRow title={translate('labels.city')} value={profile.city} />
      <ProfileInfoRow title={translate('labels.country')} value={country || countryCode} />
    </>
  );
}

const join = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' ');

const ProfileInfoRow = ({ title, value }: { title: string; value: string | undefined }) => (
  <>
    <View accessible accessibilityLabel={`${title}, ${value || NOT_GIVEN}`} style={styles.row}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.value}>{value || NOT_GIVEN}</Text>
    </View>
    <Divider width={scale(1)} />
  </>
);

const styles = StyleSheet.create({
  row: { gap: scale(4), paddingVertical: scale(12) },
  title: { fontSize: scale(13), color: AppColors.darkGray },
  value: { fontSize: scale(16), fontWeight: '600', color: AppColors.textPrimary },
});
