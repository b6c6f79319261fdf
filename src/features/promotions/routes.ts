import type { InnerRoute } from '#/core/navigation/routes';

export interface PromotionsRoutes {
  PromotionsModal: undefined;
  /** Known by its slug or by its numeric id. */
  PromotionModal: { promotionIdentifier: number | string; title?: string };
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      PromotionsStack: InnerRoute<PromotionsRoutes> | undefined;
    }
  }
}
