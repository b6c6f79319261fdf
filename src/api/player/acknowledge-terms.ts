import { rememberLogin } from '#/api/pipeline/login';
import { type Terms, termsApi } from '#/api/platform-layer/terms';
import { selectFeatureFlags } from '#/core/app-slice/selectors';
import { getState, getStore } from '#/core/store/store';
import { updatePlayerDetailsAcknowledgement } from './details-acknowledgement';

/** Records that the player has agreed to this version of the terms. Fails when the platform layer does not take it. */
export async function acknowledgeTerms(tnc: Terms['id']): Promise<void> {
  const isSameLogin = rememberLogin();
  await getStore()
    .dispatch(termsApi.endpoints.acknowledgeTnc.initiate({ tnc }, { track: false }))
    .unwrap();
  const isTimeKept = selectFeatureFlags(getState())?.save_tnc_ack_timestamp;
  if (isTimeKept && isSameLogin()) await updatePlayerDetailsAcknowledgement();
}
