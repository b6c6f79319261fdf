import { StyleSheet, View } from 'react-native';
import type { VerificationChannel } from '#/api/back-office/verification';
import { ACCOUNT_VERIFICATION_METHOD } from '#/constants/auth';
import { useNavigation } from '#/core/navigation/use-navigation';
import { selectUserProfile } from '#/core/player/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { FormScreen } from '#/ui/forms/FormScreen';
import { formStyles } from '#/ui/forms/form-styles';
import { AppColors } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { contactTarget } from './contact-targets';

const { EMAIL, SMS } = ACCOUNT_VERIFICATION_METHOD;

export const ProfileVerificationMethodSelectionScreen = () => (
  <FormScreen
    testID="ProfileVerificationMethodSelectionScreen-root"
    intro={translate('profileVerification.accountVerificationIntro')}
  >
    <Text style={formStyles.text}>{translate('profileVerification.accountVerificationChooseMethod')}</Text>
    <VerificationOption method={EMAIL} />
    <Divider />
    <VerificationOption method={SMS} />
  </FormScreen>
);

function VerificationOption({ method }: { method: VerificationChannel }) {
  const navigation = useNavigation();
  const profile = useAppSelector(selectUserProfile);
  const isEmail = method === EMAIL;
  const title = translate(
    isEmail ? 'profileVerification.emailTitle' : 'profileVerification.phoneNumberTitle',
  );

  const verify = () =>
    navigation.navigate('VerifyProfileModal', { screen: 'ProfileVerificationModal', params: { method } });
  const change = () =>
    navigation.navigate('VerifyProfileModal', {
      screen: 'ProfileVerificationEditModal',
      params: { method, skipCodeRequest: true },
    });

  return (
    <View style={styles.option}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.row}>
        <Text style={styles.target}>{contactTarget(method, profile)}</Text>
        <Button
          testID={`VerificationOption-${method}-change-btn`}
          accessibilityLabel={`${translate('labels.change')}, ${title}`}
          color="secondary"
          title={translate('labels.change')}
          containerStyle={styles.change}
          onPress={change}
        />
      </View>
      <Button
        testID={`VerificationOption-${method}-verify-btn`}
        color="accent"
        title={translate(
          isEmail ? 'profileVerification.verifyWithEmail' : 'profileVerification.verifyWithSms',
        )}
        onPress={verify}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  option: { gap: scale(10) },
  title: { fontSize: scale(13), color: AppColors.darkGray },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  target: { flex: 1, fontSize: scale(16), fontWeight: '600', color: AppColors.textPrimary },
  change: { maxWidth: '35%' },
});
