import { StyleSheet, View } from 'react-native';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { withFontScaleFactor } from '#/core/utils/font-scale';
import { NoticeButton } from '#/ui/buttons/NoticeButton';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

interface Props {
  description: string;
  button: string;
  onPress: () => void;
}

const AccountNotice = ({ description, button, onPress }: Props) => (
  <View style={styles.row}>
    <Text style={styles.description}>{description}</Text>
    <NoticeButton title={button} onPress={onPress} />
  </View>
);

export function KycNotification() {
  const { navigate } = useNavigation();
  return (
    <AccountNotice
      description={translate('userNotifications.kycDescription')}
      button={translate('userNotifications.kycBtnLabel')}
      onPress={() => navigate('AccountStack', { screen: 'KYCVerificationModal' })}
    />
  );
}

export function CommunicationNotification() {
  const { navigate } = useNavigation();
  return (
    <AccountNotice
      description={translate('userNotifications.commsDescription')}
      button={translate('userNotifications.commsBtnLabel')}
      onPress={() => navigate('AccountStack', { screen: 'CommunicationModal' })}
    />
  );
}

const styles = StyleSheet.create({
  // In large text the button stands below.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: scale(12) },
  description: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: withFontScaleFactor(scale(125), 1),
    fontSize: scale(14),
    color: AppColors.white,
  },
});
