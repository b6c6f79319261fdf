import { APPLY_USER_ID_HEADER } from '#/constants/app';
import { BuildEnv } from '#/core/config/build-env';
import type { BaseQueryArgs } from '#/core/requests/caches';

export const partnerCredentials = BuildEnv.psBoApiConfig;

export const ecrExternalIdInjectionHeaders = { [APPLY_USER_ID_HEADER]: true };

/** Marks a call in which the proxy names the player; it is never sent while nobody is logged in. */
export const FOR_PLAYER = { headers: ecrExternalIdInjectionHeaders };

interface CallOptions<Argument> extends Omit<BaseQueryArgs, 'url' | 'method' | 'body'> {
  /** The body's members beside the partner credentials; the argument itself by default. */
  body?: (argument: Argument) => object;
}

/** One row of an endpoint table: every back-office call is a POST, reads included. */
export function post<Argument>(url: string, { body, ...options }: CallOptions<Argument> = {}) {
  return (argument: Argument): BaseQueryArgs => ({
    url,
    method: 'POST',
    body: { ...partnerCredentials, ...(body ? body(argument) : (argument as object | undefined)) },
    ...options,
  });
}

export const withProduct = (argument: unknown) => ({
  productID: 'CASINO',
  ...(argument as object | undefined),
});

/** Hands on one member of the answer. */
export const pick =
  <Member extends string>(member: Member) =>
  <Value>(answer: Partial<Record<Member, Value>> | null) =>
    answer?.[member];

export const inSeconds = (time: Date | number) => Math.floor(Number(time) / 1000);
