import {
  selectAppConfig,
  selectMiddlewareConfig,
  selectMiddlewareImageHost,
} from '#/core/remote-config/selectors';
import { getState } from '#/core/store/store';
import { getImgIxUrl, type ImgIxParams } from '#/core/utils/images';

const urls = new Map<string, string>();

/** Where the image CDN serves a picture: one of the operator's by its path, or any by its whole address. */
export function getImgIx(path: string | undefined, params: ImgIxParams = {}): string | undefined {
  if (!path || path.endsWith('.gif')) return path || undefined;
  const key = path + JSON.stringify(params);
  const known = urls.get(key);
  if (known) return known;

  const host = selectMiddlewareImageHost(getState());
  const sized = { fit: params.w && params.h ? 'crop' : 'ar', auto: 'format', ...params };
  const url =
    getMiddlewareImgIx(path, sized) ??
    (path.startsWith('http') ? path : getImgIxUrl(`${host ?? ''}${path}`, sized));
  // Before the configuration is there, the address is not final.
  if (host) urls.set(key, url);
  return url;
}

/** The CDN address of a picture that lies under one of the configured image origins. */
export function getMiddlewareImgIx(url: string, params: ImgIxParams): string | null {
  if (!url) return null;
  const state = getState();
  const { assetsOrigin } = selectMiddlewareConfig(state) ?? {};
  const origins = [
    ...(selectAppConfig(state)?.imgIxConfig ?? []),
    ...(assetsOrigin
      ? [{ imagesOrigin: `${assetsOrigin}/images`, imgIxHost: selectMiddlewareImageHost(state) ?? '' }]
      : []),
  ];

  const [path = '', query] = url.split(/\?(.*)/s);
  const decoded = decode(path);
  const origin = origins.find(({ imagesOrigin }) => decoded.startsWith(imagesOrigin));
  if (!origin) return null;
  const rest = decoded.slice(origin.imagesOrigin.length).replace(/[%?#]/g, encodeURIComponent);
  return getImgIxUrl(`${origin.imgIxHost}${rest}${query ? `?${query}` : ''}`, params);
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
