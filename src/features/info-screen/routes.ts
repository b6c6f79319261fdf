import type { InfoModalConfig } from '#/core/app-slice/types';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      InfoModal: { config?: InfoModalConfig } | undefined;
    }
  }
}
