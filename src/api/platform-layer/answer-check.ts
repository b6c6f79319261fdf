import type { AxiosResponse } from 'axios';
import type { ResponseInterceptor } from '#/core/requests/caches';
import type { OstrixResponse } from './calls';

/** A refusal may hide in a success; the caller meets it as the bad request that it is elsewhere. */
export const checkAnswer: ResponseInterceptor = (answer: AxiosResponse<OstrixResponse | undefined>) => {
  if (answer.data?.status !== 'Error') return answer;
  throw { message: 'Refused', response: { ...answer, status: 400, statusText: 'Refused in a success' } };
};

/** For calls whose callers look at `status` themselves: a hidden refusal reaches them as it came. */
export const STATUS_READ_BY_CALLER = { responseInterceptor: false } as const;
