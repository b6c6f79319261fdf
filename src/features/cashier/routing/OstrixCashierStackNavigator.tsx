import { withInAppReviewListener } from '#/features/support/entry';
import { ScreenStack, type StackScreens } from '#/ui/navigation/ScreenStack';
import { BonusSelectionScreen } from '../bonuses/BonusSelectionScreen';
import { OstrixCashierScreen } from '../operator/OstrixCashierScreen';
import type { OstrixCashierRoutes } from '../routes';

const SCREENS: StackScreens<OstrixCashierRoutes> = {
  BonusSelectionModal: { title: 'wallet.modalHeader', screen: BonusSelectionScreen },
  OstrixCashierModal: {
    title: 'wallet.modalHeader',
    screen: withInAppReviewListener(OstrixCashierScreen),
    // The cashier page runs on beneath the pages that it opens.
    options: { headerShown: false, freezeOnBlur: false },
  },
};

export const OstrixCashierStackNavigator = () => <ScreenStack screens={SCREENS} />;
