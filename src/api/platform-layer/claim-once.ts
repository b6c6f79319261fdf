import type { ApiErrorResult, BaseQueryArgs } from '#/core/requests/caches';
import type { OstrixResponse } from './calls';
import { isOutcomeUnknown } from './withdrawals';

type Result = { data: OstrixResponse; error?: undefined } | { error: ApiErrorResult; data?: undefined };
type Send = (args: BaseQueryArgs) => unknown;

interface Claim<Request> {
  send: (request: Request) => BaseQueryArgs;
  /** Of the list of offers, which tells what has become of a claim. */
  ask: (request: Request) => BaseQueryArgs;
  isDone: (offers: Record<string, unknown>[], request: Request) => boolean;
}

/** Sends a claim once. When its answer gets lost, the list of offers tells whether it has arrived. */
export const claimOnce =
  <Request>({ send, ask, isDone }: Claim<Request>) =>
  async (claim: Request, _api: unknown, _options: unknown, request: Send): Promise<Result> => {
    const result = (await request(send(claim))) as Result;
    if (!result.error || !isOutcomeUnknown(result.error)) return result;
    const offers = ((await request(ask(claim))) as Result).data?.data;
    const isKnown = Array.isArray(offers) && isDone(offers, claim);
    return isKnown ? { data: { status: 'Success', data: {} } } : result;
  };
