import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Bonus } from '#/api/platform-layer/bonus';
import { useIsPlayerReady } from '#/api/player/query-options';
import type { CashierMode } from '#/constants/payments';
import { afterNavigation } from '#/core/navigation/root-navigation';
import { useNavigation } from '#/core/navigation/use-navigation';
import { useUserProfileQuery } from '#/core/requests/core-endpoints';
import { translate } from '#/core/translation/i18n';
import { useIsInternetReachable } from '#/platform/network';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { Loader } from '#/ui/loader/Loader';
import { CLOSE_BUTTON, HeaderButton } from '#/ui/navigation/HeaderButton';
import { AboveKeyboard } from '#/ui/outside-pages/AboveKeyboard';
import { OutsidePage } from '#/ui/outside-pages/OutsidePage';
import { scale } from '#/ui/theme/sizes';
import { cashierParseError } from '../bridge/messages';
import { cashierWebViewRef } from '../bridge/page-refs';
import { PATIENCE } from '../bridge/use-page-start';
import { tellOfUnexpectedError, useCashierSession } from './use-cashier-session';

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
  return profile.isError ? <ErrorScreen /> : <ProfileLoader isQuickDeposit={props.isQuickDeposit} />;
}

/** Before it is known who pays there is nothing to guard: the cashier can be left, and a quick deposit leaves by itself. */
function ProfileLoader({ isQuickDeposit = false }: Pick<OstrixCashierProps, 'isQuickDeposit'>) {
  const { goBack } = useNavigation();
  const giveUp = useEffectEvent(() => {
    afterNavigation(goBack).then(tellOfUnexpectedError);
  });
  useEffect(() => {
    if (!isQuickDeposit) return;
    const watchdog = setTimeout(() => giveUp(), PATIENCE);
    return () => clearTimeout(watchdog);
  }, [isQuickDeposit]);
  return <WaitingCover isQuickDeposit={isQuickDeposit} close={goBack} />;
}

/** The page brings its own way out, but only once it is there. */
function WaitingCover({ isQuickDeposit, close }: { isQuickDeposit: boolean; close: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <>
      <Loader />
      <HeaderButton
        label={translate('labels.close')}
        settings={CLOSE_BUTTON}
        style={[styles.close, { top: isQuickDeposit ? scale(12) : top + scale(12) }]}
        onPressHandler={close}
      />
    </>
  );
}

function CashierPage(props: OstrixCashierProps & { countryCode?: string }) {
  const { page, visit, isOpen, isPageReady, cover, close, pageEvents } = useCashierSession(props);
  const canLoad = useIsInternetReachable() || isPageReady;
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
            {...pageEvents}
          />
        </AboveKeyboard>
      )}
      {cover && (
        <View style={StyleSheet.absoluteFill}>
          {cover === 'failure' ? (
            <ErrorScreen buttonAction={close} />
          ) : (
            <WaitingCover isQuickDeposit={Boolean(props.isQuickDeposit)} close={close} />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  close: { position: 'absolute', right: scale(12) },
});
