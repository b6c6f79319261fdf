import type { FastifyInstance } from 'fastify';
import type { World } from './world/world';

/**
 * Back ends say the same thing in several ways. In each of these manners the sandbox rewrites what it is about to send.
 * Every file of journeys has one by its name, unless `SANDBOX_MANNER` names the one for all.
 */
type Manner = (name: string, value: unknown) => unknown;

/** For a member that is not written at all. */
const LEFT_OUT = undefined;

const isId = (name: string) => /^(id|promotions?)$|(Id|ID)s?$/.test(name) && !/^error(Id|ID)$/.test(name);

const each = (value: unknown, change: (one: unknown) => unknown) =>
  Array.isArray(value) ? value.map(change) : change(value);

const isEmptyList = (value: unknown) => Array.isArray(value) && value.length === 0;

const MANNERS = {
  plain: (_, value) => value,
  /** An empty list is null. */
  nulls: (_, value) => (isEmptyList(value) ? null : value),
  /** What there is none of is left out: empty lists and texts, "no", an error 0. */
  sparse: (name, value) =>
    name !== 'data' && (!value || isEmptyList(value)) && !(value === 0 && name !== 'errorId')
      ? LEFT_OUT
      : value,
  /** Ids are counted. */
  counted: (name, value) =>
    isId(name)
      ? each(value, (one) => (typeof one === 'string' && /^[1-9]\d{0,14}$/.test(one) ? Number(one) : one))
      : value,
  /** Countries and currencies in small letters. */
  small: (name, value) =>
    /^(country|countryCode|\w*[cC]urrency)$/.test(name) && typeof value === 'string'
      ? value.toLowerCase()
      : value,
} satisfies Record<string, Manner>;
export type MannerName = keyof typeof MANNERS;

const names = Object.keys(MANNERS) as MannerName[];

/** Always the same for a name, so that a failure repeats. */
export function mannerOf(name: string): MannerName {
  const wanted = process.env.SANDBOX_MANNER ?? 'each';
  if (Object.hasOwn(MANNERS, wanted)) return wanted as MannerName;
  if (wanted !== 'each') throw new Error(`Manners are each, ${names.join(', ')}`);
  const sum = Array.from(name).reduce((total, letter) => total + letter.charCodeAt(0), 0);
  return names[sum % names.length] ?? 'plain';
}

/** The answer as it would be read from its JSON text. */
export function inManner(manner: MannerName, answer: unknown): unknown {
  const rewrite: Manner = MANNERS[manner];
  return JSON.parse(
    JSON.stringify(answer, (name, value) =>
      // A game without this list is not offered at all. Entries of a list keep their places.
      name === 'restrictions' || /^\d*$/.test(name) ? value : rewrite(name, value),
    ),
  );
}

/** The answers of the back ends; files are written by the operator's own people, in one way. */
const ANSWERS = /^\/(api\/(ps-middleware2|dovezodud-middleware|verify)|games\/index)/;

export function serveInManner(server: FastifyInstance, world: World): void {
  server.addHook('onSend', async ({ url }, reply, payload) => {
    const isJson = String(reply.getHeader('content-type')).startsWith('application/json');
    const { manner } = world;
    if (manner === 'plain' || !isJson || typeof payload !== 'string' || !payload || !ANSWERS.test(url))
      return payload;
    return JSON.stringify(inManner(manner, JSON.parse(payload)));
  });
}
