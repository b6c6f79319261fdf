import type { NavigationTarget } from '#/core/navigation/routes';

/** The page of one promotion, known by its slug or by its id. */
export const promotionTarget = (promotionIdentifier: string, title?: string): NavigationTarget => ({
  screen: 'PromotionsStack',
  params: { screen: 'PromotionModal', params: { promotionIdentifier, title } },
});
