import { StyleSheet } from 'react-native';
import { APP_CONFIGURABLE_FEATURES } from '#/constants/app';
import { NAVIGATION_ITEMS } from '#/constants/markets';
import { CASHIER_MODE } from '#/constants/payments';
import { lookup } from '#/constants/table';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { selectAppLang } from '#/core/localisation/selectors';
import {
  selectIsCrashMenuItemVisible,
  selectIsFeatureEnabledByMarketOrLegislation,
  selectMultiLanguageSupport,
  selectSideBarConfigByLangAndAuth,
} from '#/core/remote-config/selectors';
import type { SideBarEntry } from '#/core/remote-config/types';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { withDpWdAvailabilityCheck } from '#/features/cashier/entry';
import { SideMenuSessionTimer } from '#/features/limits/play-time/SideMenuSessionTimer';
import { BrandIcon } from '#/icons/BrandIcon';
import { StatusBarOffset } from '#/ui/layout/status-bar';
import { AppColors } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { scale } from '#/ui/theme/sizes';
import { MENU_ROWS, type MenuRow } from './menu-rows';
import { SideBarListItem } from './SideBarListItem';
import { SideMenuDropdownItem } from './SideMenuDropdownItem';

const CHAT_ENABLED_MARKETS = ['ca', 'on'];

/** First what the login state calls for, then what the operator listed for the market. */
export function SideMenuItems() {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const configured = useAppSelector(selectSideBarConfigByLangAndAuth);
  const language = useAppSelector(selectAppLang);
  const hasSessionTimer = useAppSelector((state) =>
    selectIsFeatureEnabledByMarketOrLegislation(state, APP_CONFIGURABLE_FEATURES.SESSION_TRANSACTIONS),
  );
  const hasLanguageChoice = useAppSelector(selectMultiLanguageSupport);

  return (
    <>
      {isLoggedIn ? (
        <Rows keys={[NAVIGATION_ITEMS.DEPOSIT, NAVIGATION_ITEMS.WITHDRAWAL]} />
      ) : (
        <>
          <StatusBarOffset />
          <Rows keys={[NAVIGATION_ITEMS.LOGIN, NAVIGATION_ITEMS.SIGNUP]} />
        </>
      )}
      <Divider style={styles.divider} />
      <Rows keys={configured?.top} />
      <Rows keys={configured?.middle} />
      <SideMenuDropdownItem />
      {CHAT_ENABLED_MARKETS.includes(language) && <Rows keys={[NAVIGATION_ITEMS.CHAT]} />}
      {hasLanguageChoice && <Rows keys={[NAVIGATION_ITEMS.PREFERENCES]} />}
      <Rows keys={configured?.bottom} />
      {isLoggedIn && hasSessionTimer && (
        <>
          <Divider style={styles.divider} />
          <SideMenuSessionTimer />
        </>
      )}
    </>
  );
}

/** An entry that the app does not know draws nothing. */
function Rows({ keys = [] }: { keys?: readonly SideBarEntry[] }) {
  const hasCrashGames = useAppSelector(selectIsCrashMenuItemVisible);
  return keys.map((key, position) => {
    const row = typeof key === 'string' ? lookup(MENU_ROWS, key) : undefined;
    if (!row || (key === NAVIGATION_ITEMS.CRASH_GAMES && !hasCrashGames)) return null;
    const Row = row.cashierMode ? CASHIER_ROWS[row.cashierMode] : Item;
    // biome-ignore lint/suspicious/noArrayIndexKey: a list may hold an entry twice.
    return <Row key={position} {...row} />;
  });
}

const Item = ({ id, icon, preferFontIcon, label, trackId, onPress }: MenuRow) => (
  <SideBarListItem
    testID={`SideMenu-${id}-item`}
    icon={
      <BrandIcon name={icon} size={scale(22)} color={AppColors.tabBarItem} preferFontIcon={preferFontIcon} />
    }
    trackId={trackId}
    onPress={onPress}
  >
    {translate(label)}
  </SideBarListItem>
);

const CASHIER_ROWS = {
  [CASHIER_MODE.DEPOSIT]: withDpWdAvailabilityCheck(Item),
  [CASHIER_MODE.WITHDRAWAL]: withDpWdAvailabilityCheck(Item, { mode: CASHIER_MODE.WITHDRAWAL }),
};

const styles = StyleSheet.create({ divider: { marginVertical: scale(2) } });
