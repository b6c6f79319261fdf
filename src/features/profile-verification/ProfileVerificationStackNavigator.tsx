import { useEffect, useState } from 'react';
import type { VerificationChannel } from '#/api/back-office/verification';
import { usePlayerId } from '#/api/player/query-options';
import { ACCOUNT_VERIFICATION_METHOD } from '#/constants/auth';
import { useDuty } from '#/core/navigation/duties';
import { selectVerificationMethod } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { DEFAULT_SUCCESS_POPUP_DURATION, SuccessPopup } from '#/ui/modals/SuccessPopup';
import { ScreenStack, type StackScreens } from '#/ui/navigation/ScreenStack';
import { closeModal } from '#/ui/outside-pages/use-guarded-leave';
import { showVerificationExitPrompt } from './exit-prompt';
import { ProfileVerificationEditScreen } from './ProfileVerificationEditScreen';
import { ProfileVerificationMethodSelectionScreen } from './ProfileVerificationMethodSelectionScreen';
import { ProfileVerificationScreen } from './ProfileVerificationScreen';
import type { ProfileVerificationRoutes } from './routes';
import { keepSentCodes, restoreSentCodes } from './sent-codes';
import { VerificationContext } from './verification-context';

const { EMAIL, SMS, EMAIL_OR_SMS } = ACCOUNT_VERIFICATION_METHOD;

type CodeRoutes = Omit<ProfileVerificationRoutes, 'ProfileVerificationMethodSelectionModal'>;

/** A player who has no choice begins with the code. */
const codeScreens = (method?: VerificationChannel): StackScreens<CodeRoutes> => ({
  ProfileVerificationModal: {
    title: (params) => (params.method === EMAIL ? 'labels.verifyEmail' : 'labels.verifyPhone'),
    screen: ProfileVerificationScreen,
    initialParams: method && { method },
  },
  ProfileVerificationEditModal: {
    title: (params) => (params.method === EMAIL ? 'labels.changeEmail' : 'labels.changePhoneNumber'),
    screen: ProfileVerificationEditScreen,
  },
});

const SCREENS = { [EMAIL]: codeScreens(EMAIL), [SMS]: codeScreens(SMS) };
const SCREENS_WITH_CHOICE: StackScreens<ProfileVerificationRoutes> = {
  ProfileVerificationMethodSelectionModal: {
    title: 'labels.verifyAccount',
    screen: ProfileVerificationMethodSelectionScreen,
  },
  ...codeScreens(),
};

/** Left once the success has been shown. */
const CLOSING_DELAY = DEFAULT_SUCCESS_POPUP_DURATION + 1500;

/** Players prove here that they can be reached. They stay until they have done so, or log out. */
export function ProfileVerificationStackNavigator() {
  const method = useAppSelector(selectVerificationMethod) ?? EMAIL;
  const player = usePlayerId();
  const [sentCodes, setSentCodes] = useState(() => restoreSentCodes(player));
  const [isVerified, setIsVerified] = useState(false);

  useDuty(!isVerified, showVerificationExitPrompt);

  useEffect(() => {
    if (!isVerified) return;
    SuccessPopup.show({ successText: translate('profileVerification.verificationSuccess') });
    const timer = setTimeout(() => closeModal('VerifyProfileModal'), CLOSING_DELAY);
    return () => clearTimeout(timer);
  }, [isVerified]);

  const flow = {
    sentCodes,
    noteCode: (channel: VerificationChannel, sentAt: number) => {
      const codes = { ...sentCodes, [channel]: sentAt };
      setSentCodes(codes);
      keepSentCodes(player, codes);
    },
    isVerified,
    finish: () => setIsVerified(true),
  };
  return (
    <VerificationContext value={flow}>
      {method === EMAIL_OR_SMS ? (
        <ScreenStack screens={SCREENS_WITH_CHOICE} />
      ) : (
        <ScreenStack screens={SCREENS[method]} />
      )}
    </VerificationContext>
  );
}
