import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { findTranslationKey, TRANSLATION_KEYS } from './translation-keys';

const TRANSLATIONS = join(__dirname, '../../sandbox/content/translations');

/** Keys that screens compose from a word of the moment; each such word has a text but no leaf. */
const COMPOSED =
  /^(labels\.weeks?|limitChangeAmount\.type\w+|limitTypeSelect\.\w+|raffles\.template\.(deposit|wager)|rgLabel\.gameplay(Type)?|verification\.(new|expired))$/;

function leaves(tree: object, path: string[] = []): [string, unknown][] {
  return Object.entries(tree).flatMap(([name, value]) =>
    typeof value === 'object' ? leaves(value, [...path, name]) : [[[...path, name].join('.'), value]],
  );
}

const textsOf = (file: string) =>
  new Map(leaves(JSON.parse(readFileSync(join(TRANSLATIONS, file), 'utf8'))) as [string, string][]);
const placeholders = (text = '') => [...new Set(text.match(/\{\w+\}/g))].sort();

const keys = leaves(TRANSLATION_KEYS);
const english = textsOf('en_ROW.json');

test('every key is its own path', () => {
  expect(keys.filter(([path, key]) => path !== key)).toEqual([]);
});

test('a name that came from outside finds its key or nothing', () => {
  expect(findTranslationKey('thrillTech', 'mega')).toBe('thrillTech.mega');
  expect(findTranslationKey('thrillTech', 'gigantic')).toBeUndefined();
  expect(findTranslationKey('accountTransactionType', 'constructor')).toBeUndefined();
  expect(findTranslationKey('raffles', 'template')).toBeUndefined();
});

test('every key has an English text', () => {
  expect(keys.filter(([key]) => !english.has(key))).toEqual([]);
});

test.each(readdirSync(TRANSLATIONS))(
  '%s holds known keys with the placeholders of the English text',
  (file) => {
    const known = new Set(keys.map(([key]) => key));
    const texts = [...textsOf(file)];
    expect(texts.filter(([key]) => !known.has(key) && !COMPOSED.test(key))).toEqual([]);
    for (const [key, text] of texts) {
      expect([key, placeholders(text)]).toEqual([key, placeholders(english.get(key))]);
    }
  },
);
