import { AUTH_FLOW_TYPES } from '#/constants/auth';
import { selectFeatureFlags } from '#/core/app-slice/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { getState } from '#/core/store/store';
import { selectStaticAuthFlow, selectStaticPsPartnerId } from './selectors';
import type { AuthFlowConfig } from './types';

/** Whether players log in or register through their bank, by "Brite" pay and play. */
export function checkIsBriteAuthFlow(
  authFlow: AuthFlowConfig | undefined,
  isDisabled = Boolean(selectFeatureFlags(getState())?.disable_brite),
) {
  const isBriteLogin = !isDisabled && authFlow?.login === AUTH_FLOW_TYPES.BRITE;
  const isBriteRegistration = !isDisabled && authFlow?.registration === AUTH_FLOW_TYPES.BRITE;
  return { isBriteLogin, isBriteRegistration, isBriteAuthFlow: isBriteLogin || isBriteRegistration };
}

export function useIsBriteAuthFlow() {
  const isDisabled = useAppSelector((state) => Boolean(selectFeatureFlags(state)?.disable_brite));
  return checkIsBriteAuthFlow(useAppSelector(selectStaticAuthFlow), isDisabled);
}

/** False for none, and for the placeholder that an account made by a bank login carries until its owner gives one. */
export function validatePayAndPlayUserEmail(email: string | undefined): boolean {
  if (!email) return false;
  const [name = ''] = email.split(`@${selectStaticPsPartnerId(getState())}.com`, 1);
  return name === email || !/^\d+$/.test(name);
}
