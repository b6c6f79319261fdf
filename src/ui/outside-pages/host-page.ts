import { BuildEnv } from '#/core/config/build-env';

export type HostPage = ReturnType<typeof getHostPage>;

/** A page of the operator's own website, which wants to know where it is opened from. */
export const getHostPage = (path: string, base: string = BuildEnv.appConfig.host) => ({
  uri: `${base}${path}`,
  origin: new URL(base).origin,
  headers: { Referer: base, Origin: base },
});
