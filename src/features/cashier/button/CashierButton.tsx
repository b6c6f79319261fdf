import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, FadeOut, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import type { CashierMode } from '#/constants/payments';
import { ACTION_EVENT_TYPE, CASHIER_MODE, CashierButtonVariant } from '#/constants/payments';
import { lookup } from '#/constants/table';
import { ELEMENT_ID, ELEMENTS_CATEGORY } from '#/constants/tracking';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { CashierError } from '#/core/errors/app-error';
import { trackElement } from '#/core/events/track-element';
import { getLogger } from '#/core/logger/logger';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { useIsBriteAuthFlow } from '#/core/remote-config/brite-auth-flow';
import type { PageFailure } from '#/platform/web-view/types';
import { OutsidePage } from '#/ui/outside-pages/OutsidePage';
import type { WebViewPostMessage } from '#/ui/outside-pages/page-messages';
import { scale } from '#/ui/theme/sizes';
import { getDepositButtonPage } from '../bridge/cashier-pages';
import { describeParams, getButtonParams } from '../bridge/init-params';
import { CashierButtonEvents, CashierEvents, cashierParseError } from '../bridge/messages';
import { cashierButtonWebViewRef } from '../bridge/page-refs';
import { usePageStart } from '../bridge/use-page-start';
import { CashierButtonView } from './CashierButtonView';

const page = getDepositButtonPage();

const openCashier = (method: CashierMode = CASHIER_MODE.DEPOSIT) => {
  RootNavigation.navigate('CashierRouterModal', { method });
  trackElement(ELEMENTS_CATEGORY.GAME_SCREEN, ELEMENT_ID.DEPOSIT_BUTTON);
};

const openQuickDeposit = () => {
  RootNavigation.navigate('QuickDepositModal');
  trackElement(ELEMENTS_CATEGORY.GAME_SCREEN, ELEMENT_ID.QUICK_DEPOSIT_BUTTON);
};

interface Props {
  variant?: CashierButtonVariant;
}

/** The deposit button beside a game: drawn by the operator's page where there is one, by the app until then. */
export function CashierButton({ variant = CashierButtonVariant.Default }: Props) {
  const [isPageShown, setIsPageShown] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const { isBriteAuthFlow } = useIsBriteAuthFlow();
  const hasPage = Boolean(useFeatureFlags()?.quick_deposit) && !isBriteAuthFlow && !hasFailed;
  const isCompact = variant === CashierButtonVariant.Compact;

  return (
    <View>
      {(isCompact || !hasPage || !isPageShown) && (
        <Animated.View exiting={FadeOut}>
          <CashierButtonView
            variant={variant}
            onPress={() =>
              isBriteAuthFlow ? RootNavigation.navigate('BriteQuickDepositModal') : openCashier()
            }
          />
        </Animated.View>
      )}
      {hasPage && (
        <ButtonPage
          isShown={isPageShown}
          isCompact={isCompact}
          onShown={() => setIsPageShown(true)}
          onFailed={() => setHasFailed(true)}
        />
      )}
    </View>
  );
}

interface ButtonPageProps {
  isShown: boolean;
  isCompact: boolean;
  onShown: () => void;
  onFailed: () => void;
}

function ButtonPage({ isShown, isCompact, onShown, onFailed }: ButtonPageProps) {
  const { onPageReady } = usePageStart({
    page: cashierButtonWebViewRef,
    name: 'Cashier Button',
    getParams: getButtonParams,
    onStart: (params) =>
      getLogger().debug('[Cashier] Load cashier QD button', {
        url: page.uri,
        params: describeParams(params),
      }),
  });
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(isShown ? 0 : scale(70), slide) }],
  }));

  const handlers: Record<string, (payload?: { method?: CashierMode }) => void> = {
    [CashierEvents.ZCReady]: onPageReady,
    [CashierButtonEvents.BUTTON_DIMENSIONS_READY]: onShown,
    [ACTION_EVENT_TYPE.OPEN_QUICK_DEPOSIT_CASHIER]: openQuickDeposit,
    [ACTION_EVENT_TYPE.OPEN_FULL_CASHIER]: (payload) => openCashier(payload?.method),
  };
  const onEvent = ({ eventType, payload }: WebViewPostMessage) =>
    lookup(handlers, eventType)?.(payload as { method?: CashierMode } | undefined);

  const onFailure = (failure: PageFailure) => {
    if (failure.statusCode) {
      getLogger().error(new CashierError('Cashier button http error', failure));
    } else {
      getLogger().error(new CashierError('Cashier button loading error', failure));
      onFailed();
    }
  };

  return (
    <Animated.View style={[isShown ? (isCompact ? styles.overIcon : styles.page) : styles.hidden, place]}>
      <OutsidePage
        ref={cashierButtonWebViewRef}
        page={page}
        thirdPartyCookies
        parseError={cashierParseError('CashierButton')}
        onMessage={onEvent}
        onFailure={onFailure}
      />
    </Animated.View>
  );
}

const slide = { duration: 300, easing: Easing.out(Easing.cubic) };

const styles = StyleSheet.create({
  hidden: { position: 'absolute', width: 0, height: 0, opacity: 0, zIndex: -1 },
  page: { width: scale(120), height: scale(40) },
  // The player sees the app's icon, the page takes the touch.
  overIcon: { ...StyleSheet.absoluteFill, width: scale(24), opacity: 0, zIndex: 1 },
});
