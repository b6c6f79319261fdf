/*
 * Draws the brand video or picture with a progress bar, and watches whether the progress still
 * moves. Progress comes from a context and the other conditions from signals, so the screen itself
 * reads nothing from the store. Two standstill timers look at the same progress: the shorter
 * brings up a notice with ways out, the longer restarts the app. The video part reports its first
 * frame through `onVideoStart`.
 */
import { type ReactNode, use, useEffect, useRef } from 'react';
import { Image, Keyboard, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { initialWindowMetrics, useSafeAreaFrame } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { useAppState } from '#/core/hooks/use-app-state';
import { service } from '#/core/services';
import { useSignalValue } from '#/core/signals';
import { useAppSelector } from '#/core/store/hooks';
import { getStore } from '#/core/store/store';
import { translate } from '#/core/translation/i18n';
import { AppVersionLabel } from '#/features/app-update/entry';
import { LoadingImage, LoadingVideo } from '#/icons/assets';
import { restartApp } from '#/platform/restart';
import { useVideoPlayer, VideoView } from '#/platform/video';
import { Button } from '#/ui/buttons/Button';
import { useMountTimeLogger } from '#/ui/loader/use-mount-time-logger';
import { useOrientation } from '#/ui/theme/orientation';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { ToastHost } from '#/ui/toast/ToastHost';
import { AnimatedProgressBar } from './AnimatedProgressBar';
import { isAloneSignal, isInitialLoadSignal, LoadingScreenContext, onVideoStart } from './loading-progress';
import { useStandstill } from './use-standstill';

/** Both count from the last progress: on a slow line a start takes long and is well. */
const RESTART_AFTER = 35_000;
/**
 * Has to stay well below the restart, or the player gets no time to read and choose. If progress
 * stops at second 10, the notice comes at 22 and the restart at 45.
 */
const EXPLAIN_AFTER = 12_000;

/**
 * Read once when the module loads. The metrics can be null, so the styles below fall back to 0.
 */
const insets = initialWindowMetrics?.insets;

/** Covers the app while it loads, and starts it again when that no longer goes on. */
export function LoadingScreen() {
  const { progress } = use(LoadingScreenContext);
  const isInitialLoad = useSignalValue(isInitialLoadSignal);
  const isAlone = useSignalValue(isAloneSignal);
  const isPortrait = useOrientation() === 'PORTRAIT';
  const isStuck = useStandstill(progress, EXPLAIN_AFTER);
  const isLost = useStandstill(progress, RESTART_AFTER);

  // Only reports: the text carries the progress, which tells where the start was held up.
  useMountTimeLogger(30, `App loading stuck for a long time with progress ${progress}`);
  // A keyboard left open by the page underneath would otherwise cover the progress bar.
  useEffect(Keyboard.dismiss, []);
  // In an effect, since a restart must not happen during drawing; it is called when the standstill
  // is reached and not at each new progress.
  useEffect(() => {
    if (isLost) restartApp();
  }, [isLost]);

  return (
    <View testID="LoadingScreen" pointerEvents="box-none" style={styles.page}>
      {isInitialLoad ? <BrandVideo /> : <BrandPicture />}
      {isStuck && <StuckNotice />}
      <View pointerEvents="none" style={[styles.progress, { height: scale(isPortrait ? 65 : 50) }]}>
        <AnimatedProgressBar
          testID="LoadingScreen-progress-bar"
          progress={progress}
          style={{ width: scale(100) }}
        />
        <AppVersionLabel />
      </View>
      {!isAlone && <ToastHost inset={insets?.top} />}
    </View>
  );
}

/**
 * Plays the video once, without sound and at the size of the safe area's frame. The player is set
 * up in the callback, but started only in the effect.
 */
function BrandVideo() {
  const { width, height } = useSafeAreaFrame();
  // A ref, because a change of it needs no new drawing. It tells a video that was interrupted from
  // one that never began.
  const hasStarted = useRef(false);
  const player = useVideoPlayer(LoadingVideo, (created) => {
    created.muted = true;
    created.loop = false;
    created.allowsExternalPlayback = false;
  });

  // The listener is added before `play`, so that the first start is not missed.
  useEffect(() => {
    const subscription = player.addListener('playingChange', ({ isPlaying }) => {
      if (isPlaying) hasStarted.current = true;
    });
    // Not at its creation: a browser's player has no picture to play then.
    player.play();
    return () => subscription.remove();
  }, [player]);
  // Playback may stop while the app is in the background, so it is taken up again on return. A
  // video that has not yet played is left to the effect above.
  useAppState({
    onForeground: () => {
      if (hasStarted.current) player.play();
    },
  });

  return (
    <View testID="LoadingScreen-video" pointerEvents="none">
      <VideoView
        player={player}
        nativeControls={false}
        contentFit="cover"
        onFirstFrameRender={onVideoStart}
        style={{ width, height }}
      />
    </View>
  );
}

/**
 * Takes the place of the video on loads after the first, and fades in over 300 milliseconds.
 */
function BrandPicture() {
  const { width, height } = useSafeAreaFrame();
  return (
    <Animated.View entering={FadeIn.duration(300)} pointerEvents="none">
      <Image source={LoadingImage} style={{ width, height }} />
    </Animated.View>
  );
}

/**
 * Whatever holds up the start, the player hears of it and need not wait for the restart. Where it is their own profile
 * that cannot be had, each start would end here: as a visitor they get in.
 */
const StuckNotice = (): ReactNode => (
  <View accessibilityRole="alert" style={styles.notice}>
    <Text accessibilityRole="header" style={[styles.noticeText, styles.noticeTitle]}>
      {translate('errors.somethingWentWrongTitle', 'Something went wrong')}
    </Text>
    <Text style={styles.noticeText}>
      {translate('errors.somethingWentWrongMessage', 'Something went wrong. Please try again.')}
    </Text>
    <Button color="primary" title={translate('errors.reloadApp', 'Reload app')} onPress={restartApp} />
    <Provider store={getStore()}>
      <LogoutButton />
    </Provider>
  </View>
);

/**
 * Follows the login in the store: visitors never see the button, and it goes away once a logout
 * has cleared the login. The notice wraps it in a Provider of its own, so it needs none above the
 * loading screen.
 */
const LogoutButton = () =>
  useAppSelector(selectIsLoggedIn) && (
    <Button type="clear" title={translate('labels.logout')} titleStyle={styles.logout} onPress={logout} />
  );

/**
 * The service is looked up at the press, not when the module loads. If none has been provided by
 * then, the press does nothing.
 */
const logout = () => service('user')?.logout();

/**
 * The notice and the progress lie over the picture by absolute position, each moved in by the
 * inset of its edge, so that neither shifts the other when the notice appears.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  progress: {
    position: 'absolute',
    bottom: scale(5) + (insets?.bottom ?? 0),
    width: '100%',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  notice: {
    position: 'absolute',
    left: scale(30),
    right: scale(30),
    top: scale(50) + (insets?.top ?? 0),
    alignItems: 'center',
    gap: scale(12),
  },
  noticeTitle: { fontWeight: '700' },
  noticeText: { fontSize: scale(14), textAlign: 'center', color: '#fff' },
  logout: { color: '#fff' },
});
