/** A value as it can stand in a script, also in one that stands in a page. */
export const toScript = (value: unknown): string =>
  JSON.stringify(value)
    .replace(/</g, '\\u003c')
    .replace(/\u2028/g, '\\u2028')
    .replace(/\u2029/g, '\\u2029');

/**
 * A script for one website alone. The web view runs it in whatever page has come since, and that page may have put
 * functions of its own in the place of the browser's; its address it cannot forge.
 */
export const onlyAt = (origin: string, script: string): string =>
  `if (window.location.origin === ${toScript(origin)}) {\n${script}\n}\ntrue;`;

/** Posts to the page as another window would. */
export const getInjectableJSPostMessage = (eventType: string, payload: unknown, targetOrigin: string) =>
  `window.postMessage(${toScript({ eventType, ...(payload ? { payload } : {}) })}, ${toScript(targetOrigin)}); true;`;
