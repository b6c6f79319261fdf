import { cashierApi } from '#/api/back-office/cashier';
import { type ProfileChanges, profileApi } from '#/api/back-office/profile';
import { verificationApi } from '#/api/back-office/verification';
import { rememberLogin } from '#/api/pipeline/login';
import { PS_RESPONSE_STATUS, USER_TAGS } from '#/constants/bonuses';
import { lookup } from '#/constants/table';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { getStore } from '#/core/store/store';
import { sleep } from '#/core/utils/timing';

const TRIES = 5;
const PAUSE = 2000;

/** What stands in the profile until the player's own details are known, by the back office's name of the field. */
const PROFILE_DEFAULT_VALUES: Readonly<Record<string, ProfileChanges>> = {
  firstName: { firstName: 'firstName' },
  lastName: { lastName: 'lastName' },
  address1: { address1: 'address1' },
  countryCode: { countryCode: 'FI' },
  city: { city: 'city' },
  dob: { dob: '1991-01-01' },
  sex: { gender: 'M' },
  gender: { gender: 'M' },
  zipCode: { zipCode: '00000' },
};

/**
 * A bank does not tell all that the back office wants to know of a player. The gaps are filled, and the player is
 * tagged, so that nobody takes the fillings for real; the player is not kept waiting for it.
 */
export async function fillMissingInfo(ecrExternalId: string | undefined): Promise<void> {
  if (!ecrExternalId) {
    getLogger().error(new AppError('[Brite] ecrExternalId missing', 'useBriteMissingInfo'));
    return;
  }
  const isSameLogin = rememberLogin();
  let isTagDue = false;
  for (let tries = 0; tries < TRIES && isSameLogin(); tries += 1) {
    try {
      const changes = await findPlaceholders(ecrExternalId);
      if (!isSameLogin()) return;
      if (changes) {
        // From here on the profile may hold fillings, also when the answer gets lost.
        isTagDue = true;
        await getStore()
          .dispatch(profileApi.endpoints.fillUserProfile.initiate(changes, { track: false }))
          .unwrap();
      }
      if (isTagDue && isSameLogin()) await tagPlayer(ecrExternalId);
      return;
    } catch (failure) {
      const error = new AppError('[Brite] Handle user missing info error', 'useBriteMissingInfo', failure);
      getLogger().error(error, { ecrExternalId });
      await sleep(PAUSE);
    }
  }
}

async function findPlaceholders(ecrExternalId: string): Promise<ProfileChanges | undefined> {
  const { missingFields } = await getStore()
    .dispatch(
      cashierApi.endpoints.checkUserProfile.initiate(
        { ecrExternalId },
        { subscribe: false, forceRefetch: true },
      ),
    )
    .unwrap();
  const known = (missingFields ?? []).flatMap((field) => lookup(PROFILE_DEFAULT_VALUES, field) ?? []);
  return known.length ? Object.assign({}, ...known) : undefined;
}

async function tagPlayer(ecrExternalId: string): Promise<void> {
  // The whole is tried again anyway.
  const tag = { ecrExternalId, tag: USER_TAGS.BR_MISSING_PROFILE, retry: 0 };
  const answer = await getStore()
    .dispatch(verificationApi.endpoints.addUserTag.initiate(tag, { track: false }))
    .unwrap();
  if (answer.status !== PS_RESPONSE_STATUS.SUCCESS) throw answer;
}
