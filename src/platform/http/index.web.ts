import axios, { AxiosHeaders, type AxiosInstance, type CreateAxiosDefaults } from 'axios';

/** The browser sets the first three itself and refuses them all from a script. */
const REFUSED_HEADERS = ['Referer', 'Origin', 'User-Agent', 'Cookie'];
/** The sandbox reads it as the cookie that a script may not send. */
const COOKIE_HEADER = 'X-Sandbox-Cookie';

function makeSendable(headers: AxiosHeaders): AxiosHeaders {
  const cookie = headers.get('Cookie');
  if (cookie) headers.set(COOKIE_HEADER, cookie);
  headers.delete(REFUSED_HEADERS);
  return headers;
}

export function createHttpClient(defaults: CreateAxiosDefaults): AxiosInstance {
  const client = axios.create(defaults);
  // The interceptor that is added first runs last.
  client.interceptors.request.use((request) => {
    makeSendable(request.headers);
    return request;
  });
  return client;
}

export const sendableHeaders = (headers: Record<string, string>): Record<string, string> =>
  makeSendable(new AxiosHeaders(headers)).toJSON(true) as Record<string, string>;
