/*
 * Keeps what the app stores in memory and offers it through ExpoSecureStore, AsyncStorage and MMKV
 * interfaces. The maps live as long as the Storage object, so handing that object to the next
 * phone keeps the data over a restart. The plain and enciphered stores can also be read or changed
 * from outside.
 */
import type { Answers } from './modules';

type Entries = Map<string, unknown>;

/** What the phone keeps, by how it is kept. */
export class Storage {
  /** Anybody can read it who gets at the phone's files. */
  readonly plain = new Map<string, Entries>();
  readonly enciphered = new Map<string, Entries>();
  private readonly keys = new Map<string, string>();
  /**
   * The same map is listed in plain as AsyncStorage, so it must be emptied in place and not
   * replaced, or plain would show old entries.
   */
  private readonly loose: Map<string, string> = new Map();

  constructor() {
    this.plain.set('AsyncStorage', this.loose);
  }

  readonly answers: Answers = {
    ExpoSecureStore: {
      getValueWithKeySync: (key: string) => this.keys.get(key) ?? null,
      setValueWithKeySync: (value: string, key: string) => this.keys.set(key, value),
    },
    RNCAsyncStorage: {
      multiGet: (keys: string[], done: Done) =>
        done(
          null,
          keys.map((key) => [key, this.loose.get(key) ?? null]),
        ),
      multiSet: (pairs: [string, string][], done: Done) => {
        for (const [key, value] of pairs) this.loose.set(key, value);
        done(null);
      },
      clear: (done: Done) => {
        this.loose.clear();
        done(null);
      },
    },
  };

  /** The key-value library reaches its native part past the module registry. */
  readonly createMMKV = ({ id, encryptionKey }: { id: string; encryptionKey?: string }) => {
    const stores = encryptionKey ? this.enciphered : this.plain;
    // Opening an id again in the same group gives the same entries, so handles share their writes.
    const entries = stores.get(id) ?? new Map<string, unknown>();
    stores.set(id, entries);
    // A value of another type reads as undefined: a stored 5 gives 5 to getNumber and undefined to
    // getString.
    const get = (type: string) => (key: string) =>
      typeof entries.get(key) === type ? entries.get(key) : undefined;
    return {
      id,
      set(key: string, value: unknown) {
        if (!['string', 'number', 'boolean'].includes(typeof value)) {
          throw new TypeError(`The phone keeps no ${typeof value} under ${key}.`);
        }
        entries.set(key, value);
      },
      getString: get('string'),
      getNumber: get('number'),
      getBoolean: get('boolean'),
      remove: (key: string) => entries.delete(key),
      checkContentChanged() {},
    };
  };
}

type Done = (error: null, result?: unknown) => void;
