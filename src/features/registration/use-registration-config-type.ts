import {
  type AppRegistrationFormType,
  AUTH_FLOW_TYPES,
  OSTRIX_REGISTRATION_FORM_TYPES,
} from '#/constants/auth';
import { LEGISLATIONS } from '#/constants/legislations';
import { lookup } from '#/constants/table';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { selectLegislation } from '#/core/localisation/selectors';
import { useIsBriteAuthFlow } from '#/core/remote-config/brite-auth-flow';
import { selectStaticRegistrationFlow } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { useRegistrationConfig } from './use-registration-config';

/** How players of this market join; nothing while that is being found out. */
export function useRegistrationConfigType(): AppRegistrationFormType | undefined {
  const flags = useFeatureFlags();
  const isOntario = useAppSelector(selectLegislation) === LEGISLATIONS.ONTARIO;
  const isCustom = useAppSelector(selectStaticRegistrationFlow) === AUTH_FLOW_TYPES.CUSTOM;
  const isBank = useIsBriteAuthFlow().isBriteRegistration;
  const isAppConfigured = isCustom || flags?.app_config_registration === true;
  const { data, isLoading } = useRegistrationConfig({ skip: isAppConfigured || isBank });

  const fallback = isOntario ? 'REGILY' : 'LEGACY';
  if (isBank) return 'BRITE';
  if (!flags) return undefined;
  if (isAppConfigured) return fallback;
  if (isLoading) return undefined;
  return lookup(OSTRIX_REGISTRATION_FORM_TYPES, data?.customFormType) ?? fallback;
}
