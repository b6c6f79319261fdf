import {
  APP_ID_HEADER,
  APPS_FLYER_ID_HEADER,
  FIREBASE_APP_ID_HEADER,
  FIREBASE_INSTANCE_ID_HEADER,
} from '#/constants/app';
import { service } from '#/core/services';

const present = (headers: Record<string, string | null | undefined>) =>
  Object.fromEntries(
    Object.entries(headers).filter((header): header is [string, string] => Boolean(header[1])),
  );

/** With these the operator ties a new or returning player to the campaign that brought them. */
export const attributionHeaders = () =>
  present({
    [APPS_FLYER_ID_HEADER]: service('appsFlyerIds')?.getAppsFlyerId(),
    [APP_ID_HEADER]: service('appsFlyerIds')?.getAppId(),
  });

export const installHeaders = () => ({
  ...attributionHeaders(),
  ...present({
    [FIREBASE_APP_ID_HEADER]: service('firebaseIds')?.getFirebaseAppId(),
    [FIREBASE_INSTANCE_ID_HEADER]: service('firebaseIds')?.getAppInstanceId(),
  }),
});
