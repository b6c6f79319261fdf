import {
  ELEMENT_ID as BASE_ELEMENT_ID,
  ELEMENTS_CATEGORY as BASE_ELEMENTS_CATEGORY,
} from 'fe-constants/trackable-elements';
import { Event as BaseEvent, EventUiModalLabel as BaseEventUiModalLabel } from 'fe-constants/tracking';
import type { ValueOf } from './table';

export { TRACKABLE_ELEMENT_PREFIX } from 'fe-constants/trackable-elements';
export * from 'fe-constants/tracking';

export const Event = { ...BaseEvent, ViewChange: 'ViewChange' } as const;
export type Event = ValueOf<typeof Event>;

export const EventUiModalLabel = { ...BaseEventUiModalLabel, SlideInPanel: 'SlideInPanel' } as const;
export type EventUiModalLabel = ValueOf<typeof EventUiModalLabel>;

export const ELEMENTS_CATEGORY = { ...BASE_ELEMENTS_CATEGORY, GAME_SCREEN: 'game-screen-' } as const;
export type ElementsCategory = ValueOf<typeof ELEMENTS_CATEGORY>;

export const ELEMENT_ID = {
  ...BASE_ELEMENT_ID,
  ADD_MONEY_BUTTON: 'add-money-button',
  QUICK_DEPOSIT_BUTTON: 'quick-deposit-button',
  CLAIM_BUTTON: 'claim-button',
  WITHDRAWAL: 'withdrawal',
  PROMOTIONS: 'promotions',
  PREFERENCES: 'preferences',
  HELP: 'HELP',
  SHORTCUT: 'shortcut',
  SEE_ALL: 'see-all',
  TOURNAMENT_CARD: 'tournament-card',
  TOURNAMENT_WIDGET: 'tournament-widget',
  TOURNAMENT_INFO_BUTTON: 'tournament-info-button',
  TOURNAMENT_OPT_IN_BUTTON: 'tournament-opt-in-button',
  TOURNAMENT_TAB: 'tournament-tab',
  HOF_WIDGET: 'hof-widget',
} as const;
