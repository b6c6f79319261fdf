import { ScreenStack, type StackScreens } from '#/ui/navigation/ScreenStack';
import { FAQCategories } from './FAQCategories';
import { FAQCategory } from './FAQCategory';
import type { FaqRoutes } from './routes';

const SCREENS: StackScreens<FaqRoutes> = {
  FAQCategoriesModal: { title: 'navigation.help', screen: FAQCategories },
  FAQCategoryModal: { title: 'navigation.help', screen: FAQCategory },
};

export const FAQStackNavigator = () => <ScreenStack screens={SCREENS} />;
