import type { RegistrationConfig } from '#/api/platform-layer/registration';
import { getLogger } from '#/core/logger/logger';
import type { RegistrationData } from '../form/registration-form';
import { getOstrixRegistrationFields } from './payload';

/** Tells those who configure the form where it and the app differ; names only, for the values are the player's. */
export function logPayload(config: RegistrationConfig | null | undefined, payload: RegistrationData): void {
  const { customFormType, steps = [] } = config ?? {};
  const sent = Object.keys(payload);
  const expected = getOstrixRegistrationFields(steps, payload.countryCode);
  const missingFields = expected.filter((name) => !sent.includes(name));
  const excessFields = sent.filter((name) => !expected.includes(name));
  const metadata = { type: customFormType, fields: sent };
  if (missingFields.length || excessFields.length) {
    getLogger().warn(
      'Registration initiated with inconsistencies - check and compare payload against Ostrix Registration config',
      { ...metadata, inconsistencies: { missingFields, excessFields } },
    );
  } else {
    getLogger().info('Registration initiated without any inconsistencies', {
      ...metadata,
      inconsistencies: null,
    });
  }
}
