import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppError } from '#/core/errors/app-error';
import { afterNavigation, RootNavigation } from '#/core/navigation/root-navigation';
import { useNavigation } from '#/core/navigation/use-navigation';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { showOCSEModalSignal, userInstance } from '#/features/auth/entry';
import { Loader } from '#/ui/loader/Loader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AboveKeyboard } from '#/ui/outside-pages/AboveKeyboard';
import { getHostPage } from '#/ui/outside-pages/host-page';
import { OutsidePage } from '#/ui/outside-pages/OutsidePage';
import type { OpenPage } from '#/ui/outside-pages/page-messages';
import { answerPage, hearPage, type RegilyMessage, type ReplyKey } from '#/ui/outside-pages/regily-bridge';
import { ClosureHandler } from '../ClosureHandler';
import { followPageLink } from './page-links';
import { type RegistrationAnswers, usePageRegistration } from './use-page-registration';

/** The form is a page of the identity service; the app checks and registers what the player fills in there. */
export function IdentityPage() {
  const navigation = useNavigation();
  const page = useRef<OpenPage>(null);
  const [isReady, setIsReady] = useState(false);
  /** However often the page asks, the player is registered once. */
  const questions = useRef<ReplyKey[]>([]);

  /** Once the page itself has come to an end, the player is not asked whether they mean it. */
  const [end, setEnd] = useState<'closed' | 'failed' | 'excluded'>();
  const { accounts, checkEmail, register } = usePageRegistration(() => setEnd('excluded'));
  const close = useEffectEvent(async () => {
    userInstance().giveUpLogin();
    if (end === 'excluded') return showExclusion();
    if (end === 'closed') return RootNavigation.popToTop();
    await afterNavigation(() => navigation.goBack());
    Toast.error({ message: translate('errors.errorOccurredTryAgain') });
  });
  useEffect(() => {
    if (end) close();
  }, [end]);

  const onMessage = (message: RegilyMessage<RegistrationAnswers>) =>
    hearPage(message, {
      async onUpdate(email, key) {
        answerPage(page, key, email ? (await checkEmail(email))?.reply : undefined);
      },
      onDone(answers, key) {
        questions.current.push(key);
        register(answers, (refusal) => {
          for (const question of questions.current.splice(0)) answerPage(page, question, refusal?.reply);
        });
      },
      onEvent({ action, flowStatus }) {
        setIsReady(true);
        if (action === 'close-module' && flowStatus?.complete !== true) setEnd('closed');
      },
    });

  return (
    <ClosureHandler accounts={accounts} isHeld={!end}>
      <ModalLayout testID="IdentityPage-root">
        <AboveKeyboard>
          <OutsidePage<RegilyMessage<RegistrationAnswers>>
            ref={page}
            testID="IdentityPage-page"
            page={getHostPage('/mobileApp/registerRegily')}
            onMessage={onMessage}
            parseError={describeParseError}
            shouldLoad={({ url, isTopFrame }) => !isTopFrame || !followPageLink(url)}
            onFailure={() => setEnd('failed')}
          />
        </AboveKeyboard>
        {!isReady && <Loader absolute />}
      </ModalLayout>
    </ClosureHandler>
  );
}

/** The notice closes the form, which the question before leaving must no longer hold by then. */
function showExclusion() {
  showOCSEModalSignal.value = true;
}

const describeParseError = (cause: unknown) =>
  new AppError('Error parsing JSON in onPostMessageReceived', 'RegilyRegistrationError', cause);
