import { useLocale } from '#/api/platform-layer/argument';
import { useGetRegistrationConfigQuery } from '#/api/platform-layer/registration';
import { OSTRIX_REGISTRATION_TYPES, type OstrixRegistrationType } from '#/constants/auth';
import { LEGISLATIONS } from '#/constants/legislations';

export const getRegistrationType = (legislation: string): OstrixRegistrationType =>
  legislation === LEGISLATIONS.ONTARIO
    ? OSTRIX_REGISTRATION_TYPES.ONTARIO
    : OSTRIX_REGISTRATION_TYPES.DEFAULT;

/** The form that the operator has configured for the player's market; all of its readers share one answer. */
export function useRegistrationConfig({ skip = false } = {}) {
  const locale = useLocale();
  return useGetRegistrationConfigQuery({ ...locale, type: getRegistrationType(locale.license) }, { skip });
}
