/** Where the back ends sit under the API base of the front-end domain. */
export const PLATFORM_PROXY_ENDPOINTS = {
  OSTRIX_LAYER: '/dovezodud-middleware',
  PRAGMATIC_BO_PLATFORM: '/ps-middleware2',
  PRAGMATIC_CMS_PLATFORM: '/ps-middleware',
} as const;
