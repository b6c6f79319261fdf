import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { translate } from '#/core/translation/i18n';
import { getDefaultNavigationProps } from '#/ui/navigation/header-options';
import { withRenderDelayLayout } from '#/ui/navigation/layouts';
import { PromotionsScreen } from './PromotionsScreen';
import { PromotionScreen } from './page/PromotionScreen';

const Stack = createNativeStackNavigator();

const getTitle = ({ route: { params } }: { route: RouteProp<ParamListBase> }) => ({
  title: (params as { title?: string } | undefined)?.title ?? translate('navigation.promotions'),
});

export const PromotionsStackNavigator = () => (
  <Stack.Navigator screenOptions={getDefaultNavigationProps} screenLayout={withRenderDelayLayout}>
    <Stack.Screen name="PromotionsModal" component={PromotionsScreen} options={getTitle} />
    <Stack.Screen name="PromotionModal" component={PromotionScreen as ComponentType} options={getTitle} />
  </Stack.Navigator>
);
