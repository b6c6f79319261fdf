import type { RaffleBooster } from '#/api/platform-layer/gamification-records';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      RaffleInfoModal: { title: string; boosters: RaffleBooster[] };
    }
  }
}
