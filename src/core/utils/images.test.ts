import { getImgIxUrl, getImgType } from './images';

const query = (url: string) => Object.fromEntries(new URL(url).searchParams);

test('pictures are cropped to the screen unless a size is given', () => {
  const url = 'https://img.example/a.png?w=9&v=2';
  expect(query(getImgIxUrl(url))).toEqual({
    v: '2',
    fit: 'crop',
    auto: 'format',
    w: expect.not.stringMatching('^9$'),
  });
  expect(query(getImgIxUrl(url, { h: 200, fit: 'clip' }))).toEqual({
    v: '2',
    w: '9',
    fit: 'clip',
    auto: 'format',
    h: '200',
  });
  expect(getImgIxUrl('https://img.example/a.svg?v=1')).toBe('https://img.example/a.svg?v=1');
});

test('the kind of a picture follows from its path', () => {
  expect(getImgType('/a.lottie?x=.svg')).toEqual({ isVector: false, isGif: false, isLottie: true });
  expect(getImgType(undefined)).toEqual({ isVector: false, isGif: false, isLottie: false });
});
