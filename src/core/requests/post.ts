import { APPLY_USER_ID_HEADER } from '#/constants/app';
import { PS_RESPONSE_STATUS } from '#/constants/bonuses';
import { BuildEnv } from '#/core/config/build-env';
import type { ApiMeta, BaseQueryArgs } from '#/core/requests/caches';
import { served } from '#/core/served/read-served';
import type { Shape } from '#/core/served/shapes';

export const partnerCredentials = BuildEnv.psBoApiConfig;

export const ecrExternalIdInjectionHeaders = { [APPLY_USER_ID_HEADER]: true };

/** Marks a call in which the proxy names the player; it is never sent while nobody is logged in. */
export const FOR_PLAYER = { headers: ecrExternalIdInjectionHeaders };

/** Also the key under which limit notices write whole cache entries, so nothing else goes in. */
export interface OfPlayer {
  ecrExternalId: string;
}

interface CallOptions<Argument> extends Omit<BaseQueryArgs, 'url' | 'method' | 'body'> {
  /** The body's members beside the partner credentials; the argument itself by default. */
  body?: (argument: Argument) => object;
}

/** One row of an endpoint table: every back-office call is a POST, reads included. */
export function post<Argument>(url: string, { body, ...options }: CallOptions<Argument>) {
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

/**
 * Hands on one list of the answer; without it there is nothing to list, except in a refusal that has no code. One that
 * cannot be read at all fails the call.
 */
export const pick =
  <Value>(member: string, shape: Shape<Value>) =>
  (answer: unknown, meta?: ApiMeta): Value | undefined => {
    const { status, [member]: given } = (answer ?? {}) as Record<string, unknown>;
    return given == null && status === PS_RESPONSE_STATUS.FAILURE ? undefined : served(shape)(given, meta);
  };
