import { withRenderDelayLayout } from '#/ui/navigation/layouts';
import { ScreenStack, type StackScreens } from '#/ui/navigation/ScreenStack';
import { PromotionsScreen } from './PromotionsScreen';
import { PromotionScreen } from './page/PromotionScreen';
import type { PromotionsRoutes } from './routes';

const SCREENS: StackScreens<PromotionsRoutes> = {
  PromotionsModal: { title: 'navigation.promotions', screen: PromotionsScreen },
  PromotionModal: { title: 'navigation.promotions', screen: PromotionScreen },
};

export const PromotionsStackNavigator = () => (
  <ScreenStack screens={SCREENS} screenLayout={withRenderDelayLayout} />
);
