import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Bonus } from '#/api/platform-layer/bonus';
import { useIsPlayerReady } from '#/api/player/query-options';
import { ACTION_EVENT_TYPE, CASHIER_MECHANICS, CASHIER_MODE, type CashierMode } from '#/constants/payments';
import { lookup } from '#/constants/table';
import { EventTransactionMethod } from '#/constants/tracking';
import { CashierError } from '#/core/errors/app-error';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { useAppState } from '#/core/hooks/use-app-state';
import { useUserCurrency } from '#/core/hooks/use-currency';
import { getLogger } from '#/core/logger/logger';
import { RootNavigation } from '#/core/navigation/root-navigation';
import type { NavigationTarget } from '#/core/navigation/routes';
import { useUserProfileQuery } from '#/core/requests/core-endpoints';
import { service } from '#/core/services';
import { useAvailableCurrencies } from '#/core/static-config/hooks';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { isPlainRecord } from '#/core/utils/objects';
import { nextTick } from '#/core/utils/timing';
import { useIsInternetReachable } from '#/platform/network';
import type { LoadRequest, PageFailure } from '#/platform/web-view/types';
import * as tracking from '#/tracking/dispatchers/ostrix-cashier';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { Loader } from '#/ui/loader/Loader';
import { CLOSE_BUTTON, HeaderButton } from '#/ui/navigation/HeaderButton';
import { AboveKeyboard } from '#/ui/outside-pages/AboveKeyboard';
import { OutsidePage } from '#/ui/outside-pages/OutsidePage';
import { handleCustomSchemes } from '#/ui/outside-pages/outside-links';
import { sendPostMessageToExternalWebView, type WebViewPostMessage } from '#/ui/outside-pages/page-messages';
import { closeModal, useGuardedLeave } from '#/ui/outside-pages/use-guarded-leave';
import { scale } from '#/ui/theme/sizes';
import { getCashierPage } from '../bridge/cashier-pages';
import { describeParams, getCashierParams } from '../bridge/init-params';
import { CashierEvents, cashierParseError, IntermediaryCashierEvents, TX_UPDATE } from '../bridge/messages';
import { cashierButtonWebViewRef, cashierWebViewRef } from '../bridge/page-refs';
import { usePageStart } from '../bridge/use-page-start';
import { tellOfPendingPayment } from '../tell-of-pending-payment';
import { openProviderForm, openProviderPage } from './open-outside-payment';
import {
  type CashierPageHandlers,
  describeRefusal,
  getFallbackMethod,
  type OutsidePayment,
  type PageSituation,
} from './page-events';
import { useCashierUpdates } from './use-cashier-updates';

export interface OstrixCashierProps {
  bonus?: Bonus;
  method?: CashierMode;
  /** The slim form, which lies over the screen that it was opened from. */
  isQuickDeposit?: boolean;
  shouldSkipInitialViewJump?: boolean;
  fallbackMethod?: object;
}

/** The operator's cashier page, once it is known who pays. */
export function OstrixCashier(props: OstrixCashierProps) {
  const profile = useUserProfileQuery(undefined, { skip: !useIsPlayerReady() });
  // Later reloads of the profile, also failing ones, must not disturb a payment.
  if (profile.data) return <CashierPage {...props} countryCode={profile.data.countryCode} />;
  return profile.isError ? <ErrorScreen /> : <Loader />;
}

function CashierPage({
  countryCode,
  bonus,
  method = CASHIER_MODE.DEPOSIT,
  isQuickDeposit = false,
  shouldSkipInitialViewJump = false,
  fallbackMethod,
}: OstrixCashierProps & { countryCode?: string }) {
  const { top } = useSafeAreaInsets();
  const [page] = useState(() => getCashierPage(countryCode, isQuickDeposit));
  const [isInitialised, setIsInitialised] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  /** Counts the pages, because one that has died does not come back. */
  const [visit, setVisit] = useState(0);
  const [startToken, setStartToken] = useState<string>();
  const lastPayload = useRef<PageSituation>({});
  const isPaying = useRef(false);
  const openDialog = useRef<string>(undefined);
  const pendingUpiPayment = useRef<string>(undefined);
  const isOnline = useIsInternetReachable();
  const currency = useUserCurrency();
  useAvailableCurrencies();

  const trackedCashier = {
    method:
      method === CASHIER_MODE.WITHDRAWAL ? EventTransactionMethod.Withdrawal : EventTransactionMethod.Deposit,
    mechanic: isQuickDeposit ? CASHIER_MECHANICS.SLIM_DEPOSIT : CASHIER_MECHANICS.FULL_CASHIER,
  };
  const bonusCode = bonus?.bonusCode ?? '';

  const { isOpen, leave } = useGuardedLeave({
    onLeave() {
      const { isFtd = false, isPendingTx = false } = lastPayload.current.payload ?? {};
      tracking.dispatchTrackingOstrixCashierClose(
        { ...trackedCashier, isFtd, sourceView: '' },
        { bonusCode, isPendingTx },
      );
    },
    onLeft() {
      if (isPaying.current) tellOfPendingPayment();
    },
  });
  const close = () => closeModal(isQuickDeposit ? 'QuickDepositModal' : 'OstrixCashierStack');
  const closeAndOpen = (target: NavigationTarget) => leave(close, () => RootNavigation.open(target));
  const closeWithError = () =>
    leave(close, () => Toast.error({ message: translate('OstrixCashier.errorUnexpectedErrorMessage') }));

  const { isPageReady, onPageReady } = usePageStart({
    page: cashierWebViewRef,
    name: 'Cashier',
    getParams: (state) =>
      getCashierParams(state, currency, { bonus, method, shouldSkipInitialViewJump, fallbackMethod }),
    onStart(params) {
      getLogger().debug('[Cashier] Open modal', { url: page.uri, params: describeParams(params) });
      setStartToken(params.parameters.ostrixLayer.accessToken);
    },
    onTimeout: isQuickDeposit ? closeWithError : undefined,
  });
  useCashierUpdates(isInitialised, startToken);

  useAppState({
    onForeground() {
      const txId = pendingUpiPayment.current;
      if (!txId) return;
      pendingUpiPayment.current = undefined;
      sendPostMessageToExternalWebView(cashierWebViewRef, TX_UPDATE, { txId });
    },
  });

  const handlers: CashierPageHandlers = {
    [CashierEvents.ZCReady]: () => {
      setHasFailed(false);
      onPageReady();
    },
    [CashierEvents.ZCDialogClose]: () => {
      if (openDialog.current) closeModal('CashierExternalProviderModal');
      openDialog.current = undefined;
    },
    [ACTION_EVENT_TYPE.ERROR]: ({ error }) => {
      if (error?.status === 401) leave(close);
    },
    [ACTION_EVENT_TYPE.INITIALIZED]: (payload) => {
      setIsInitialised(true);
      getLogger().debug('[Cashier] Initialized', { payload });
      const { isFtd = false, sourceView = '' } = payload;
      tracking.dispatchTrackingOstrixCashierOpen({ ...trackedCashier, isFtd, sourceView }, { bonusCode });
    },
    [ACTION_EVENT_TYPE.CLOSE]: ({ payload }) => {
      if (payload?.changeBonus)
        closeAndOpen({ screen: 'CashierRouterModal', params: { offerBonusSelectionModal: true, bonus } });
      else leave(close);
    },
    [ACTION_EVENT_TYPE.EMAIL_US]: (payload) => {
      service('support')?.openEmail();
      tracking.dispatchTrackingUiModalOstrixCashierContactUs(payload, 'email');
    },
    [ACTION_EVENT_TYPE.CHAT_WITH_US]: (payload) => {
      service('support')?.openChat({ reason: describeRefusal(payload) });
      tracking.dispatchTrackingUiModalOstrixCashierContactUs(payload, 'chat');
    },
    [ACTION_EVENT_TYPE.SEE_ALL_BONUSES]: (payload) => {
      nextTick(() => RootNavigation.navigate('AccountStack', { screen: 'BonusesModal' }));
      tracking.dispatchTrackingOstrixCashierOpenActiveBonuses(payload);
    },
    [ACTION_EVENT_TYPE.TRANSACTION_COMPLETED]: (payload) => {
      eventManager.emit(AppEventsList.afterCashierTransactionCompleted, { ...payload, isQuickDeposit });
      sendPostMessageToExternalWebView(
        cashierButtonWebViewRef,
        IntermediaryCashierEvents.DepositButtonUpdate,
      );
    },
    [ACTION_EVENT_TYPE.OPEN_FULL_CASHIER]: (payload) => {
      const fallback = getFallbackMethod(payload.payload);
      if (fallback) tracking.dispatchTrackingOstrixCashierFallbackMethod(payload);
      closeAndOpen({
        screen: 'OstrixCashierStack',
        params: {
          screen: 'OstrixCashierModal',
          params: { shouldSkipInitialViewJump: true, ...(fallback && { fallbackMethod: fallback }) },
        },
      });
    },
    [ACTION_EVENT_TYPE.VIEW_CHANGE]: tracking.dispatchTrackingOstrixCashierViewChange,
  };

  const openOutside = (payment: OutsidePayment) => {
    const { html, url, txId, dialogId } = payment;
    if (html || url) isPaying.current = true;
    if (html) openProviderForm({ ...payment, html });
    else if (url?.startsWith('upi://')) {
      handleCustomSchemes(url);
      pendingUpiPayment.current = txId;
    } else if (url) {
      openDialog.current = dialogId;
      openProviderPage({ source: { uri: url }, txId });
    }
  };

  const onEvent = ({ eventType, payload }: WebViewPostMessage) => {
    const content = isPlainRecord(payload) ? payload : undefined;
    lastPayload.current = content ?? {};
    const { payload: situation } = lastPayload.current;
    if (situation) isPaying.current = Boolean(situation.isPendingTx);
    const handle = lookup(handlers, eventType) as ((payload: object) => void) | undefined;
    if (handle) handle(content ?? {});
    else if (content) openOutside(content);
  };

  const shouldLoad = ({ url, isTopFrame }: LoadRequest) => {
    if (!url.startsWith('http')) return false;
    if (!isTopFrame || url === page.uri) return true;
    openProviderPage({ source: { uri: url } });
    return false;
  };

  const openAgain = () => {
    setIsInitialised(false);
    setVisit(visit + 1);
  };

  const onFailure = (failure: PageFailure) => {
    if (failure.statusCode) {
      getLogger().error(new CashierError('Cashier http error', failure));
      closeWithError();
    } else {
      getLogger().error(new CashierError('Cashier loading error', failure));
      if (!isInitialised) setHasFailed(true);
      else if (isPaying.current) leave(close);
      else openAgain();
    }
  };

  const canLoad = isOnline || isPageReady;
  return (
    <View style={styles.screen}>
      {isOpen && canLoad && (
        <AboveKeyboard>
          <OutsidePage
            key={visit}
            ref={cashierWebViewRef}
            testID="OstrixCashier-page"
            page={page}
            thirdPartyCookies
            parseError={cashierParseError('Cashier')}
            onMessage={onEvent}
            shouldLoad={shouldLoad}
            onFailure={onFailure}
          />
        </AboveKeyboard>
      )}
      {isOpen && !isInitialised && hasFailed && (
        <View style={StyleSheet.absoluteFill}>
          <ErrorScreen buttonAction={() => leave(close)} />
        </View>
      )}
      {isOpen && !isInitialised && !hasFailed && (
        <View style={StyleSheet.absoluteFill}>
          <Loader />
          {/* The page brings its own way out, but only once it is there. */}
          <HeaderButton
            label={translate('labels.close')}
            settings={CLOSE_BUTTON}
            style={[styles.close, { top: isQuickDeposit ? scale(12) : top + scale(12) }]}
            onPressHandler={() => leave(close)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  close: { position: 'absolute', right: scale(12) },
});
