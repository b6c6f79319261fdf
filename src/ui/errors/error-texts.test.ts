import { type ErrorTexts, getErrorTexts, type ShownError } from './error-texts';

test.each<[ErrorTexts, ShownError | undefined, ErrorTexts]>([
  [{}, undefined, { title: 'Something went wrong' }],
  [{ title: 'No games' }, undefined, { title: 'No games' }],
  [
    { title: 'Mine', icon: '<svg/>' },
    { errorDescription: { errTitle: '', errMessage: 'Blocked' }, message: 'x' },
    { title: '', description: 'Blocked' },
  ],
  [{ title: 'Mine' }, { message: 'Timed out', data: 'x' }, { title: 'Mine', description: 'Timed out' }],
  [{ title: 'Mine' }, { data: { code: 4 } }, { title: 'Mine', description: '{"code":4}' }],
  [{}, {}, {}],
])('texts %j of error %j', (texts, error, shown) => {
  expect(getErrorTexts(texts, error)).toEqual(shown);
});
