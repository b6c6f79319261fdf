/**
 * Everything that leaves the device as log metadata, as an error's cause or as a tracking payload passes through
 * here: a plain copy in which the values under secret-looking names are replaced.
 */
const REDACTED = '[REDACTED]';

const SECRET_NAMES = [
  /passw(or)?d/i,
  /^pw$/,
  /^pass$/i,
  /secret/i,
  /token/i,
  /authorization/i,
  /api[-._]?key/i,
  /session[-._]?id/i,
  /^connect\.sid$/,
  /cookie/i,
  /ci[-_]?session/i,
];

/** At registration the screen name is the e-mail address. */
const MORE_SECRET_NAMES = ['authorization', 'screenname'];

/** The name of a feature flag. */
const EXEMPT_NAME = 'fcm_tokens_collection';

export const isSecret = {
  key: (name: unknown): boolean => SECRET_NAMES.some((pattern) => pattern.test(String(name))),
};

type Fields = Record<string, unknown>;
type FailureReporter = (message: string, error: unknown) => void;

let reportFailure: FailureReporter = () => {};
let isReporting = false;

/** The logger normalises what it sends, so it comes in from outside. */
export function onRedactionFailure(report: FailureReporter): void {
  reportFailure = report;
}

export function normalizeDataForLogger(data: Fields): Fields;
export function normalizeDataForLogger(data: unknown): unknown;
export function normalizeDataForLogger(data: unknown): unknown {
  let copy: unknown = {};
  try {
    copy = redact(data, []);
  } catch (error) {
    report('Error normalizeDataForLogger', error);
  }
  try {
    return JSON.parse(JSON.stringify(copy));
  } catch (error) {
    report('Error parsing normalized data', error);
    return {};
  }
}

export function normalizeTrackingData(payload: Fields, meta?: Fields) {
  return {
    normalizedPayload: normalizeDataForLogger(payload),
    normalizedMeta: meta && normalizeDataForLogger(meta),
  };
}

/** A failure's own record is normalised too; if that fails as well, it ends there. */
function report(message: string, error: unknown) {
  if (isReporting) return;
  isReporting = true;
  try {
    reportFailure(message, error);
  } finally {
    isReporting = false;
  }
}

function redact(node: unknown, ancestors: object[]): unknown {
  if (typeof node !== 'object' || node === null) return node;
  const path = [...ancestors, node];
  const isCircular = (value: unknown) => path.includes(value as object);

  if (Array.isArray(node)) {
    return node.filter((element) => !isCircular(element)).map((element) => redact(element, path));
  }
  if (node instanceof Error) return redact(Object.assign({ message: node.message }, node), path);
  if ('toJSON' in node && typeof node.toJSON === 'function') return redact(node.toJSON(), path);
  return Object.fromEntries(
    Object.entries(node)
      .filter(([, value]) => !isCircular(value))
      .map(([key, value]) => [
        key,
        isSecretField(key, value, node as Fields) ? REDACTED : redact(value, path),
      ]),
  );
}

function isSecretField(key: string, value: unknown, record: Fields): boolean {
  if (key === 'value' && [record.type, record.id].some((name) => name && isSecret.key(name))) return true;
  if (
    key === 'data' &&
    typeof value === 'string' &&
    value.toLowerCase() !== EXEMPT_NAME &&
    isSecret.key(value)
  ) {
    return true;
  }
  const name = key.toLowerCase();
  return name !== EXEMPT_NAME && (isSecret.key(key) || MORE_SECRET_NAMES.includes(name));
}
