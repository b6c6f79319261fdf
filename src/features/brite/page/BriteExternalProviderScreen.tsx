import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { afterNavigation } from '#/core/navigation/root-navigation';
import type { ScreenProps } from '#/core/navigation/routes';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { WebView } from '#/platform/web-view';
import type { LoadRequest, PageFailure } from '#/platform/web-view/types';
import { Loader } from '#/ui/loader/Loader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { CLOSE_BUTTON, HeaderButton } from '#/ui/navigation/HeaderButton';
import { handleCustomSchemes } from '#/ui/outside-pages/outside-links';
import { closeModal } from '#/ui/outside-pages/use-guarded-leave';
import { scale } from '#/ui/theme/sizes';
import { isReturnToBrite } from './addresses';

const close = () => closeModal('BriteExternalProviderModal');

/** The player's own bank, above the page that runs the transaction and goes on when the bank sends the player back. */
export function BriteExternalProviderScreen({ route }: ScreenProps<{ source: { uri: string } }>) {
  const { source } = route.params;
  const { top } = useSafeAreaInsets();
  const [isLoaded, setIsLoaded] = useState(false);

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
    await afterNavigation(close);
    if (!statusCode && description) Toast.error({ message: description });
  };

  return (
    <ModalLayout>
      <WebView
        testID="BriteExternalProvider-page"
        source={source}
        thirdPartyCookies
        shouldLoad={shouldLoad}
        onLoadEnd={() => setIsLoaded(true)}
        onFailure={onFailure}
      />
      {!isLoaded && (
        <>
          <Loader absolute />
          {/* The bank may never answer. */}
          <HeaderButton
            label={translate('labels.close')}
            settings={CLOSE_BUTTON}
            style={[styles.close, { top: top + scale(12) }]}
            onPressHandler={close}
          />
        </>
      )}
    </ModalLayout>
  );
}

const styles = StyleSheet.create({ close: { position: 'absolute', right: scale(12) } });
