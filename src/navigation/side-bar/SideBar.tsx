import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { selectIsLoggedIn } from '#/core/localisation/selectors';
import { useLazyGetBalanceQuery } from '#/core/requests/core-endpoints';
import { useAppSelector } from '#/core/store/hooks';
import { useTranslations } from '#/core/translation/use-translations';
import { AppVersionLabel, UpdateNow } from '#/features/app-update/entry';
import { SideBarWithdrawals } from '#/features/cashier/entry';
import { withEnteringAnimation } from '#/ui/animations/with-animation';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { SideBarHeader } from './SideBarHeader';
import { SideMenuItems } from './SideMenuItems';

/** The app's main menu. */
export function SideBar() {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const isTranslated = useTranslations();
  if (!isTranslated) return null;
  return (
    <View testID="SideBar-root" style={styles.root}>
      {isLoggedIn && <SideBarHeader />}
      {withEnteringAnimation(<Menu />, { duration: 350 })}
      {isLoggedIn && <SideBarWithdrawals />}
    </View>
  );
}

function Menu() {
  const { bottom } = useSafeAreaInsets();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const [fetchBalance, { isFetching }] = useLazyGetBalanceQuery();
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
      <View style={[styles.version, { paddingBottom: bottom ? bottom + scale(5) : scale(12) }]}>
        <AppVersionLabel style={styles.versionLabel} />
        <UpdateNow />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: AppColors.primary },
  list: { flexGrow: 1 },
  items: { flexGrow: 1 },
  versionLabel: { color: AppColors.labelInactive },
  version: { paddingHorizontal: scale(12), paddingTop: scale(12) },
});
