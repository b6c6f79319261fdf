import { service } from '#/core/services';

/** The id of the account that the e-mail address has; null when it has none, nothing when nobody answers. */
export async function findAccount(email: string): Promise<string | null | undefined> {
  try {
    const answer = await service('fieldChecks')?.checkIsUniqueEmail({ emailID: email });
    return answer && (answer.externalId || null);
  } catch {
    return undefined;
  }
}
