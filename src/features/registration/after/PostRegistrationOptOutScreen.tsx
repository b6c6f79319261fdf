import { ScrollView, StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useMissingInfoMarketing } from '#/api/player/use-missing-info-marketing';
import { useNavigation } from '#/core/navigation/use-navigation';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { nextTick } from '#/core/utils/timing';
import { GiftCard } from '#/icons/pictures';
import { Button } from '#/ui/buttons/Button';
import { ImgIx } from '#/ui/images/ImgIx';
import { CheckBox } from '#/ui/inputs/CheckBox';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

/** Asks a new player who wanted no offers once more how they may come. */
export function PostRegistrationOptOutScreen() {
  const { states, isSubPrefUpdateLoading, handleUpdateSubscriptionPreferences } = useMissingInfoMarketing({
    initialValue: false,
  });
  const { emailSubscribed, setEmailSubscribed, smsSubscribed, setSmsSubscribed } = states;

  const { goBack } = useNavigation();
  const confirm = async () => {
    try {
      await handleUpdateSubscriptionPreferences();
      nextTick(goBack);
    } catch {
      Toast.error({ message: translate('snackbar.error') });
    }
  };

  return (
    <ModalLayout testID="PostRegistrationOptOutScreen-root">
      <ScrollView style={styles.scroll}>
        <LinearGradient style={styles.top}>
          <View style={styles.picture}>
            <ImgIx src="/icons/confetti.svg" {...CONFETTI} containerStyle={styles.confetti} aria-hidden />
            <SvgXml xml={GiftCard} width={GIFT_SIZE} height={GIFT_SIZE} aria-hidden />
          </View>
          <Text accessibilityRole="header" style={styles.title}>
            {translate('communicationOptIn.title')}
          </Text>
          <Text style={styles.description}>{translate('communicationOptIn.description')}</Text>
        </LinearGradient>
        <View style={styles.choices}>
          <CheckBox
            testID="PostRegistrationOptOutScreen-all"
            label={translate('communicationOptIn.acceptAll')}
            checked={emailSubscribed && smsSubscribed}
            onChange={(isWanted) => {
              setEmailSubscribed(isWanted);
              setSmsSubscribed(isWanted);
            }}
          />
          <CheckBox
            testID="PostRegistrationOptOutScreen-email"
            label={translate('communicationOptIn.viaEmail')}
            checked={emailSubscribed}
            onChange={setEmailSubscribed}
          />
          <CheckBox
            testID="PostRegistrationOptOutScreen-sms"
            label={translate('communicationOptIn.viaSms')}
            checked={smsSubscribed}
            onChange={setSmsSubscribed}
          />
        </View>
      </ScrollView>
      <View style={styles.buttons}>
        <Button
          testID="PostRegistrationOptOutScreen-confirm-btn"
          title={translate('communicationOptIn.confirm')}
          color="accent"
          loading={isSubPrefUpdateLoading}
          onPress={confirm}
          containerStyle={styles.confirm}
        />
        <Button
          testID="PostRegistrationOptOutScreen-skip-btn"
          title={translate('labels.skip')}
          color="secondary"
          disabled={isSubPrefUpdateLoading}
          onPress={goBack}
        />
      </View>
    </ModalLayout>
  );
}

const CONFETTI = { width: scale(210), height: scale(150) };
const GIFT_SIZE = scale(110);

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  top: {
    alignItems: 'center',
    gap: scale(8),
    paddingVertical: scale(24),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
  },
  picture: { ...CONFETTI, alignItems: 'center', justifyContent: 'center' },
  confetti: StyleSheet.absoluteFill,
  title: { fontSize: scale(24), fontWeight: '700', textAlign: 'center', color: AppColors.textPrimary },
  description: {
    fontSize: scale(13),
    lineHeight: scale(19),
    textAlign: 'center',
    color: AppColors.textPrimary,
  },
  choices: { paddingVertical: scale(16), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING },
  buttons: {
    flexDirection: 'row',
    gap: scale(10),
    paddingTop: scale(10),
    paddingBottom: scale(10),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
  },
  confirm: { flex: 1 },
});
