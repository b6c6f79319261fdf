import { formatBytes, type KycDocumentFile, sortPickedFiles } from './kyc-files';

jest.mock('#/core/translation/i18n', () => ({ translate: (key: string) => key }));

const file = (name: string, size = 1, type = 'image/jpeg'): KycDocumentFile => ({
  uri: `${name}-${Math.random()}`,
  name,
  size,
  type,
});
const [a, b] = [file('a'), file('b')];
const PDF = 'application/pdf';

const ACCEPTED = 'accepted';
const DUPLICATE = 'errors.fileDuplicate';
const LARGE = 'errors.fileTooLarge';
const MANY = 'errors.tooManyFiles';

test.each([
  ['more than fit', [a, b], [file('c'), file('d'), file('e')], [ACCEPTED, MANY, MANY]],
  ['a refused file takes no place', [a, b], [file('a'), file('c'), file('d')], [DUPLICATE, ACCEPTED, MANY]],
  ['two of one name, picked together', [], [file('c'), file('c')], [ACCEPTED, ACCEPTED]],
  ['PDFs at the limit', [], [file('c', 1_048_576, PDF), file('d', 1_048_577, PDF)], [ACCEPTED, LARGE]],
  ['by another name', [], [file('c', 1_048_577, 'com.adobe.pdf')], [LARGE]],
  ['pictures at the limit', [], [file('c', 10_485_760), file('d', 10_485_761)], [ACCEPTED, LARGE]],
  ['of unknown size', [], [{ uri: 'c' }], [ACCEPTED]],
])('%s', (_, selected, picked, expected) => {
  const { accepted, refused } = sortPickedFiles(picked, selected);
  const findFate = ({ uri }: KycDocumentFile) =>
    accepted.some((one) => one.uri === uri)
      ? ACCEPTED
      : refused.find((one) => one.uri === uri)?.rejectionMessage;
  expect(picked.map(findFate)).toEqual(expected);
});

test.each([
  [0, '0 B'],
  [999, '999 B'],
  [1000, '1 kB'],
  [1_536_000, '1.54 MB'],
  [10_485_760, '10.5 MB'],
])('%d bytes read %s', (bytes, text) => expect(formatBytes(bytes)).toBe(text));
