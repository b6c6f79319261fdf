import { settle } from '#/api/pipeline/send-once';
import { useDisableMultiFactorAuthMutation } from '#/api/platform-layer/sessions';
import { useOstrixProfileData } from '#/api/platform-layer/use-player-data';
import { MULTI_FACTOR_AUTH_TYPES, type MultiFactorAuthType } from '#/constants/app';
import { useNavigation } from '#/core/navigation/use-navigation';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { FormScreen } from '#/ui/forms/FormScreen';
import { FormSwitch } from '#/ui/inputs/FormSwitch';
import { isSecondFactorOn } from '../second-factor/is-second-factor-on';

const { APP, OTP } = MULTI_FACTOR_AUTH_TYPES;

/** `screen` is where the player sets that kind up. */
const MULTI_FACTOR_OPTIONS = [
  {
    id: 'appAuth',
    title: 'multiFactorAuth.appAuthTitle',
    label: 'multiFactorAuth.appAuthLabel',
    type: APP,
    screen: 'VerifyAppCodeModal',
  },
  {
    id: 'otpAuth',
    title: 'multiFactorAuth.otpAuthTitle',
    label: 'multiFactorAuth.otpAuthLabel',
    type: OTP,
    screen: 'OtpAuthFormModal',
  },
] as const;

export function MfaScreen() {
  const navigation = useNavigation();
  const profile = useOstrixProfileData()?.data;
  const [disable, { isLoading }] = useDisableMultiFactorAuthMutation();
  const { authenticatorType, enableTwoFactorAuthentication } = profile ?? {};

  const switchOff = async (type: MultiFactorAuthType) => {
    const outcome = await settle(
      await disable({ type }),
      async () => (await isSecondFactorOn(type)) === false,
    );
    if (outcome === 'done') Toast.success({ title: translate('snackbar.success') });
    else Toast.error({ title: translate('errors.unableToComplete') });
  };

  return (
    <FormScreen testID="MfaScreen-root" intro={translate('multiFactorAuth.description')}>
      {MULTI_FACTOR_OPTIONS.map(({ id, title, label, type, screen }) => {
        const isOn = type === authenticatorType;
        return (
          <FormSwitch
            key={id}
            testID={`MfaScreen-${id}-switch`}
            title={translate(title)}
            description={translate(label)}
            value={isOn}
            loading={isOn && isLoading}
            // While nothing is known the switch would look off and start a new set-up.
            disabled={!profile}
            onChange={() =>
              isOn && enableTwoFactorAuthentication
                ? switchOff(type)
                : navigation.navigate('AccountStack', { screen })
            }
          />
        );
      })}
    </FormScreen>
  );
}
