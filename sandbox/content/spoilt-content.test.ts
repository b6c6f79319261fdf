import axios from 'axios';
import fastify from 'fastify';
import { bonusesApi } from '#/api/back-office/bonuses';
import { fundsApi } from '#/api/back-office/funds';
import { limitsApi } from '#/api/back-office/limits';
import { verificationApi } from '#/api/back-office/verification';
import { indexedGame } from '#/api/platform-layer/games';
import { promotionsApi } from '#/api/platform-layer/promotions';
import { rewardsApi } from '#/api/platform-layer/rewards';
import { featureFilesApi } from '#/api/static-files/endpoints';
import { BONUS_STATUS } from '#/constants/bonuses';
import { PAYMENT_TRANSACTIONS_TYPES } from '#/constants/payments';
import { getLogger } from '#/core/logger/logger';
import { appConfig } from '#/core/remote-config/app-config';
import { remoteConfig } from '#/core/remote-config/types';
import {
  type BaseQueryArgs,
  bindBaseQuery,
  ostrixlayerApi,
  s3Api,
  vedidavurEvorurodiBoApi,
} from '#/core/requests/caches';
import { staticFilesApi } from '#/core/requests/static-files';
import { readQuietly, readServed } from '#/core/served/read-served';
import { list } from '#/core/served/shapes';
import { getStore } from '#/core/store/store';
import { isPlainRecord } from '#/core/utils/objects';
import { readSettings } from '../../tools/seal';
import type { Body } from '../back-office/answers';
import { playerHandlers } from '../routes/back-office';
import { servePromotions } from '../routes/promotions';
import { serveStaticFiles } from '../routes/static-files';
import { World } from '../world/world';
import { bannersOf } from './banners';
import { promotionsOf } from './promotions';
import { buildRemoteConfig } from './remote-config';
import { rewards } from './rewards';

jest.mock('axios', () => jest.requireActual('../../src/api/testing/node-axios'));

const world = new World(readSettings('sandbox'));
const server = fastify({ forceCloseConnections: true });
world.moveTo('http://operator.example');
serveStaticFiles(server, world);
servePromotions(server, world);
let origin: string;
beforeAll(async () => {
  origin = await server.listen({ port: 0 });
});
afterAll(() => server.close());

const spoilList = (entries: unknown) => [null, ...(entries as unknown[]), true];

/** Wrong entries in every list, however deep. What an element of a page holds is looked at as it is drawn. */
function spoil(value: unknown): unknown {
  if (Array.isArray(value)) return spoilList(value.map(spoil));
  if (!isPlainRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [name, name === 'content' ? member : spoil(member)]),
  );
}

const warnOnce = jest.spyOn(getLogger(), 'warnOnce').mockImplementation(() => {});

/** What is read must be the same with the mistakes, and the log tells their place. */
async function expectOnlyMistakesToGo(
  file: string,
  content: unknown,
  read: (content: unknown) => unknown,
  mistaken = spoil(content),
) {
  warnOnce.mockClear();
  const good = await read(content);
  expect(good).toBeTruthy();
  expect(warnOnce).not.toHaveBeenCalled();

  expect(await read(mistaken)).toEqual(good);
  const hasMistakes = JSON.stringify(mistaken) !== JSON.stringify(content);
  const warning = expect.stringMatching(`^Left out of ${file}[^:]*: .*\\b0\\b`);
  expect(warnOnce.mock.calls).toEqual(hasMistakes ? [[warning]] : []);
}

type Endpoint = { initiate(argument: object, options: object): never };
type Endpoints = Record<string, Endpoint>;

const askFrom =
  (cache: { reducerPath: string }, endpoint: Endpoint, url: string, argument: object) =>
  async (data: unknown) => {
    bindBaseQuery(cache, () => ({ data, meta: { config: { url } } as never }));
    const answer: { data?: unknown } = await getStore().dispatch(
      endpoint.initiate(argument, { forceRefetch: true }),
    );
    return answer.data;
  };

const ofMarket = { lang: 'fi', locale: 'fi_FI', countryByIp: 'FI', isLoggedIn: false };
const argument = {
  ...ofMarket,
  lobbyName: 'casino',
  page: 'privacy-policy',
  publishPath: '/promotions/welcome_fi_FI.json',
};
/** Not read yet. */
const UNREAD = ['getFooterConfig', 'getBeginnerGuide'];
const files: Endpoints = { ...staticFilesApi.endpoints, ...featureFilesApi.endpoints } as never;

test.each(Object.entries(files).filter(([name]) => !UNREAD.includes(name)))('%s', async (_, endpoint) => {
  let url = '';
  bindBaseQuery(s3Api, (call) => {
    url = call.url;
    return { error: { status: 0 } };
  });
  await getStore().dispatch(endpoint.initiate(argument, { forceRefetch: true }));
  const { data } = await axios.get(origin + url);
  const isPage = /^\/(pages|seo|promotions)/.test(url);
  const ask = askFrom(s3Api, endpoint, url, argument);
  // A layer keeps the places of its lists until it lies over another.
  const isLayer = url.includes('/app-config');
  const read = async (content: unknown) =>
    isLayer ? readQuietly(appConfig, await ask(content)) : ask(content);
  const mistaken = isPage ? spoilList(data) : spoil(data);
  // There a null is none.
  const isTaken = (value: unknown) => (isLayer && value === null ? true : value);
  await expectOnlyMistakesToGo(
    url,
    data,
    read,
    JSON.parse(JSON.stringify(mistaken), (_name, value) => isTaken(value)),
  );
});

const { getPromotions, getBanners } = promotionsApi.endpoints;
const { getRewards } = rewardsApi.endpoints;

test.each([
  ['/promotions', getPromotions, { payload: promotionsOf({}) }],
  ['/banners', getBanners, { payload: bannersOf({}) }],
  ['/reward', getRewards, rewards],
])('%s', async (url, endpoint, data) => {
  const read = askFrom(ostrixlayerApi, endpoint as never, url, ofMarket);
  // As the answer comes: the list lies in it.
  await expectOnlyMistakesToGo(url, { data }, read);
});

/** One who has some of everything. */
const [eva, vera] = ['100003', '100004'].map((id) => world.players.find((one) => one.id === id));
const player = { ...(vera ?? world.addPlayer({})), limits: eva?.limits ?? [], tags: ['a tag'] };
const whole = { startDate: 0, endDate: Date.now(), start: 0, end: Date.now(), size: 3 };
const backOffice: Endpoints = {
  ...bonusesApi.endpoints,
  ...fundsApi.endpoints,
  ...limitsApi.endpoints,
  ...verificationApi.endpoints,
} as never;

test.each<[string, object?]>([
  ['getActiveBonusListForECR'],
  ['getBonusHistoryForUser', { ...whole, bonusStatus: Object.values(BONUS_STATUS) }],
  ['getTransactionHistory', { ...whole, transactionTypes: PAYMENT_TRANSACTIONS_TYPES }],
  ['getBetHistory', whole],
  ['getSessionWiseTransactions', whole],
  ['getDepositsForUser', whole],
  ['getPendingCashouts'],
  ['getWagerLimits'],
  ['getPendingWagerLimits'],
  ['getLossLimits'],
  ['getPendingLossLimits'],
  ['getGameplayLimits'],
  ['getPendingGameplayLimits'],
  ['getUserTags'],
])('the back office’s answer to %s', async (name, request = {}) => {
  const endpoint = backOffice[name] as Endpoint;
  let call: BaseQueryArgs = { url: '', patience: 'long' };
  bindBaseQuery(vedidavurEvorurodiBoApi, (made) => {
    call = made;
    return { error: { status: 0 } };
  });
  await getStore().dispatch(endpoint.initiate(request, { forceRefetch: true }));
  const answer = playerHandlers[call.url.slice(1)]?.(player, call.body as Body, world);
  const read = askFrom(vedidavurEvorurodiBoApi, endpoint, call.url, request);
  await expectOnlyMistakesToGo(call.url, answer, async (data) => withoutGaps(await read(data)));
});

/** What a page of a history leaves out keeps its place. */
function withoutGaps(data: unknown): unknown {
  const entries = isPlainRecord(data) && 'pages' in data ? (data.pages as unknown[][]).flat() : data;
  return Array.isArray(entries) ? entries.filter((entry) => entry !== undefined) : entries;
}

test('the configuration by visitor, and the index of all games', async () => {
  const staticConfig = buildRemoteConfig(world);
  await expectOnlyMistakesToGo('/config', { staticConfig }, (content) =>
    readServed(remoteConfig, content, '/config'),
  );
  await expectOnlyMistakesToGo(
    'the index',
    world.games,
    (content) => readServed(list(indexedGame), content, 'the index'),
    spoilList(world.games),
  );
});
