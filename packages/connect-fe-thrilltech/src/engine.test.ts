import { ThrillTechEngine, type ThrillTechEngineConfig, type ThrillTechEngineEvent } from './index';

/** The service as the engine meets it: sockets that the test opens and drops, and answers by path. */
class Socket {
  static all: Socket[] = [];
  readyState = 0;
  sent: string[] = [];
  onopen?: () => void;
  onclose?: () => void;
  onerror?: () => void;
  onmessage?: (event: { data: string }) => void;
  constructor(readonly url: string) {
    Socket.all.push(this);
  }
  send(text: string) {
    this.sent.push(text);
  }
  close() {
    this.readyState = 3;
  }
  open() {
    this.readyState = 1;
    this.onopen?.();
  }
  push(msg_name: string, data: object, source = 'thrillpots') {
    this.onmessage?.({ data: JSON.stringify({ msg_type: 'Event', source, msg_name, data }) });
  }
}

const pot = (id: string, current_value: number) => ({ id, current_value, is_progressive: true });
let mega = 100;
const ticker = () => ({
  id: 'J',
  status: 'Running',
  currency: 'EUR',
  jackpot_type: 'Jackpot',
  pots: [pot('mini', 1), pot('major', 10), pot('mega', mega)],
});

let asked: string[] = [];
let answers: Record<string, () => unknown>;
let status = 200;

class Engine extends ThrillTechEngine {
  events: ThrillTechEngineEvent[] = [];
  errors: string[] = [];
  log() {}
  warn() {}
  warnOnce() {}
  error(message: string) {
    this.errors.push(message);
  }
  onEvent(event: ThrillTechEngineEvent) {
    this.events.push(event);
  }
  getPlayerContext() {
    return { playerContext: { id: 'P', token: 'T&1', currency: 'CAD', country: 'CA' } };
  }
  last<Name extends ThrillTechEngineEvent['event']>(name: Name) {
    const found = this.events.findLast(({ event }) => event === name);
    return found?.data as Extract<ThrillTechEngineEvent, { event: Name }>['data'];
  }
}

const passTime = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);
const lastSocket = () => Socket.all.at(-1) as Socket;

function startEngine(config: Partial<ThrillTechEngineConfig> = {}) {
  const engine = new Engine({ host: 'jp.test', operatorId: 'OP', brandId: 'BR', enabled: true, ...config }, [
    { id: 'J', potsSequence: ['mega', 'major'] },
  ]);
  engine.initialize();
  return engine;
}

async function startSession() {
  const engine = startEngine();
  await passTime(0);
  engine.startSession();
  await passTime(0);
  lastSocket().open();
  await passTime(0);
  return engine;
}

beforeEach(() => {
  jest.useFakeTimers();
  Socket.all = [];
  asked = [];
  mega = 100;
  status = 200;
  answers = {
    sources: () => [{ source_id: 'S', jackpots: [{ instance_id: 'J' }, { instance_id: 'other' }] }],
    currencies: () => ({ base_currency: 'EUR', multipliers: { CAD: 1.5 } }),
    instances: () => ({ id: 'J', currency: 'EUR', optin_status: { opted_in: true } }),
    ticker,
    latest_winners: () => [],
  };
  Object.assign(globalThis, {
    WebSocket: Socket,
    fetch: async (url: string) => {
      asked.push(url);
      const name = Object.keys(answers).findLast((part) => url.includes(part)) ?? '';
      return { status: name === 'instances' ? status : 200, json: async () => answers[name]?.() };
    },
  });
});
afterEach(() => jest.useRealTimers());

test('a session subscribes anew after each loss, and is told of as connected with the amounts of now', async () => {
  const engine = await startSession();
  const subscription =
    '{"SubscribeRequest":{"events":[{"source":"thrillpots","event_type":"JackpotUpdate"},{"source":"thrillpots","event_type":"WinEvent"},{"source":"thrillpots","event_type":"OptInEvent"}]}}';
  expect(lastSocket().url).toBe('wss://jp.test/v1/events/OP/BR?token=T%261&currency=CAD');
  expect(lastSocket().sent).toEqual([subscription]);

  lastSocket().onclose?.();
  expect(engine.last('WS_STATE_CHANGE').connected).toBe(false);
  mega = 200;
  await passTime(999);
  expect(Socket.all).toHaveLength(1);
  await passTime(1);
  engine.events = [];
  lastSocket().open();
  await passTime(0);
  expect(lastSocket().sent).toEqual([subscription]);
  const names = engine.events.map(({ event }) => event);
  expect(names.indexOf('WS_STATE_CHANGE')).toBeGreaterThan(names.indexOf('JACKPOT_TICKERS_UPDATE'));
  expect(engine.last('JACKPOT_TICKERS_UPDATE').jackpots.J?.pots[0]?.currentValue).toBe(200);
});

test('pots come in the configured order and in the player’s money where there is a rate', async () => {
  const engine = await startSession();
  const convertedPots = () =>
    engine
      .last('JACKPOT_UPDATE')
      .pots.map(({ id, userConvertedData: { value, currency } }) => [id, value, currency]);
  lastSocket().push('JackpotUpdate', ticker());
  expect(convertedPots()).toEqual([
    ['mega', 150, 'CAD'],
    ['major', 15, 'CAD'],
  ]);
  lastSocket().push('JackpotUpdate', { ...ticker(), currency: 'SEK' });
  expect(convertedPots()[0]).toEqual(['mega', 100, 'SEK']);
});

test('an unreadable pot, winner or source costs only itself; without amounts an open socket still counts', async () => {
  const { sources = () => [] } = answers;
  const winner = { player_id: 7, win_amount: 5, jackpot_currency: 'EUR', timestamp: 1 };
  answers.sources = () => [null, ...(sources() as unknown[])];
  answers.latest_winners = () => [null, winner, { ...winner, win_amount: null }];
  answers.ticker = () => ({ ...ticker(), pots: [null, { id: 'mini' }, pot('mega', 100)] });
  const engine = await startSession();
  expect(engine.errors).toEqual([]);
  expect(engine.last('JACKPOT_TICKERS_UPDATE').jackpots.J?.pots.map(({ id }) => id)).toEqual(['mega']);
  expect(engine.last('LAST_WINNERS_UPDATE').lastWinners.J?.map(({ userId }) => userId)).toEqual(['7']);

  answers.ticker = () => '<html>';
  lastSocket().onclose?.();
  await passTime(1000);
  lastSocket().open();
  await passTime(0);
  expect(engine.errors).toHaveLength(1);
  expect(engine.last('WS_STATE_CHANGE').connected).toBe(true);
});

test('what does not come from the service, or is not about our jackpots, changes nothing', async () => {
  const engine = await startSession();
  engine.events = [];
  lastSocket().push('JackpotUpdate', { ...ticker(), id: 'other' });
  lastSocket().push('JackpotUpdate', ticker(), 'somebody');
  lastSocket().push('Disconnected', {});
  lastSocket().push('JackpotUpdate', { id: 'J' });
  lastSocket().onmessage?.({ data: '<html>' });
  await passTime(0);
  expect(engine.events).toEqual([]);
});

test('after ten failed connections the amounts are asked for again, and the session a minute later', async () => {
  const engine = startEngine();
  await passTime(0);
  engine.startSession();
  for (let attempt = 1; attempt <= 10; attempt += 1) {
    lastSocket().onerror?.();
    expect(engine.last('WS_STATE_CHANGE').error).toBe(`Errored on attempt ${attempt}`);
    if (attempt < 10) await passTime(1000);
  }
  asked = [];
  await passTime(59_999);
  expect(Socket.all).toHaveLength(10);
  expect(asked.filter((url) => url.includes('ticker'))).toHaveLength(6);
  await passTime(1);
  expect(Socket.all).toHaveLength(11);
});

test('a stake counts as sent only when it has left, and stakes leave in order', async () => {
  const engine = await startSession();
  lastSocket().onclose?.();
  const refused = expect(engine.optIntoJackpot('J', true, 0.2, 'EUR')).rejects.toThrow('not connected');
  await expect(engine.optIntoJackpot('unknown', true, 0.2, 'EUR')).rejects.toThrow('Unknown jackpot');
  await passTime(10_100);
  await refused;

  const done = Promise.all([
    engine.optIntoJackpot('J', true, 0.2, 'EUR'),
    engine.optIntoJackpot('J', false, 0, 'EUR'),
  ]);
  lastSocket().open();
  await passTime(100);
  const preferences = lastSocket()
    .sent.slice(1)
    .map((text) => JSON.parse(text).PlayerOptInRequestV2.contribution_preference);
  expect(preferences).toEqual([{ value: 0.2, currency: 'EUR' }, {}]);
  for (const opted_in of [true, false]) lastSocket().push('OptInEvent', { instance_id: 'J', opted_in });
  await done;
});

test('a request that got lost on its way is no success: the service is asked what holds', async () => {
  const engine = await startSession();
  const takesPart = (opted_in: boolean, stakes = {}) => {
    answers.instances = () => ({
      id: 'J',
      currency: 'EUR',
      optin_status: { opted_in, contribution_preferences: stakes },
    });
  };
  const outcomeOf = async (request: Promise<void>) => {
    const outcome = request.then(
      () => 'done',
      () => 'failed',
    );
    await passTime(5000);
    return outcome;
  };
  takesPart(true, { EUR: 0.2 });
  expect(await outcomeOf(engine.optIntoJackpot('J', false, 0, 'EUR'))).toBe('failed');
  expect(engine.last('OPTIN_CHANGE').J?.optedIn).toBe(true);
  expect(await outcomeOf(engine.optIntoJackpot('J', true, 0.5, 'EUR'))).toBe('failed');
  expect(await outcomeOf(engine.optIntoJackpot('J', true, 0.2, 'EUR'))).toBe('done');
  takesPart(false);
  expect(await outcomeOf(engine.optIntoJackpot('J', false, 0, 'EUR'))).toBe('done');
});

test('an outage shows no jackpot to a player whom the service has refused; its end is not waited for', async () => {
  answers.instances = () => ({ code: 403 });
  status = 403;
  const engine = await startSession();
  expect(engine.last('UI_VISIBILITY_CHANGE')).toEqual([{ visible: false, type: 'UI_GLOBAL' }]);
  status = 200;
  for (let attempt = 1; attempt <= 10; attempt += 1) {
    lastSocket().onerror?.();
    await passTime(1000);
  }
  expect(engine.last('UI_VISIBILITY_CHANGE')).toEqual([{ visible: false, type: 'UI_GLOBAL' }]);
  const { length } = Socket.all;
  engine.retrySession();
  engine.retrySession();
  expect(Socket.all).toHaveLength(length + 1);
});

test('a lost answer is asked for again; a stopped engine asks for nothing and says nothing', async () => {
  const { instances = () => ({}) } = answers;
  answers.instances = () => {
    throw new Error('lost');
  };
  const engine = startEngine();
  await passTime(0);
  expect(engine.errors).toHaveLength(1);
  answers.instances = instances;
  await passTime(10_000);
  expect(engine.last('OPTIN_CHANGE').J?.optedIn).toBe(true);

  engine.setGameId('another game');
  engine.stop();
  engine.events = [];
  asked = [];
  await passTime(60_000);
  engine.endSession();
  await passTime(60_000);
  expect([engine.events, asked]).toEqual([[], []]);
});
