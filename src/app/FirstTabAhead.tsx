import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { selectMobileAppConfig } from '#/core/app-slice/selectors';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { selectIsUserLocalisationReady } from '#/core/localisation/selectors';
import { selectUserProfile } from '#/core/player/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { afterInteractions } from '#/core/utils/timing';
import { DashboardAhead } from '#/features/dashboard/entry';
import { WelcomeAhead } from '#/features/home/WelcomeAhead';
import { getRootScreen } from '#/navigation/root-screen';

/**
 * Between the loading screen and the page under it: takes the touches that the loading screen lets through, and has what
 * the first tab shows fetched while the page cannot be drawn yet.
 */
export function FirstTabAhead({ isDrawn }: { isDrawn: boolean }) {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const isPlayerKnown = Boolean(useAppSelector(selectUserProfile)) || !isLoggedIn;
  const isConfigured = Boolean(useAppSelector(selectMobileAppConfig));
  const isMarketKnown = useAppSelector(selectIsUserLocalisationReady);
  // Runs the code of the tabs, which is named nowhere else.
  useEffect(() => afterInteractions(() => getRootScreen('READY')), []);
  const canAsk = !isDrawn && isPlayerKnown && isConfigured && isMarketKnown;
  return (
    <View aria-hidden pointerEvents="box-only" style={styles.hidden}>
      {canAsk && (isLoggedIn ? <DashboardAhead /> : <WelcomeAhead />)}
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, overflow: 'hidden' },
});
