import { PASSWORD_VALIDATION_PATTERNS as PATTERNS } from '#/constants/auth';

const rules = [
  [PATTERNS.requireLowerCase, 'errors.passwordContainLowerCase'],
  [PATTERNS.requireNumber, 'errors.passwordRequireNumber'],
  [PATTERNS.requireSymbol, 'errors.passwordRequireSymbol'],
  [PATTERNS.requireUpperCase, 'errors.passwordContainUpperCase'],
] as const;

/** A password may lack one of the four kinds of character; of several the last one is told. */
export function checkPasswordKinds(password: string | null | undefined): string | undefined {
  if (!password) return 'errors.passwordInvalid';
  const missing = rules.filter(([pattern]) => !pattern.test(password));
  return missing.length > 1 ? missing.at(-1)?.[1] : undefined;
}
