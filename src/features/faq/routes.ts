import type { InnerRoute } from '#/core/navigation/routes';

export interface FaqRoutes {
  FAQCategoriesModal: undefined;
  FAQCategoryModal: { categoryId: number | string };
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      FAQStack: InnerRoute<FaqRoutes> | undefined;
    }
  }
}
