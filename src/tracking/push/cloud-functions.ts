import { BuildEnv } from '#/core/config/build-env';
import { getLogger } from '#/core/logger/logger';
import { selectUserProfile } from '#/core/player/selectors';
import { getState } from '#/core/store/store';
import { firebase } from '#/platform/firebase';
import { firebaseController } from '../firebase/controller';

/** The push-token back end. */
export const CloudFunctions = {
  addOrUpdateFcmToken: 'fcmTokens-addOrUpdate',
  removeStaleFcmTokens: 'fcmTokens-removeStaleTokens',
  removeFcmToken: 'fcmTokens-delete',
  sendPushReportToFastTrack: 'fcmTokens-sendPushReport',
} as const;

const env = BuildEnv.predefinedEnv;

/** Lets the operator reach the player who is logged in on this device. */
export async function syncFcmTokenWithFirestore(token: string): Promise<void> {
  const userId = selectUserProfile(getState())?.ecrExternalID;
  if (!token || !userId || !firebaseController.enabled) return;
  try {
    const response = await firebase.callFunction(CloudFunctions.addOrUpdateFcmToken, {
      userId,
      token,
      platform: 'android',
      env,
    });
    if (!response) getLogger().warn('[Firebase] Could not save FCM token to Firestore', { response });
  } catch (error) {
    getLogger().warn('[Firebase] Error storing FCM token to Firestore', { error });
  }
}

/** FastTrack sends campaigns and wants to know what became of them. */
export async function sendPushReportToFastTrack(
  action: 'read' | 'clicked',
  metadata: Record<string, unknown>,
): Promise<void> {
  if (!firebaseController.enabled) return;
  try {
    await firebase.callFunction(CloudFunctions.sendPushReportToFastTrack, { env, action, metadata });
    getLogger().debug('[Firebase] Push report successfully sent to FastTrack', {
      payload: { action, metadata },
    });
  } catch (error) {
    getLogger().warn('[Firebase] Error during sending the push report to FastTrack', { error });
  }
}
