/*
 * The client endpoints run here through the real store, with the base query replaced by one that
 * notes each call and returns whatever `answer` holds. What is checked is therefore the request an
 * endpoint builds and how it reads the answer, without any network.
 */
import { encipherAnswer } from '#/../sandbox/encipher';
import { BuildEnv } from '#/core/config/build-env';
import { getLogger } from '#/core/logger/logger';
import { type BaseQueryArgs, bindBaseQuery, clientApi } from '#/core/requests/caches';
import { coreClientApi } from '#/core/requests/core-endpoints';
import { getStore } from '#/core/store/store';
import { startApi } from '../start';
import { geoAndOcrApi } from './endpoints';

const { dispatch } = getStore();
startApi();
const sent: BaseQueryArgs[] = [];
let answer: unknown;

beforeEach(() => {
  sent.length = 0;
  // Bound anew before each test; it reads `answer` at the time of the call, so a test may change
  // it between calls.
  bindBaseQuery(clientApi, (call) => {
    sent.push(call);
    return { data: answer };
  });
});

test('the localisation is opened; one that cannot be opened is reported and counts as none', async () => {
  const error = jest.spyOn(getLogger(), 'error').mockImplementation();
  const localisation = { market: 'fi', license: 'mga' };
  const ask = async (body: unknown) => {
    answer = body;
    const { getUserLocalisation } = coreClientApi.endpoints;
    return (await dispatch(getUserLocalisation.initiate({}, { forceRefetch: true }))).data;
  };

  expect(await ask(encipherAnswer(localisation, BuildEnv.appConfig.SECRET_KEY))).toEqual(localisation);
  expect(error).not.toHaveBeenCalled();

  // The page and the object are turned away before deciphering; the plain text gets past that
  // check and fails while being opened, hence the different second message.
  for (const damaged of ['<html>', 'no cipher text', { market: 'fi' }]) expect(await ask(damaged)).toBeNull();
  expect(error.mock.calls.map(([value]) => value?.message)).toEqual([
    'Invalid response data',
    'Failed to parse response of clientApi.getUserLocalisation',
    'Invalid response data',
  ]);
});

test('the IP address is looked up anew each time; an id cannot leave its path', async () => {
  const { geoLookup, getOcrDataResults } = geoAndOcrApi.endpoints;
  answer = { country: 'FI' };
  await dispatch(geoLookup.initiate());
  await dispatch(geoLookup.initiate());
  await dispatch(getOcrDataResults.initiate({ id: '../a?b' }));
  // The slash and the question mark are escaped, so '../a?b' remains a single segment.
  expect(sent.map(({ url }) => url)).toEqual(['/verify', '/verify', '/verify/ocrdata/results/..%2Fa%3Fb']);
});
