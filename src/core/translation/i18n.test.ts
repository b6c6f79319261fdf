import { getLogger } from '#/core/logger/logger';
import {
  getPluralOrSingularUnitLabel,
  getPluralOrSingularUnitLabelNoValue,
  getTranslationsByKey,
  i18n,
  translateServed,
} from './i18n';
import { generateLanguagesList } from './languages';
import { OWN_TEXTS } from './own-texts';

const warnOnce = jest.spyOn(getLogger(), 'warnOnce').mockImplementation(() => {});

test('before any file is there a missing text is no news', () => {
  expect(translateServed('labels.close', 'Close')).toBe('Close');
  expect(warnOnce).not.toHaveBeenCalled();
});

describe('with a file installed', () => {
  beforeAll(() =>
    i18n.install('fr-ca', {
      errors: { somethingWentWrong: 'Une erreur est survenue' },
      labels: { found: '{count} jeux pour {term}', plain: 'Fermer', empty: '' },
      languages: { ca: 'English', fr_ca: 'Français' },
      units: { day_one: '1 Jour', day_other: '{value} Jours' },
    }),
  );

  test.each([
    ['labels.found', { count: 3, term: '$&' }, '3 jeux pour $&'],
    ['labels.found', { count: 0 }, '0 jeux pour {term}'],
    ['labels.plain', 'Close', 'Fermer'],
    ['labels.empty', 'Close', ''],
    ['', 'Close', ''],
    [undefined, 'Close', ''],
    ['labels.none', undefined, 'labels.none'],
    ['labels.none', '', ''],
    ['labels.none', '{count} left', '{count} left'],
    ['labels.none', { count: 1, defaults: [{ message: '{count} left' }] }, '{count} left'],
    ['labels.constructor', undefined, 'labels.constructor'],
    ['labels', undefined, 'labels'],
  ])('%p with %p reads %p', (key, second, text) => {
    expect(translateServed(key, second)).toBe(text);
  });

  test('a text that the operator has not published yet is a served one', () => {
    expect(translateServed('errors.claimOutcomeUnknown')).toBe('Une erreur est survenue');
    const standIns = Object.values(OWN_TEXTS);
    expect(standIns.filter((key) => key in OWN_TEXTS)).toEqual([]);
  });

  test('a missing text is logged', () => {
    translateServed('labels.gone', 'Gone');
    expect(warnOnce).toHaveBeenCalledWith('Failed to translate labels.gone key, falling back to Gone');
  });

  test('optional texts and whole namespaces can be looked up', () => {
    expect(getTranslationsByKey('footer.certificates')).toBeUndefined();
    expect(getTranslationsByKey('languages')).toEqual({ ca: 'English', fr_ca: 'Français' });
  });

  test('only the number 1 is singular', () => {
    expect(getPluralOrSingularUnitLabel({ value: 1, unit: 'day' })).toBe('1 jour');
    expect(getPluralOrSingularUnitLabel({ value: '1', unit: 'day' })).toBe('1 jours');
    expect(getPluralOrSingularUnitLabel({ value: 0, unit: 'day' })).toBe('0 jours');
    expect(getPluralOrSingularUnitLabelNoValue({ value: 1, unit: 'day' }).trim()).toBe('jour');
    expect(getPluralOrSingularUnitLabelNoValue({ value: 7, unit: 'day' }).trim()).toBe('jours');
  });

  test('Canada chooses between two languages, other countries have no choice', () => {
    expect(generateLanguagesList('CA')).toEqual([
      { value: 'ca', label: 'English' },
      { value: 'fr-ca', label: 'Français' },
    ]);
    expect(generateLanguagesList('fi')).toBeUndefined();
    expect(generateLanguagesList()).toEqual([]);
  });
});
