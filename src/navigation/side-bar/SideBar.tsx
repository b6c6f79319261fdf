import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useGetPendingWithdrawals } from '#/api/platform-layer/use-withdrawals';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { useLazyGetBalanceQuery } from '#/core/requests/core-endpoints';
import { useAppSelector } from '#/core/store/hooks';
import { useTranslations } from '#/core/translation/use-translations';
import { AppVersionLabel, UpdateNow } from '#/features/app-update/entry';
import { SideBarWithdrawals } from '#/features/cashier/entry';
import { SearchInput } from '#/features/lobby/search/SearchInput';
import { MIN_QUERY_LENGTH, SearchContextProvider, useSearch } from '#/features/lobby/search/search-context';
import { withEnteringAnimation } from '#/ui/animations/with-animation';
import { lazyScreen } from '#/ui/navigation/lazy-screen';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { SideBarHeader } from './SideBarHeader';
import { SideMenuItems } from './SideMenuItems';

const GamesSearch = lazyScreen(async () => (await import('#/features/lobby/search/GamesSearch')).GamesSearch);

/** The app's main menu; for a player also the money, a search for games and what is being paid out. */
export function SideBar() {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const isTranslated = useTranslations();
  if (!isTranslated) return null;
  return (
    <SearchContextProvider>
      <View testID="SideBar-root" style={styles.root}>
        {isLoggedIn && (
          <>
            <SideBarHeader />
            <SearchInput isSideMenu />
          </>
        )}
        <View style={styles.main}>
          <MenuOrGames />
        </View>
        {isLoggedIn && <SideBarWithdrawals />}
      </View>
    </SearchContextProvider>
  );
}

function MenuOrGames() {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const { searchTerm } = useSearch();
  return isLoggedIn && searchTerm.trim().length >= MIN_QUERY_LENGTH ? (
    <GamesSearch numColumns={1} elementsColorVariant="dark" />
  ) : (
    withEnteringAnimation(<Menu />, { duration: 350 })
  );
}

function Menu() {
  const { bottom } = useSafeAreaInsets();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const hasPendingWithdrawals = Boolean(useGetPendingWithdrawals().data?.length);
  const [fetchBalance, { isFetching }] = useLazyGetBalanceQuery();
  const spaceToEdge = bottom ? bottom + scale(5) : scale(12);
  return (
    <ScrollView
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.list}
      refreshControl={
        <RefreshControl
          enabled={isLoggedIn}
          refreshing={isFetching}
          onRefresh={() => fetchBalance()}
          colors={[AppColors.primary]}
          tintColor={AppColors.primary}
          progressViewOffset={0}
        />
      }
    >
      <View style={styles.items}>
        <SideMenuItems />
      </View>
      <Animated.View
        layout={LinearTransition}
        style={[styles.version, { paddingBottom: hasPendingWithdrawals ? scale(5) : spaceToEdge }]}
      >
        <AppVersionLabel style={styles.versionLabel} />
        <UpdateNow />
      </Animated.View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: AppColors.primary },
  main: { flex: 1 },
  list: { flexGrow: 1 },
  items: { flexGrow: 1 },
  version: { paddingHorizontal: scale(12), paddingTop: scale(12) },
  versionLabel: { color: AppColors.labelInactive },
});
