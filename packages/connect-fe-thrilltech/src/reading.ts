import type {
  CurrenciesAnswer,
  InstanceAnswer,
  JackpotMessage,
  OptInMessage,
  SourceAnswer,
  WinMessage,
  WinnerAnswer,
} from './protocol';

/** What can be used of something that the service sent, or nothing. A wrong entry of a list costs only itself. */
export type Read<Value> = (value: unknown) => Value | undefined;

const text: Read<string> = (value) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;

const amount: Read<number> = (value) => {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof read === 'number' && Number.isFinite(read) ? read : undefined;
};

const flag: Read<boolean> = (value) => (typeof value === 'boolean' ? value : undefined);

const list =
  <Entry>(entry: Read<Entry>): Read<Entry[]> =>
  (value) =>
    Array.isArray(value) ? value.flatMap((given) => entry(given) ?? []) : undefined;

/** Members that are not named stay as they are; without a needed one there is no record. */
const record =
  <Value extends object>(
    members: { [Name in keyof Value]?: Read<Value[Name]> },
    ...needed: (keyof Value)[]
  ): Read<Value> =>
  (value) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) return undefined;
    const read: Partial<Value> = { ...value };
    for (const name of Object.keys(members) as (keyof Value)[]) read[name] = members[name]?.(read[name]);
    return needed.every((name) => read[name] !== undefined) ? (read as Value) : undefined;
  };

const amounts: Read<Record<string, number>> = (value) => {
  const entries = Object.entries(record({})(value) ?? {}).filter(([, given]) => amount(given) !== undefined);
  return Object.fromEntries(entries.map(([name, given]) => [name, Number(given)]));
};

const pot = record<JackpotMessage['pots'][number]>(
  { id: text, current_value: amount },
  'id',
  'current_value',
);
export const jackpot = record<JackpotMessage>(
  { id: text, currency: text, pots: list(pot) },
  'id',
  'currency',
  'pots',
);

const win = {
  player_id: text,
  win_amount: amount,
  jackpot_currency: text,
  win_pot_id: text,
  timestamp: amount,
};
export const pushedWin = record<WinMessage>(
  { ...win, instance_id: text },
  'instance_id',
  'player_id',
  'win_amount',
  'jackpot_currency',
);
export const winners = list(
  record<WinnerAnswer>(win, 'player_id', 'win_amount', 'jackpot_currency', 'timestamp'),
);

export const pushedOptIn = record<OptInMessage>(
  {
    instance_id: text,
    opted_in: flag,
    preferred_contribution_currency: text,
    preferred_contribution_value: amount,
  },
  'instance_id',
  'opted_in',
);

const instanceId = record<{ instance_id: string }>({ instance_id: text }, 'instance_id');
export const sources = list(
  record<SourceAnswer>({ source_id: text, jackpots: list(instanceId) }, 'source_id'),
);

export const currencies = record<CurrenciesAnswer>(
  { base_currency: text, multipliers: amounts },
  'base_currency',
);

const optInStatus = record<NonNullable<InstanceAnswer['optin_status']>>(
  { opted_in: flag, contribution_value: amount, contribution_preferences: amounts },
  'opted_in',
);
export const instance = record<InstanceAnswer>(
  { id: text, currency: text, optin_status: optInStatus },
  'id',
  'currency',
);
/** Why a player may not see a jackpot. */
export const refusal = record<Pick<InstanceAnswer, 'code' | 'message'>>({});
