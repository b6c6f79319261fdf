/*
 * Shows a bank's web page in a modal of its own and watches where it wants to go. An address that
 * leads back to the transaction is not loaded here: it closes this modal, and the page beneath,
 * which has kept running, carries on. A failure to load closes the modal too. Nothing is handed
 * back to the payment directly.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { afterNavigation } from '#/core/navigation/root-navigation';
import type { ScreenProps } from '#/core/navigation/routes';
import { Toast } from '#/core/toast';
import { WebView } from '#/platform/web-view';
import type { LoadRequest, PageFailure } from '#/platform/web-view/types';
import { Loader } from '#/ui/loader/Loader';
import { MODAL_HEADER_HEIGHT, ModalHeader } from '#/ui/modals/ModalHeader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AboveKeyboard } from '#/ui/outside-pages/AboveKeyboard';
import { handleCustomSchemes } from '#/ui/outside-pages/outside-links';
import { closeModal } from '#/ui/outside-pages/use-guarded-leave';
import { isReturnToBrite } from './addresses';

const close = () => closeModal('BriteExternalProviderModal');

/** The player's own bank, above the page that runs the transaction and goes on when the bank sends the player back. */
export function BriteExternalProviderScreen({ route }: ScreenProps<{ source: { uri: string } }>) {
  const { source } = route.params;
  const [isLoaded, setIsLoaded] = useState(false);

  // The order matters: links to other apps are dealt with first, then the way back is looked for,
  // and what remains loads here. Only the address without its query counts, so a bank page that
  // carries the return address as a parameter still loads.
  const shouldLoad = ({ url }: LoadRequest) => {
    if (handleCustomSchemes(url)) return false;
    if (!isReturnToBrite(url)) return true;
    getLogger().debug('[Brite] EPS onShouldStartLoadWithRequest redirecting back to Brite');
    close();
    return false;
  };

  const onFailure = async (failure: PageFailure) => {
    const { statusCode, description } = failure;
    const kind = statusCode ? 'http' : 'loading';
    getLogger().error(new AppError(`[Brite External] ${kind} error`, undefined, failure));
    // The modal goes first and the message follows, so that the toast does not belong to a screen
    // that is closing. A failure with an HTTP status closes the modal without a toast.
    await afterNavigation(close);
    if (!statusCode && description) Toast.error({ message: description });
  };

  return (
    <ModalLayout>
      {/* The bank may never answer. */}
      <ModalHeader hasCloseButton hasBackButton={false} />
      <AboveKeyboard>
        <WebView
          testID="BriteExternalProvider-page"
          source={source}
          thirdPartyCookies
          shouldLoad={shouldLoad}
          onLoadEnd={() => setIsLoaded(true)}
          onFailure={onFailure}
        />
      </AboveKeyboard>
      {!isLoaded && <Loader absolute style={styles.loader} />}
    </ModalLayout>
  );
}

// Clear of the way out.
const styles = StyleSheet.create({ loader: { top: MODAL_HEADER_HEIGHT } });
