/*
 * Gives scripts a native module when they first ask for it by name, and the same one from then on.
 * Its methods come from what the native sources declare, what they return from the answers passed
 * in. A call is recorded first, then held against its declaration, then answered, and the result
 * passes through engine.take.
 */
import { readExpoModule, readReactMethods } from '../declarations/android-sources';
import { readCodegenFile } from '../declarations/codegen';
import { findDeclarations } from '../declarations/find';
import { type Declaration, emptyAnswer, type Method, refusal } from '../declarations/type';
import type { Engine } from '../engine';
import { Emitter, SharedObject } from './expo';

export interface Call {
  module: string;
  method: string;
  args: unknown[];
}

/** What modules do that must do something: methods and values by their names. All else answers with nothing. */
export type Answers = Record<string, Record<string, unknown>>;

/** The framework does without these where the phone lacks them. */
const ABSENT = /^Native\w+Cxx$/;

/** Stands in for the phone's native modules, each with the methods that its own sources declare. */
export class NativeModules {
  private readonly declared = findDeclarations();
  /**
   * Null is kept as well, so a name without a module is not worked out again; undefined means not
   * asked for yet.
   */
  private readonly made = new Map<string, object | null>();

  /**
   * An earlier phone's calls may be passed in; the list is appended to and not copied, so it runs
   * on across a restart.
   */
  constructor(
    private readonly engine: Engine,
    private readonly answers: Answers,
    private readonly onFault: (text: string) => void,
    readonly calls: Call[] = [],
  ) {}

  readonly get = (name: string): object | null => {
    const known = this.made.get(name);
    if (known !== undefined) return known;
    const module = this.make(name);
    this.made.set(name, module);
    return module;
  };

  /** What a script may give to a view of an Expo module. */
  readonly getViewConfig = (name: string) => {
    // An event onLoad is listed as topLoad with the registration name onLoad.
    const { props, events } = readExpoModule(this.declared.get(name)?.source ?? '');
    return this.engine.take({
      validAttributes: Object.fromEntries(props.map((prop) => [prop, true])),
      directEventTypes: Object.fromEntries(
        events.map((event) => [event.replace(/^on/, 'top'), { registrationName: event }]),
      ),
    });
  };

  private make(name: string): object | null {
    const declared = this.declared.get(name);
    const answers = this.answers[name];
    // An undeclared name gives null even if it has answers. A declared one that matches ABSENT
    // needs answers to exist, and an empty object is enough.
    if (!declared || (!answers && ABSENT.test(name))) return null;
    const module: Record<string, unknown> =
      declared.kind === 'expoModule' ? makeExpoModule(declared.source) : {};
    const methods = this.declarationOf(declared);
    for (const [method, type] of methods) {
      module[method] = (...args: unknown[]) => this.call({ module: name, method, args }, type);
    }
    // Answers named like a declared method are left to call. The rest land on the module
    // unrecorded and unchecked, and replace a bare class of the same name.
    for (const [key, value] of Object.entries(answers ?? {})) {
      if (!methods.has(key)) module[key] = this.engine.take(value);
    }
    return module;
  }

  private declarationOf({ kind, file, source }: { kind: string; file: string; source: string }): Declaration {
    if (kind === 'codegen') return readCodegenFile(file);
    return kind === 'expoModule' ? readExpoModule(source).functions : readReactMethods(source);
  }

  private call(call: Call, { params, omissible, gives, isAsync }: Method): unknown {
    const { module, method, args } = call;
    this.calls.push(call);
    const refuse = (reason: string) => this.onFault(`${module}.${method} refuses its arguments: ${reason}`);
    // With three parameters, one of them omissible, two or three arguments pass. A refusal is
    // reported, but the call still goes on to its answer.
    if (args.length > params.length || args.length < params.length - omissible) {
      refuse(`${args.length} of them, not ${params.length}`);
    }
    args.forEach((arg, index) => {
      const reason = params[index] && refusal(arg, params[index]);
      if (reason) refuse(`the one at ${index} ${reason}`);
    });
    const answer = this.answers[module]?.[method];
    // Callbacks are wrapped so that the values handed to them pass through the engine, as results
    // do.
    const given = args.map((arg) =>
      typeof arg === 'function'
        ? (...values: unknown[]) => arg(...values.map((value) => this.engine.take(value)))
        : arg,
    );
    const result = typeof answer === 'function' ? answer(...given) : emptyAnswer(gives);
    return this.engine.take(isAsync ? Promise.resolve(result) : result);
  }
}

function makeExpoModule(source: string): Record<string, unknown> {
  const classes = readExpoModule(source).classes.map((name) => [name, class extends SharedObject {}]);
  return Object.assign(new Emitter(), Object.fromEntries(classes));
}
