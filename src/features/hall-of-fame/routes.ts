import type { HallOfFame } from '#/api/platform-layer/gamification-records';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** A link of the operator carries no record. */
      HallOfFameModal: { hallOfFame?: HallOfFame } | undefined;
    }
  }
}
