import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useTotalBalanceWithCurrencySymbol } from '#/api/player/use-balance';
import { RG_INFO_BOX_ENABLED_LEGISLATIONS } from '#/constants/regulatory-steps';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { useAppSelector } from '#/core/store/hooks';
import { Toast } from '#/core/toast';
import { BalanceContainer } from '#/features/balance/entry';
import { LegislationSelector } from '#/features/legislation/entry';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { withRenderDelay } from '#/ui/navigation/layouts';
import { AccountMenuItem } from './AccountMenuItem';
import { AccountRgContactInfoBox } from './AccountRgContactInfoBox';
import { menuItems } from './menu-items';

const NOT_LOGGED_IN = 'User not authenticated';
/** Seconds after which the balance is fetched again when the menu opens. */
const REFETCH_AGE = 15;

export const AccountMenuScreen = withRenderDelay(() => {
  const balance = useTotalBalanceWithCurrencySymbol({ refetch: REFETCH_AGE });
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  useEffect(() => {
    if (isLoggedIn) return;
    Toast.error({ message: NOT_LOGGED_IN });
    getLogger().error(new AppError(NOT_LOGGED_IN, 'NavigationError'));
  }, [isLoggedIn]);

  return (
    <ModalLayout testID="AccountMenuScreen-root" trackID="Account">
      <ScrollView>
        <BalanceContainer balance={balance} />
        {menuItems.map((item, index) => (
          <AccountMenuItem key={item.screen} menuItem={item} index={index} />
        ))}
        <LegislationSelector legislationsList={RG_INFO_BOX_ENABLED_LEGISLATIONS}>
          <AccountRgContactInfoBox />
        </LegislationSelector>
      </ScrollView>
    </ModalLayout>
  );
});
