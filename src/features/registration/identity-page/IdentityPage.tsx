import { useRef, useState } from 'react';
import { afterNavigation, RootNavigation } from '#/core/navigation/root-navigation';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { Loader } from '#/ui/loader/Loader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AboveKeyboard } from '#/ui/outside-pages/AboveKeyboard';
import { getHostPage } from '#/ui/outside-pages/host-page';
import { OutsidePage } from '#/ui/outside-pages/OutsidePage';
import type { OpenPage } from '#/ui/outside-pages/page-messages';
import {
  getInjectableJSRejectCallback,
  getInjectableJSResolveCallback,
  type ReplyKey,
} from '#/ui/outside-pages/regily-bridge';
import { describeParseError, hearPage, type RegilyMessage } from './messages';
import { followPageLink } from './page-links';
import type { Refusal } from './refusals';
import { usePageRegistration } from './use-page-registration';

/** The form is a page of the identity service; the app checks and registers what the player fills in there. */
export function IdentityPage() {
  const page = useRef<OpenPage>(null);
  const [isReady, setIsReady] = useState(false);
  const { checkEmail, register } = usePageRegistration();
  const running = useRef<ReturnType<typeof register>>(undefined);

  const reply = (key: ReplyKey, refusal?: Refusal) =>
    page.current?.injectJavaScript(
      refusal ? getInjectableJSRejectCallback(key, refusal.reply) : getInjectableJSResolveCallback(key),
    );

  const onMessage = (message: RegilyMessage) =>
    hearPage(message, {
      async onUpdate(email, key) {
        reply(key, email ? await checkEmail(email) : undefined);
      },
      async onDone(answers, key) {
        // However often the page asks, the player is registered once.
        const earlier = running.current;
        const registration = earlier ?? register(answers);
        running.current = registration;
        const { refusal, finish } = await registration;
        reply(key, refusal);
        if (earlier) return;
        if (refusal) running.current = undefined;
        finish?.();
      },
      onEvent({ action, flowStatus }) {
        setIsReady(true);
        if (action === 'close-module' && flowStatus?.complete !== true) RootNavigation.popToTop();
      },
    });

  return (
    <ModalLayout testID="IdentityPage-root">
      <AboveKeyboard>
        <OutsidePage<RegilyMessage>
          ref={page}
          testID="IdentityPage-page"
          page={getHostPage('/mobileApp/registerRegily')}
          onMessage={onMessage}
          parseError={describeParseError}
          shouldLoad={({ url, isTopFrame }) => !isTopFrame || !followPageLink(url)}
          onFailure={closeWithError}
        />
      </AboveKeyboard>
      {!isReady && <Loader absolute />}
    </ModalLayout>
  );
}

async function closeWithError(): Promise<void> {
  await afterNavigation(RootNavigation.goBack);
  Toast.error({ message: translate('errors.errorOccurredTryAgain') });
}
