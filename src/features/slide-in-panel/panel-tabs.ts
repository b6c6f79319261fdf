import type { TranslationKey } from '#/constants/translation-keys';
import type { AppConfig } from '#/core/remote-config/app-config';

type PanelConfig = AppConfig['slideInPanel'];

export interface PanelTab {
  key: string;
  iconName?: string;
}

/** The tabs that the operator shows, in order, and the one that the panel opens with. */
export function getPanelTabs(config: PanelConfig = {}): { tabs: PanelTab[]; first?: string } {
  const tabs = Object.entries(config)
    .map(([key, { position, iconName }]) => ({ key, iconName, position }))
    .filter(({ position }) => position !== 0)
    .sort((one, other) => (one.position ?? 0) - (other.position ?? 0));
  const first = tabs.find(({ position }) => position === 1) ?? tabs[0];
  return { tabs: tabs.map(({ key, iconName }) => ({ key, iconName })), first: first?.key };
}

/** What a screen reader calls the tabs; to the eye they are icons. */
export const TAB_NAMES = new Map<string, TranslationKey>([
  ['tournaments', 'tournaments.label'],
  ['hallOfFame', 'navigation.hallOfFame'],
  ['allTimeHighs', 'allTimeHighs.title'],
  ['raffles', 'raffles.title'],
  ['loyalty', 'navigation.loyalty'],
]);
