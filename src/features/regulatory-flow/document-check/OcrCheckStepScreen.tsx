import { useRef, useState } from 'react';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { useNavigation } from '#/core/navigation/use-navigation';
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
  answerPage,
  getInjectableJSRegilyInitialData,
  hearPage,
  type RegilyMessage,
} from '#/ui/outside-pages/regily-bridge';
import { type OcrData, useDocumentCheck } from './use-document-check';

interface CheckResult {
  ocrData?: OcrData;
}

/** The player photographs a document on a page of the identity service. */
export const OcrCheckStepScreen = withCameraPermissionCheck(() => {
  const { goBack } = useNavigation();
  const page = useRef<OpenPage>(null);
  const [isReady, setIsReady] = useState(false);
  const profile = useAppSelector(selectUserProfile);
  const country = useAppSelector(selectCountryByIp);
  const { check, isRunning, close } = useDocumentCheck();
  if (!country) throw new Error('The configuration does not say where the player is');
  if (!profile) return <Loader />;

  const onMessage = (message: RegilyMessage<CheckResult>) =>
    hearPage(message, {
      onUpdate: (_, key) => answerPage(page, key),
      async onDone(result, key) {
        if (isRunning()) return;
        const error = await check(result?.ocrData);
        answerPage(page, key, error ? { name: 'ocrDataError', message: error } : undefined);
      },
      onEvent({ action }) {
        setIsReady(true);
        if (action === 'close-module') close();
      },
    });

  const host = getHostPage('/mobileApp/verifyregily#regily');
  const { firstName, lastName, dob: birthdate, emailId: email } = profile;
  return (
    <ModalLayout testID="OcrCheckStepScreen-root">
      <OutsidePage<RegilyMessage<CheckResult>>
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
          goBack();
        }}
      />
      {!isReady && <Loader absolute />}
    </ModalLayout>
  );
});
