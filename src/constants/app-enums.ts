import type { ValueOf } from './table';

/** What a splash game was played for; decides where the player goes next. */
export const SplashGameBonusTypeEnum = {
  Deposit: 'DEPOSIT',
  NonDeposit: 'NON_DEPOSIT',
  FreeSpins: 'FREE_SPINS',
} as const;

/** How a live stream and the lobby section of live streams are told from games. */
export const LiveStreamsTypes = { Type: 'Stream', Slug: 'livespins' } as const;

/** What the live-streams page reports. */
export const LiveStreamsEvents = { Ready: 'ready', Success: 'success', Error: 'error' } as const;

/** What the app posts to the live-streams page. */
export const MALiveStreamsEvents = { Init: 'init_livespins' } as const;

/** Fields of the forms that configuration describes. */
export const FieldTypesEnum = {
  FIELD_GROUP: 'field_group',
  SELECT: 'select',
  PASSWORD: 'password',
  TEXT: 'text',
  DATE: 'date',
  SELECT_EXTERNAL: 'selectExternal',
  PATTERN: 'pattern',
  /** Never shown: the app fills it in. */
  SHADOW: 'shadow',
  BOOLEAN: 'boolean',
  INTEGER: 'integer',
  NUMBER: 'number',
  TEXT_AREA: 'textarea',
  PHONE: 'phone',
  SWITCH: 'switch',
} as const;
export type FieldType = ValueOf<typeof FieldTypesEnum>;
