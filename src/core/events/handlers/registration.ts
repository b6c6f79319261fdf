import { USER_TAGS } from '#/constants/bonuses';
import { getLogger } from '#/core/logger/logger';
import { service } from '#/core/services';
import { nextTick } from '#/core/utils/timing';
import { registrationDataSignal } from '../signals';

export interface AfterRegistration {
  formData: { affiliateId?: string } & Record<string, unknown>;
  ecrExternalId: string;
}

export function onAfterRegistration({ formData, ecrExternalId }: AfterRegistration): void {
  getLogger().info('Registration completed successfully', { ecrExternalId });
  service('tracking')?.dispatchTrackingSiteEventRegistration({ btag: formData.affiliateId || '', error: '' });
  service('playerTags')?.addUserTag({ ecrExternalId, tag: USER_TAGS.APP_REGISTRATION });
  service('chat')?.initialize();
  nextTick(() => {
    registrationDataSignal.value = {};
  }, 1000);
  nextTick(() => service('attribution')?.af_complete_registration(ecrExternalId), 7000);
}
