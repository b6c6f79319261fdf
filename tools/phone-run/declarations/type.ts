/** What a native method takes or gives, as far as the phone's bridge looks at it. */
export interface Type {
  kind: 'anything' | 'nothing' | 'string' | 'number' | 'boolean' | 'list' | 'object' | 'function';
  isOptional?: boolean;
  properties?: Record<string, Type>;
}

export interface Method {
  params: Type[];
  /** How many may be left away at the end. */
  omissible: number;
  gives: Type;
  isAsync: boolean;
}

export type Declaration = Map<string, Method>;

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** Why the phone would refuse the value; nothing when it takes it. */
export function refusal(value: unknown, { kind, isOptional, properties = {} }: Type): string | undefined {
  if (value === undefined || value === null) {
    return isOptional || kind === 'anything' ? undefined : `is ${value}, not ${kind}`;
  }
  if (kind !== 'anything' && kindOf(value) !== kind) return `is ${kindOf(value)}, not ${kind}`;
  if (Number.isNaN(value)) return 'is no number';
  const members = value as Record<string, unknown>;
  for (const [name, type] of Object.entries(properties)) {
    // One that is missing is the module's own affair.
    const reason = name in members && refusal(members[name], type);
    if (reason) return `.${name} ${reason}`;
  }
}

/** What a module says that has nothing to say. */
export function emptyAnswer({ kind, isOptional, properties = {} }: Type): unknown {
  if (isOptional) return null;
  if (kind === 'object') {
    return Object.fromEntries(Object.entries(properties).map(([name, type]) => [name, emptyAnswer(type)]));
  }
  return {
    string: '',
    number: 0,
    boolean: false,
    list: [],
    anything: null,
    nothing: undefined,
    function: () => {},
  }[kind];
}
