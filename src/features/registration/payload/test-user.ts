import { BuildEnv } from '#/core/config/build-env';

/** Accounts that the operator's own people open: all of a test build, and those named for it. */
export const checkIsTestUser = (email: string): boolean =>
  BuildEnv.predefinedEnv !== 'production' ||
  (BuildEnv.testUserPrefix !== '' && email.startsWith(BuildEnv.testUserPrefix));
