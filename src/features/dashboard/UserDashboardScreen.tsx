import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use, useDeferredValue, useEffect, useRef, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDashboard } from '#/api/platform-layer/use-promotions';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { MyBalance } from '#/features/balance/entry';
import { Footer } from '#/features/footer/entry';
import { useGamesJackpotTracker } from '#/features/lobby/entry';
import { withExitingAnimation } from '#/ui/animations/with-animation';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { BrandStatusBar, StatusBarOffset } from '#/ui/layout/status-bar';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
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
  const { scroller, tellPosition } = useRequestedBlock(route.params?.scrollToSectionKey);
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
      <ScrollView
        ref={scroller}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl
            testID="RefreshControl"
            refreshing={false}
            colors={[AppColors.primary]}
            progressViewOffset={50}
            onRefresh={() => refreshPlayer(refetchDashboard)}
          />
        }
        contentContainerStyle={styles.content}
      >
        <MyBalance />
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
      </ScrollView>
      <BrandStatusBar />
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

/** Apart from the screen, which would be drawn anew with every answer. */
function JackpotTracker() {
  useGamesJackpotTracker();
  return null;
}

/** Goes once to the block that whoever opened the dashboard asked for, as soon as it has its place. */
function useRequestedBlock(key: string | undefined) {
  const scroller = useRef<ScrollView>(null);
  const [offsets, setOffsets] = useState<Record<string, number>>({});
  const { top } = useSafeAreaInsets();
  const { setParams } = useNavigation();
  const offset = key ? offsets[key] : undefined;
  useEffect(() => {
    if (offset === undefined) return;
    scroller.current?.scrollTo({ y: offset + top, animated: true });
    setParams({ scrollToSectionKey: undefined });
  }, [offset, top]);
  const tellPosition = (type: string, y: number) =>
    setOffsets((known) => (known[type] === y ? known : { ...known, [type]: y }));
  return { scroller, tellPosition };
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: AppColors.background },
  content: { marginTop: scale(-6) },
  blocks: { width: '100%', backgroundColor: AppColors.background },
});
