import { useRef, useState } from 'react';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { selectUserProfile } from '#/core/player/selectors';
import { selectCountryByIp } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { withCameraPermissionCheck } from '#/ui/camera/with-camera-permission-check';
import { Loader } from '#/ui/loader/Loader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { getHostPage } from '#/ui/outside-pages/host-page';
import { OutsidePage } from '#/ui/outside-pages/OutsidePage';
import { openInBrowser } from '#/ui/outside-pages/open-in-browser';
import type { OpenPage } from '#/ui/outside-pages/page-messages';
import {
  getInjectableJSRegilyInitialData,
  getInjectableJSRejectCallback,
  getInjectableJSResolveCallback,
  isReplyKey,
  REGILY_DONE_CALLBACK,
  REGILY_EVENT_CALLBACK,
  REGILY_UPDATE_CALLBACK,
  type ReplyKey,
} from '#/ui/outside-pages/regily-bridge';
import { type OcrData, useDocumentCheck } from './use-document-check';

type Message =
  | { eventType: typeof REGILY_UPDATE_CALLBACK; key: ReplyKey }
  | { eventType: typeof REGILY_DONE_CALLBACK; key: ReplyKey; data?: { ocrData?: OcrData } }
  | { eventType: typeof REGILY_EVENT_CALLBACK; event?: { action?: string } };

/** The player photographs a document on a page of the identity service. */
export const OcrCheckStepScreen = withCameraPermissionCheck(() => {
  const page = useRef<OpenPage>(null);
  const [isReady, setIsReady] = useState(false);
  const profile = useAppSelector(selectUserProfile);
  const country = useAppSelector(selectCountryByIp);
  const { check, isRunning, close } = useDocumentCheck();
  if (!profile || !country) return <Loader />;

  const reply = (key: ReplyKey, error?: string) =>
    page.current?.injectJavaScript(
      error
        ? getInjectableJSRejectCallback(key, { name: 'ocrDataError', message: error })
        : getInjectableJSResolveCallback(key),
    );

  const onMessage = async (message: Message) => {
    if (message.eventType === REGILY_EVENT_CALLBACK) {
      setIsReady(true);
      if (message.event?.action === 'close-module') close();
    } else if (!isReplyKey(message.key)) {
      getLogger().error(new AppError('A message without a usable key was dropped', 'OcrCheckError'));
    } else if (message.eventType === REGILY_UPDATE_CALLBACK) {
      reply(message.key);
    } else if (message.eventType === REGILY_DONE_CALLBACK && !isRunning()) {
      reply(message.key, await check(message.data?.ocrData));
    }
  };

  const host = getHostPage('/mobileApp/verifyregily#regily');
  const { firstName, lastName, dob: birthdate, emailId: email } = profile;
  return (
    <ModalLayout testID="OcrCheckStepScreen-root">
      <OutsidePage<Message>
        ref={page}
        testID="OcrCheckStepScreen-page"
        page={host}
        capturesFor={[host.origin]}
        scriptAfterLoad={getInjectableJSRegilyInitialData({
          regilyLanguage: 'en',
          regilyCountry: country,
          regilyKnownData: JSON.stringify({
            user: { firstName, lastName, birthdate },
            credentials: { email },
          }),
        })}
        onMessage={onMessage}
        parseError={(cause) =>
          new AppError('Error parsing JSON in onPostMessageReceived', 'OcrCheckError', cause)
        }
        shouldLoad={({ url, isTopFrame }) => {
          if (!isTopFrame || url.startsWith(`${host.origin}/`)) return true;
          openInBrowser(url);
          return false;
        }}
        onFailure={(failure) => {
          getLogger().error(new AppError('Regily webview loading error', 'RegilyError', failure));
          RootNavigation.goBack();
        }}
      />
      {!isReady && <Loader absolute />}
    </ModalLayout>
  );
});
