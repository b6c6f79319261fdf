/** A value as it can stand in a script, also in one that stands in a page. */
export const toScript = (value: unknown): string =>
  JSON.stringify(value)
    .replace(/</g, '\\u003c')
    .replace(/\u2028/g, '\\u2028')
    .replace(/\u2029/g, '\\u2029');

/** Posts to the page as another window would. A page that has gone elsewhere receives nothing. */
export const getInjectableJSPostMessage = (eventType: string, payload: unknown, targetOrigin: string) =>
  `window.postMessage(${toScript({ eventType, ...(payload ? { payload } : {}) })}, ${toScript(targetOrigin)}); true;`;
