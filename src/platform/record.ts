/** What the app asked of an outside SDK that has no browser form, in order. */
export interface RecordedCall {
  channel: string;
  name: string;
  payload?: unknown;
}

declare global {
  var __records: RecordedCall[] | undefined;
}

export function record(channel: string, name: string, payload?: unknown): void {
  globalThis.__records ??= [];
  globalThis.__records.push({ channel, name, payload });
}

/** The sandbox has a page that shows them. */
if (typeof BroadcastChannel === 'function') {
  const channel = new BroadcastChannel('records');
  channel.onmessage = ({ data }) => {
    if (data === 'show') channel.postMessage(JSON.stringify(globalThis.__records ?? []));
  };
}
