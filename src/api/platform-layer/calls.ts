import type { Method } from 'axios';
import { OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY } from '#/constants/app';
import {
  OSTRIXLAYER_DISPLAY_TAG_KEY as DISPLAY,
  OSTRIXLAYER_DISPLAY_TAG_VALUES as SHOWN,
} from '#/constants/content';
import type { BaseQueryArgs } from '#/core/requests/caches';

/** The body of every answer. A refusal, too, may come with an HTTP success: then `status` tells. */
export interface OstrixResponse<Data = unknown> {
  status: 'Success' | 'Error';
  data: Data;
  timestamp?: string | number;
}

export interface Page<Item> {
  payload?: Item[];
  currentPage?: number;
  totalPages?: number;
}

interface CallOptions<Argument> extends Omit<BaseQueryArgs, 'url' | 'method' | 'params' | 'body'> {
  params?: (argument: Argument) => Record<string, unknown>;
  body?: (argument: Argument) => unknown;
}

/** One row of an endpoint table. */
const call =
  (method: Method) =>
  <Argument = void>(
    url: string | ((argument: Argument) => string),
    { params, body, ...options }: CallOptions<Argument>,
  ) =>
  (argument: Argument): BaseQueryArgs => ({
    url: typeof url === 'string' ? url : url(argument),
    method,
    params: params?.(argument),
    body: body?.(argument),
    ...options,
  });

export const get = call('GET');
export const post = call('POST');
export const del = call('DELETE');

/** Answers are versioned one by one; version 1 needs no mention. */
export const version = (number: number) => ({ Accept: `application/json;v=${number}` });

export const bearer = (token: string) => ({ [OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY]: `Bearer ${token}` });

/** Asks only for what is shown in the app. */
export const SHOWN_IN_APP = `${DISPLAY}:${SHOWN.BOTH},${DISPLAY}:${SHOWN.APP_ONLY}`;

export const dataOf = <Data>({ data }: OstrixResponse<Data>): Data => data;

/** The entries of a page, which an empty one may leave out. */
export const payloadOf = ({ data }: OstrixResponse<Page<unknown> | null>) => data?.payload;
