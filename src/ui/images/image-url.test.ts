import { getImgIx } from './image-url';

const mockConfig = { imageHost: undefined as string | undefined };

jest.mock('#/core/store/store', () => ({ getState: () => ({}) }));
jest.mock('#/core/remote-config/selectors', () => ({
  selectMiddlewareImageHost: () => mockConfig.imageHost,
  selectMiddlewareConfig: () => ({ assetsOrigin: 'https://assets.example' }),
  selectAppConfig: () => ({
    imgIxConfig: [{ imagesOrigin: 'https://pics.example/a b', imgIxHost: 'https://pics.cdn.example' }],
  }),
}));

test('an address made before the image host is known is made again', () => {
  expect(getImgIx('/early.png', { w: 10 })).toBe('/early.png?fit=ar&auto=format&w=10');
  mockConfig.imageHost = 'https://cdn.example';
  expect(getImgIx('/early.png', { w: 10 })).toBe('https://cdn.example/early.png?fit=ar&auto=format&w=10');
});

test.each([
  ['/tile.png', 'https://cdn.example/tile.png?fit=crop&auto=format&w=300&h=150'],
  ['https://assets.example/images/t.png', 'https://cdn.example/t.png?fit=crop&auto=format&w=300&h=150'],
  [
    'https://pics.example/a%20b/1%3F.png',
    'https://pics.cdn.example/1%3F.png?fit=crop&auto=format&w=300&h=150',
  ],
  [
    'https://pics.example/a%20b/50%25.png?v=2',
    'https://pics.cdn.example/50%25.png?v=2&fit=crop&auto=format&w=300&h=150',
  ],
  ['https://elsewhere.example/%E0%A4.png', 'https://elsewhere.example/%E0%A4.png'],
  ['/icon.svg', 'https://cdn.example/icon.svg'],
  ['/win.gif', '/win.gif'],
])('%s is served from %s', (path, url) => {
  mockConfig.imageHost = 'https://cdn.example';
  expect(getImgIx(path, { w: 300, h: 150 })).toBe(url);
});
