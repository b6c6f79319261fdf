import { use, useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useGetUserVerificationStatus } from '#/api/player/use-verification';
import { ACCOUNT_VERIFICATION_METHOD, ACCOUNT_VERIFICATION_STATUS } from '#/constants/auth';
import type { ScreenProps } from '#/core/navigation/routes';
import { useNavigation } from '#/core/navigation/use-navigation';
import { selectUserProfile } from '#/core/player/selectors';
import { selectVerificationCodeExpiryMs } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { FormScreen } from '#/ui/forms/FormScreen';
import { formStyles } from '#/ui/forms/form-styles';
import { escapeHtml } from '#/ui/html/escape-html';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { CodeValidityMessage } from '#/ui/inputs/CodeValidityMessage';
import { ResendCodeButton } from '#/ui/inputs/ResendCodeButton';
import { Loader } from '#/ui/loader/Loader';
import { FetchingOverlay } from '#/ui/sections/FetchingOverlay';
import { scale } from '#/ui/theme/sizes';
import { CodeForm } from './CodeForm';
import { contactTarget } from './contact-targets';
import type { ProfileVerificationRoutes } from './routes';
import { useRequestVerificationCode } from './use-request-code';
import { VerificationContext } from './verification-context';

const DEFAULT_RESEND_DELAY = 59;

/** Where the operator's texts name no seconds, the app's own pause holds. */
const resendDelay = () =>
  (Number(translate('profileVerification.resendNewCodeSecondsTimer')) || DEFAULT_RESEND_DELAY) * 1000;

/** Has a code sent when it opens, unless there is a fresh one, and takes it. */
export function ProfileVerificationScreen({
  route,
}: ScreenProps<ProfileVerificationRoutes['ProfileVerificationModal']>) {
  const { method } = route.params;
  const { sentCodes, isVerified, finish } = use(VerificationContext);
  const sentAt = sentCodes[method] ?? 0;
  const navigation = useNavigation();
  const profile = useAppSelector(selectUserProfile);
  const validity = useAppSelector(selectVerificationCodeExpiryMs);
  const { send, isLoading } = useRequestVerificationCode(method);
  const [isOpening, setIsOpening] = useState(true);
  const [isChecking, setIsChecking] = useState(false);

  const sendFirstCode = useEffectEvent(async () => {
    // One that has only just gone out is still on its way, or being copied.
    if (Date.now() > sentAt + resendDelay()) await send({ skipSuccessNotification: true });
    setIsOpening(false);
  });
  useEffect(() => {
    sendFirstCode();
  }, []);

  const { data: status } = useGetUserVerificationStatus(method);
  const isKnownAsVerified = status?.channelVerificationStatus === ACCOUNT_VERIFICATION_STATUS.SUCCESS;
  const onVerified = useEffectEvent(finish);
  useEffect(() => {
    if (isKnownAsVerified) onVerified();
  }, [isKnownAsVerified]);

  if (isOpening) return <Loader />;

  const verificationTarget = escapeHtml(contactTarget(method, profile));
  const isEmail = method === ACCOUNT_VERIFICATION_METHOD.EMAIL;
  return (
    <FormScreen testID="ProfileVerificationScreen-root" trackID="AccountVerification">
      <FetchingOverlay isFetching={isChecking || isVerified}>
        <View style={styles.content}>
          <RenderHTML
            html={translate('profileVerification.codeSentMsg', { verificationTarget })}
            baseStyle={formStyles.text}
          />
          <CodeForm method={method} sentAt={sentAt} isChecking={isChecking} setIsChecking={setIsChecking} />
          <ResendCodeButton
            readyAt={sentAt + resendDelay()}
            loading={isLoading}
            onPress={() => {
              Keyboard.dismiss();
              send();
            }}
          />
          <Button
            testID="ProfileVerificationScreen-change-btn"
            color="secondary"
            title={translate(isEmail ? 'labels.changeEmail' : 'labels.changePhoneNumber')}
            onPress={() =>
              navigation.navigate('VerifyProfileModal', {
                screen: 'ProfileVerificationEditModal',
                params: { method },
              })
            }
          />
          <CodeValidityMessage expiresAt={sentAt + validity} />
        </View>
      </FetchingOverlay>
    </FormScreen>
  );
}

const styles = StyleSheet.create({ content: { gap: scale(16) } });
