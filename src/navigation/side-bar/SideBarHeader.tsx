import { StyleSheet, View } from 'react-native';
import {
  useRealBonusWithCurrencySymbol,
  useWithdrawableBalanceWithCurrencySymbol,
} from '#/api/player/use-balance';
import { useKycVerification } from '#/api/player/use-verification';
import { NAVIGATION_ITEMS } from '#/constants/markets';
import { ELEMENTS_CATEGORY } from '#/constants/tracking';
import { trackElement } from '#/core/events/track-element';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { service } from '#/core/services';
import { translate } from '#/core/translation/i18n';
import { afterInteractions } from '#/core/utils/timing';
import { BrandIcon } from '#/icons/BrandIcon';
import { VerificationAlert } from '#/ui/badges/VerificationAlert';
import { Touchable } from '#/ui/buttons/Touchable';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { StatusBarOffset } from '#/ui/layout/status-bar';
import { Skeleton } from '#/ui/skeletons/Skeleton';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

const GRADIENT_COLORS = [AppColors.black, AppColors.black] as const;

const openAccount = (screen: 'AccountMenuModal' | 'BonusesModal' | 'KYCVerificationModal') =>
  RootNavigation.navigate('AccountStack', { screen });

export const SideBarHeader = () => (
  <LinearGradient colors={GRADIENT_COLORS}>
    <StatusBarOffset />
    <View style={styles.column}>
      <VerificationNeeded />
      <LoggedInMenuHeader />
    </View>
  </LinearGradient>
);

function VerificationNeeded() {
  const { isKycRequested, isKycInProgress } = useKycVerification();
  if (!isKycRequested && !isKycInProgress) return null;
  const text = isKycRequested ? 'navigation.verificationNeeded' : 'navigation.verificationPending';
  return (
    <Touchable
      testID="VerificationNeeded-button"
      onPress={() => openAccount('KYCVerificationModal')}
      style={styles.banner}
    >
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.bannerText}>
        {translate(text)}
      </Text>
      <BrandIcon name="Chevron-Right" size={scale(21)} color={AppColors.black} />
    </Touchable>
  );
}

/** The player's money, and the ways to the account and out. */
function LoggedInMenuHeader() {
  const openBonuses = () => {
    openAccount('BonusesModal');
    trackElement(ELEMENTS_CATEGORY.SIDEBAR, NAVIGATION_ITEMS.BONUS);
  };
  const openMenu = () => {
    openAccount('AccountMenuModal');
    trackElement(ELEMENTS_CATEGORY.SIDEBAR, NAVIGATION_ITEMS.MYACCOUNT);
  };
  const logout = () => {
    afterInteractions(() => service('user')?.logout());
  };

  return (
    <View style={styles.row}>
      <Balance onBonusPress={openBonuses} />
      <IconButton
        icon="Person"
        label={translate('navigation.myaccount')}
        testID="SideMenu-myaccount-item"
        onPress={openMenu}
      >
        <VerificationAlert style={styles.alert} />
      </IconButton>
      <IconButton
        icon="Exit"
        label={translate('navigation.logout')}
        testID="SideMenu-logout-item"
        onPress={logout}
      />
    </View>
  );
}

function Balance({ onBonusPress }: { onBonusPress: () => void }) {
  const cash = useWithdrawableBalanceWithCurrencySymbol({ refetch: 15 });
  const bonus = useRealBonusWithCurrencySymbol();
  if (cash === undefined) {
    return (
      <View style={styles.balance}>
        <Skeleton width={scale(125)} height={scale(55)} opacity={0.1} />
      </View>
    );
  }
  return (
    <View testID="CashBalanceSection" style={styles.balance}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
        {translate('labels.cashBalance')}
      </Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.cash}>
        {cash}
      </Text>
      <Touchable hitSlop={{ top: scale(4), bottom: scale(24) }} onPress={onBonusPress}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.bonus}>
          {`+ ${bonus ?? ''} ${translate('generic.bonus')}`}
        </Text>
      </Touchable>
    </View>
  );
}

interface IconButtonProps {
  icon: string;
  label: string;
  testID: string;
  onPress: () => void;
  children?: React.ReactNode;
}

const IconButton = ({ icon, label, testID, onPress, children }: IconButtonProps) => (
  <Touchable testID={testID} accessibilityLabel={label} onPress={onPress} style={styles.iconButton}>
    <View>
      <BrandIcon name={icon} size={scale(21)} color={AppColors.white} />
      {children}
    </View>
  </Touchable>
);

const faintWhite = alpha(AppColors.white, 0.8);

const styles = StyleSheet.create({
  column: { paddingVertical: scale(12), gap: scale(12) },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: scale(44),
    marginHorizontal: scale(8),
    paddingHorizontal: scale(8),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.yellow,
  },
  bannerText: { flexShrink: 1, fontSize: scale(14), color: AppColors.textPrimary },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(55),
    paddingLeft: scale(15),
    paddingRight: scale(5),
  },
  balance: { flex: 1, alignItems: 'flex-start' },
  label: { fontSize: scale(11), color: faintWhite },
  cash: { maxWidth: scale(140), fontSize: scale(15), fontWeight: '700', color: AppColors.white },
  bonus: { fontSize: scale(11), fontWeight: '700', textDecorationLine: 'underline', color: faintWhite },
  iconButton: { width: scale(42), height: scale(48), alignItems: 'center', justifyContent: 'center' },
  alert: { top: scale(-8), right: scale(-8) },
});
