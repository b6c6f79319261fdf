import { applyMask, createFieldMask, generateRegexFromFormat, inputFormatter } from './mask';
import { layOutNumber } from './phone-number';
import { applyEdit, findEdit, toShown } from './template';

/** A field as the player sees it: "|" is the caret. Keys edit the text as a keyboard does. */
function type(layout: string, keys: string[], start = '|', mask = layout.replace(/A|9/g, '*')) {
  const template = { layout, mask: createFieldMask(mask) };
  let caret = start.indexOf('|');
  let value = '';
  const text = start.replace('|', '');
  if (text) value = applyEdit(template, '', { start: 0, end: 0, inserted: text }).value;
  for (const key of keys) {
    const before = toShown(value, layout);
    if (key.startsWith('@')) {
      caret = Number(key.slice(1));
      continue;
    }
    const isDeletion = key === '<';
    if (isDeletion && caret === 0) continue;
    const head = isDeletion ? before.slice(0, caret - 1) : before.slice(0, caret) + key;
    const edit = findEdit(before, head + before.slice(caret), head.length);
    if (!edit) throw new Error('Not a single edit');
    ({ value, caret } = applyEdit(template, value, edit));
  }
  const shown = toShown(value, layout);
  return `${shown.slice(0, caret)}|${shown.slice(caret)}`;
}

test.each([
  ['YYYY-MM-DD', ['1', '9', '9', '0'], '1990-|MM-DD'],
  ['YYYY-MM-DD', ['1', 'a', '9'], '19|YY-MM-DD'],
  ['YYYY-MM-DD', ['1', '9', '9', '0', '<'], '199|Y-MM-DD'],
  ['YYYY-MM-DD', ['1', '<'], '|'],
  ['YYYY-MM-DD', ['1990-05-17', '@2', '8'], '198|0-05-17'],
  ['YYYY-MM-DD', ['1990-05-17', '@2', '<'], '1|Y90-05-17'],
  ['YYYY-MM-DD', ['1990-05-17', '5'], '1990-05-17|'],
  ['YYYY-MM-DD', ['1', '1', '1', '@1', '2'], '12|1Y-MM-DD'],
  ['YYYY-MM-DD', ['19', '@10', '9'], '199|Y-MM-DD'],
  ['A9A 9A9', ['K', '1', 'A'], 'K1A |___'],
  ['A9A 9A9', ['K1A', '<', '0'], 'K10 |___'],
  ['DD/MM/YYYY', ['17051990'], '17/05/1990|'],
  ['DD/MM/YYYY', ['1', '7', '/', '0'], '17/0|M/YYYY'],
])('%s, keys %j: %s', (layout, keys, expected) => {
  expect(type(layout, keys)).toBe(expected);
});

test('a text that changed in two places is no edit at the caret', () => {
  expect(findEdit('1YYY-MM-DD', '19YYYY-MM-DD', 2)).toBeUndefined();
});

test.each([
  ['999-999', '^[A-Za-z0-9]{3}\\-[A-Za-z0-9]{3}$'],
  ['A9A 9A9', '^[A-Za-z0-9]{3}\\s[A-Za-z0-9]{3}$'],
  ['DD/MM/YYYY', '^[A-Za-z0-9]{2}\\/[A-Za-z0-9]{2}\\/[A-Za-z0-9]{4}$'],
  ['9_9', '^[A-Za-z0-9]{1}\\_[A-Za-z0-9]{1}$'],
])('the expression for %s', (format, expression) => {
  expect(generateRegexFromFormat(format)).toBe(expression);
  expect(() => new RegExp(expression)).not.toThrow();
});

test.each([
  ['4165551234', '(416) 555-1234'],
  ['416555123499', '(416) 555-1234'],
  ['4', '(4'],
  ['4165', '(416) 5'],
  ['', ''],
])('a phone number %s is laid out as %s', (input, expected) => {
  expect(inputFormatter({ input, format: '(XXX) XXX-XXXX' })).toBe(expected);
});

test.each([
  ['12', '12'],
  ['123', '12-3'],
  ['12-', '12'],
  ['12x34', '12-34'],
  ['12-345', '12-34'],
])('a masked text %s becomes %s', (text, expected) => {
  expect(applyMask(text, createFieldMask('99-99'))).toBe(expected);
});

test.each([
  ['+1 416 555 1234', '(416) 555-1234'],
  ['4165551234', '(416) 555-1234'],
  ['+', '+'],
  ['+1', ''],
  ['+49 30 1234', '(493) 012-34'],
])('the Canadian number %s is shown as %s', (typed, expected) => {
  expect(layOutNumber(typed, '1', '(XXX) XXX-XXXX')).toBe(expected);
});
