import { AxiosError, type AxiosInstance } from 'axios';

/**
 * A network's login page or a proxy's apology comes with a success, too. For a back end that speaks in records it is no
 * answer at all: what may be sent twice is tried again.
 */
export function refuseWebPages(client: AxiosInstance): void {
  client.interceptors.response.use((answer) => {
    const { data, config, request } = answer;
    if (typeof data !== 'string' || !data.trim()) return answer;
    throw new AxiosError('The answer is no record', AxiosError.ERR_BAD_RESPONSE, config, request);
  });
}
