import type { NavigationTarget } from '#/core/navigation/routes';

/** The page of one promotion, known by its slug or by its numeric id. */
export const promotionTarget = (promotionIdentifier: string | number, title?: string): NavigationTarget => ({
  screen: 'PromotionsStack',
  params: { screen: 'PromotionModal', params: { promotionIdentifier, title } },
});
