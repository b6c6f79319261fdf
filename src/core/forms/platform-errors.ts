interface ErrorAnswer {
  /** A tree by field name, whose leaves carry the keys. */
  meta?: object;
  message?: unknown;
}

/** The details in the body that a refused call of the platform layer hands over. */
function detailsOf(failure: unknown): ErrorAnswer | undefined {
  const { data: body } = (failure ?? {}) as { data?: { data?: ErrorAnswer } };
  return body?.data;
}

/** Why the platform layer refuses a form: the first key that says more than "invalid", else the best there is. */
export function extractErrorKey(failure: unknown): string | undefined {
  const { meta, message } = detailsOf(failure) ?? {};
  const keys = collectKeys(meta);
  return (
    keys.find((key) => !key.includes('invalid-value')) ??
    keys[0] ??
    (Array.isArray(message) ? message.find((text) => typeof text === 'string') : undefined)
  );
}

export const extractErrorFieldName = (failure: unknown): string | undefined =>
  Object.keys(detailsOf(failure)?.meta ?? {})[0];

function collectKeys(node: unknown): string[] {
  if (typeof node !== 'object' || !node) return [];
  const key = 'key' in node && typeof node.key === 'string' && node.key ? [node.key] : [];
  return [...key, ...Object.values(node).flatMap(collectKeys)];
}
