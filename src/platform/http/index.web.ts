import axios, { type AxiosInstance, type CreateAxiosDefaults } from 'axios';

/** The browser sets these itself and refuses them from a script. */
const BROWSER_HEADERS = ['Referer', 'Origin', 'User-Agent'];
/** The sandbox reads it as the cookie that a script may not send. */
const COOKIE_HEADER = 'X-Sandbox-Cookie';

export function createHttpClient(defaults: CreateAxiosDefaults): AxiosInstance {
  const client = axios.create(defaults);
  // The interceptor that is added first runs last.
  client.interceptors.request.use((request) => {
    const cookie = request.headers.get('Cookie');
    if (cookie) request.headers.set(COOKIE_HEADER, cookie);
    for (const name of [...BROWSER_HEADERS, 'Cookie']) request.headers.delete(name);
    return request;
  });
  return client;
}
