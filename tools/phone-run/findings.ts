import type { Phone } from './phone';
import { SCREEN } from './screen/drawing';
import type { Box } from './screen/view';

/** The boxes of each screen's parts, by their testIDs. */
export type Places = Record<string, Record<string, Box>>;

/** Letters are wider here or there, and the phone's header is lower by 8. */
const TOLERANCE = { place: 40, size: 60 };

/** What is missing on the phone, lies elsewhere or is far smaller than in the browser. */
export function findMisplaced(phone: Places, browser: Places): string[] {
  return Object.entries(browser).flatMap(([screen, parts]) =>
    Object.entries(parts).flatMap(([part, expected]) => {
      if (!isWhollyShown(expected)) return [];
      const found = phone[screen]?.[part];
      if (found && isAlike(found, expected)) return [];
      return `${part} of ${screen}: ${tell(found)} on the phone, ${tell(expected)} in the browser`;
    }),
  );
}

const isWhollyShown = ({ x, y, width, height }: Box) =>
  width > 0 && height > 0 && x >= 0 && y >= 0 && x + width <= SCREEN.width && y + height <= SCREEN.height;

const isAlike = (one: Box, other: Box) =>
  (['x', 'y'] as const).every((side) => Math.abs(one[side] - other[side]) <= TOLERANCE.place) &&
  (['width', 'height'] as const).every((size) => Math.abs(one[size] - other[size]) <= TOLERANCE.size);

const tell = (box?: Box) =>
  box
    ? `${Math.round(box.width)} × ${Math.round(box.height)} at ${Math.round(box.x)}, ${Math.round(box.y)}`
    : 'missing';

/** Modules that may hear secrets: they carry requests, keep keys, log in to the chat, or are the drawing's own. */
const CONFIDANTS = /^(?:Networking|WebSocketModule|ExpoSecureStore|IntercomModule|Native\w+Cxx)$/;

/** Secrets that reach logs, analytics or storage that anybody can read. The logins that the app has sent are secret too. */
export function findLeaks({ modules, storage }: Phone, secrets: string[]): string[] {
  const sent = JSON.stringify(modules.calls.filter(({ module }) => module === 'Networking'));
  const logins = [...sent.matchAll(/Bearer ([^"\\]+)/g)].map(([, token = '']) => token);
  const open = [
    ...modules.calls.filter(({ module }) => !CONFIDANTS.test(module)),
    ...[...storage.plain].map(([name, entries]) => ({ store: name, entries: [...entries] })),
  ].map((place) => JSON.stringify(place));
  return [...new Set([...secrets, ...logins])].flatMap((secret) =>
    open.filter((text) => text.includes(secret)).map((text) => `${secret} in ${text.slice(0, 300)}`),
  );
}
