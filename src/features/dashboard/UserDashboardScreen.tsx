import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { use, useDeferredValue, useEffect, useEffectEvent, useRef } from 'react';
import { RefreshControl, type ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDashboard } from '#/api/platform-layer/use-promotions';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { afterInteractions } from '#/core/utils/timing';
import { MyBalance } from '#/features/balance/entry';
import { Footer } from '#/features/footer/entry';
import { useGamesJackpotTracker } from '#/features/lobby/entry';
import { SystemBars } from '#/platform/system-bars';
import { withExitingAnimation } from '#/ui/animations/with-animation';
import { ContentBoundary } from '#/ui/errors/ContentBoundary';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { InViewScrollView } from '#/ui/layout/in-view';
import { BrandStatusBar, StatusBarOffset } from '#/ui/layout/status-bar';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { UserDashboardNotifications } from './notifications/UserDashboardNotifications';
import { useDashboardNotificationsAnimation } from './notifications/use-dashboard-notifications-animation';
import { useNotices } from './notifications/use-notices';
import { refreshPlayer } from './refresh';
import { UserDashboardContentParser } from './UserDashboardContentParser';
import { UserDashboardSkeleton } from './UserDashboardSkeleton';

const BLOCKS_IN_SIGHT = 4;

interface Props {
  /** May name the type of a block to open the dashboard at. */
  route: { params?: { scrollToSectionKey?: string } };
}

/** A player's home: their money, and what the operator has put together for them. */
export function UserDashboardScreen({ route }: Props) {
  const { data: dashboard, isFetching, isUninitialized, refetch } = useDashboard();
  const notices = useNotices();
  const { scroller, tellPosition } = useRequestedBlock(route.params?.scrollToSectionKey);
  const bar = useDashboardNotificationsAnimation(scroller);
  const hasNotices = notices.length > 0;
  // What lies below the first screenful is drawn after it, without holding up a touch.
  const isWhole = useDeferredValue(Boolean(dashboard), false);
  if (!dashboard && !isFetching && !isUninitialized) return <DashboardError retry={refetch} />;

  const refetchDashboard = () => {
    if (!isUninitialized && !isFetching) refetch();
  };
  return (
    <View testID="UserDashboardScreen" style={styles.screen}>
      <JackpotTracker />
      <StatusBarOffset />
      <InViewScrollView
        ref={scroller}
        {...bar.scrollHandlers}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl
            testID="RefreshControl"
            refreshing={false}
            colors={[AppColors.primary]}
            progressViewOffset={50}
            onRefresh={() => refreshPlayer(refetchDashboard, hasNotices)}
          />
        }
        contentContainerStyle={styles.content}
      >
        <MyBalance containerStyle={hasNotices && styles.belowNotifications} />
        {dashboard && (
          <View style={styles.blocks}>
            <UserDashboardContentParser
              resources={isWhole ? dashboard.resources : dashboard.resources.slice(0, BLOCKS_IN_SIGHT)}
              onPositionUpdate={tellPosition}
            />
          </View>
        )}
        {isWhole && <Footer />}
        {withExitingAnimation(!dashboard && <UserDashboardSkeleton />, { duration: 300, delay: 300 })}
      </InViewScrollView>
      <BrandStatusBar />
      {hasNotices && (
        <ContentBoundary name="the notices">
          <UserDashboardNotifications
            notices={notices}
            animationStyle={bar.animation}
            onExpand={bar.reveal}
          />
        </ContentBoundary>
      )}
      <HomeSystemBars isDark={hasNotices} />
    </View>
  );
}

function DashboardError({ retry }: { retry: () => void }) {
  return (
    <ErrorScreen
      testID="DashboardError"
      title={translate('errors.somethingWentWrongTitle')}
      description={translate('errors.dashboardNotFoundMessage')}
      customIconSize={scale(70)}
      buttonMessage={translate('errors.reloadPage')}
      buttonAction={retry}
      screenOffset={use(BottomTabBarHeightContext)}
    />
  );
}

/** The phone's own bars have to be read on what lies under them here. */
function HomeSystemBars({ isDark }: { isDark: boolean }) {
  return useIsFocused() && <SystemBars style={isDark ? onDark : onLight} />;
}
const onDark = { statusBar: 'light', navigationBar: 'dark' } as const;
const onLight = { statusBar: 'dark', navigationBar: 'dark' } as const;

/** Apart from the screen, which would be drawn anew with every answer. */
function JackpotTracker() {
  useGamesJackpotTracker();
  return null;
}

/** Goes once to the block that whoever opened the dashboard asked for, as soon as it has its place. */
function useRequestedBlock(key: string | undefined) {
  const scroller = useRef<ScrollView>(null);
  // No state: blocks move often, and each time the whole dashboard would be drawn anew.
  const offsets = useRef(new Map<string, number>());
  const { top } = useSafeAreaInsets();
  const { setParams } = useNavigation();

  const goTo = (type: string) => {
    setParams({ scrollToSectionKey: undefined });
    // The page from which the player came may still lie over this one, and a browser scrolls none that is hidden.
    afterInteractions(() => {
      scroller.current?.scrollTo({ y: (offsets.current.get(type) ?? 0) + top, animated: true });
    });
  };
  const tellPosition = (type: string, offset: number) => {
    offsets.current.set(type, offset);
    if (type === key) goTo(type);
  };
  const goToKnown = useEffectEvent(goTo);
  useEffect(() => {
    if (key && offsets.current.has(key)) goToKnown(key);
  }, [key]);
  return { scroller, tellPosition };
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: AppColors.background },
  /** Holds the outline while there is nothing else. */
  content: { flexGrow: 1, marginTop: scale(-6) },
  belowNotifications: { paddingTop: scale(68) },
  blocks: { width: '100%', backgroundColor: AppColors.background },
});
