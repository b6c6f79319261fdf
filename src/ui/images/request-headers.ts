import { httpConfigService } from '#/api/config/http-config-service';

/** The image CDN serves the app's own pages and clients only. */
export const getImageHeaders = () => ({
  Referer: httpConfigService.baseHeaders.Referer,
  'User-Agent': httpConfigService.baseHeaders['User-Agent'],
});
