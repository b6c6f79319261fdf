import { Dimensions, PixelRatio } from 'react-native';

/** Parameters of the image CDN; `w` and `h` are in device pixels. */
export type ImgIxParams = Record<string, string | number | undefined>;

/**
 * Vector and animated pictures are served as they are; others are cropped to the screen's width unless a size
 * is given. Parameters that the address carries already give way to the new ones.
 */
export function getImgIxUrl(url: string, params: ImgIxParams | null = {}): string {
  if (/\.(svg|gif)/.test(url) || !params) return url;
  const fields: ImgIxParams = { fit: 'crop', auto: 'format', ...params };
  if (fields.h === undefined) {
    fields.w ??= PixelRatio.getPixelSizeForLayoutSize(Dimensions.get('window').width);
  }

  const [path, query = ''] = url.split('?');
  const carried = query.split('&').filter((pair) => pair && fields[pair.replace(/=.*/, '')] === undefined);
  const added = Object.entries(fields)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
  return `${path}?${[...carried, ...added].join('&')}`;
}

export function getImgType(url: unknown): { isVector: boolean; isGif: boolean; isLottie: boolean } {
  const path = typeof url === 'string' ? (url.split('?')[0] ?? '') : '';
  return {
    isVector: path.endsWith('.svg'),
    isGif: path.endsWith('.gif'),
    isLottie: /\.(json|lottie)$/.test(path),
  };
}
