import type { KeyValueStore } from '#/platform/key-value-store/types';

/**
 * Everything that the app keeps on the phone from one start to the next. A new entry is a new line here, and a switch
 * of the player's own is one in `AppSettings`. Beside these stand the lists of games, which go when the operator has
 * newer ones, and the version that ran last (`after-app-update.ts`).
 */

interface Kept<Value> {
  endsWith: 'logout' | 'installation';
  /** For the compiler alone. */
  value?: Value;
}

const untilLogout = <Value>(): Kept<Value> => ({ endsWith: 'logout' });
const forGood = <Value>(): Kept<Value> => ({ endsWith: 'installation' });

/** What the player has chosen in the app itself. */
export interface AppSettings {
  language?: string;
  showSwitcher?: boolean;
  isQaConfigEnabled?: boolean;
}

/** The plain store: settings and small flags. Nothing empties it as a whole. Times are milliseconds since 1970. */
export const MMKVKeys = {
  /** `AppSettings` as JSON text. */
  appSettings: forGood<string>(),
  /** Names this installation to the services for logs and analytics. */
  client_id: forGood<string>(),
  sessionStartTime: untilLogout<number>(),
  /** When the player last put off a new version. */
  app_update_prompt_timestamp: forGood<number>(),
  /** The notice of a low balance comes once after each start or login. */
  is_balance_notification_shown: forGood<boolean>(),
  /** Set by a developer's hand: "storybook" opens the gallery of components for one start. */
  app_variant: forGood<string>(),
};

/** The encrypted store: what concerns the player. The operator can have it emptied by `force_clear_storage`. */
export const MMKVEncryptedStorageKeys = {
  accessToken: untilLogout<string>(),
  refreshToken: untilLogout<string>(),
  /** `UserInfo` as JSON text. */
  userInfo: untilLogout<string>(),
  ci_session: untilLogout<string>(),
  /** The token of a logout that the platform layer has not heard of yet. */
  endedSession: forGood<string>(),
  /** Fills in the login form. */
  email: forGood<string>(),
  /** Earlier versions kept it for the login form; each start removes it. */
  password: forGood<string>(),
  last_known_user_ecr_external_id: forGood<string>(),
  /** When codes went out to whom, as JSON text. */
  sent_verification_codes: forGood<string>(),
  /** The ids of payments at the bank that are not over yet, with commas between them. */
  open_payments: forGood<string>(),
  /** The player whose withdrawal to the bank has no answer yet. */
  open_withdrawal: forGood<string>(),
};

type Table = Record<string, Kept<unknown>>;

type KeysOf<Keys extends Table, Value> = {
  [Key in keyof Keys & string]: Keys[Key] extends Kept<Value> ? Key : never;
}[keyof Keys & string];

/** Takes the keys of a table only, each with its kind of value. */
export type StoreOf<Keys extends Table> = KeyValueStore<
  KeysOf<Keys, string>,
  KeysOf<Keys, number>,
  KeysOf<Keys, boolean>
>;

export const endingWithLogout = <Keys extends Table>(keys: Keys) =>
  Object.keys(keys).filter((key) => keys[key]?.endsWith === 'logout') as (keyof Keys & string)[];
