import type {
  CurrenciesAnswer,
  InstanceAnswer,
  JackpotMessage,
  PlayerContext,
  SourceAnswer,
  ThrillConnectSettings,
  WinnerAnswer,
} from './protocol';
import { currencies, instance, jackpot, type Read, refusal, sources, winners } from './reading';

const ANSWER_TIME = 10_000;
const LOOK_INTERVAL = 50;
const OPEN = 1;

const sleep = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** "?a=1&b=2" of the values that are given. */
function toQuery(values: Record<string, string | number | undefined>): string {
  const given = Object.entries(values).flatMap(([name, value]) =>
    value === undefined || value === '' ? [] : [`${name}=${encodeURIComponent(value)}`],
  );
  return given.length > 0 ? `?${given.join('&')}` : '';
}

/** What the service is asked for: by GET, or over the player's socket. */
export class ThrillConnectRequests {
  private readonly httpHost: string;
  private ws?: WebSocket;
  private player_context?: PlayerContext;
  private lastSend: Promise<void> = Promise.resolve();
  private isClosed = false;

  constructor(private readonly settings: ThrillConnectSettings) {
    this.httpHost = `${settings.dev?.secure === false ? 'http' : 'https'}://${settings.host}`;
  }

  setPlayerContext(ws: WebSocket, player: PlayerContext): void {
    this.ws = ws;
    this.player_context = player;
  }

  /** Fails whatever still waits for a socket. */
  close(): void {
    this.isClosed = true;
  }

  /** Waits for the open socket, which a reconnect may replace meanwhile; false when none will come. */
  async isAuthenticated(deadline = Date.now() + ANSWER_TIME): Promise<boolean> {
    while (!this.isClosed && this.ws && this.player_context) {
      if (this.ws.readyState === OPEN) return true;
      if (Date.now() >= deadline) return false;
      await sleep(LOOK_INTERVAL);
    }
    return false;
  }

  brandPair(): string {
    const { operator_id, brand_id } = this.settings.brand;
    return `${encodeURIComponent(operator_id)}:${encodeURIComponent(brand_id)}`;
  }

  getSources(): Promise<SourceAnswer[]> {
    return this.get(`/v1/thrillpots/sources?owner_id=${this.brandPair()}`, sources);
  }

  getCurrencies(): Promise<CurrenciesAnswer> {
    return this.get('/v1/currencies', currencies);
  }

  async getJackpotForSource(source: string, gameCode?: string): Promise<InstanceAnswer> {
    const query = toQuery({ player_id: this.player_context?.id, game_code: gameCode });
    const path = `/v1/thrillpots/instances/source/${encodeURIComponent(source)}/brand/${this.brandPair()}`;
    const { status, answer } = await this.ask(path + query);
    // A broken service tells nothing about the player.
    if (status >= 500) throw new Error(`The jackpot service answered ${status}`);
    if (status !== 200) return { id: '', currency: '', ...refusal(answer), req_status: status };
    return { ...readAnswer(answer, instance), req_status: status };
  }

  getLatestWinners(instanceId: string, brandId?: string, limit?: number): Promise<WinnerAnswer[]> {
    return this.get(
      instancePath(instanceId, 'latest_winners') + toQuery({ brand_id: brandId, limit }),
      winners,
    );
  }

  getLatestPotWinners(instanceId: string, brandId?: string, limit?: number): Promise<unknown> {
    return this.get(
      instancePath(instanceId, 'pot_winners') + toQuery({ brand_id: brandId, limit }),
      (answer) => answer,
    );
  }

  getTickers(instanceId: string): Promise<JackpotMessage> {
    return this.get(`/v1/thrillpots/ticker/${encodeURIComponent(instanceId)}`, jackpot);
  }

  async getOptInStatusForSource(source: string, gameCode?: string) {
    const { req_status, optin_status } = await this.getJackpotForSource(source, gameCode);
    return req_status === 200 ? optin_status : undefined;
  }

  optIntoSource(id: string, optIn: boolean, value?: number, currency?: string, linked?: boolean) {
    const target = { target: { type: 'source', id }, operator_id: this.settings.brand.operator_id };
    return this.optIn(target, optIn, value, currency, linked);
  }

  optIntoInstance(id: string, optIn: boolean, value?: number, currency?: string, linked?: boolean) {
    return this.optIn({ target: { type: 'instance', id } }, optIn, value, currency, linked);
  }

  requestPlayerBonuses(bonusId?: string, providerId?: string, gameCode?: string): Promise<void> {
    return this.send(() => ({
      PlayerBonusRequest: { bonus_id: bonusId, provider_id: providerId, game_code: gameCode },
    }));
  }

  private optIn(target: object, optIn: boolean, value?: number, currency?: string, linked = false) {
    return this.send(({ country }) => ({
      PlayerOptInRequestV2: {
        opt_in: optIn,
        opt_linked: linked,
        ...target,
        country,
        contribution_preference: optIn && value ? { value, currency } : {},
      },
    }));
  }

  /** In the order asked. Fails when no open socket comes in time: nobody may be told of a stake that never left. */
  private send(describe: (player: PlayerContext) => object): Promise<void> {
    const deadline = Date.now() + ANSWER_TIME;
    const sent = this.lastSend.then(async () => {
      const isOpen = await this.isAuthenticated(deadline);
      if (!isOpen || !this.ws || !this.player_context)
        throw new Error('The jackpot service is not connected');
      this.ws.send(JSON.stringify(describe(this.player_context)));
    });
    this.lastSend = sent.catch(() => {});
    return sent;
  }

  private async get<Answer>(path: string, read: Read<Answer>): Promise<Answer> {
    const { status, answer } = await this.ask(path);
    if (status >= 400) throw new Error(`The jackpot service answered ${status}`);
    return readAnswer(answer, read);
  }

  private async ask(path: string): Promise<{ status: number; answer: unknown }> {
    const patience = new AbortController();
    const timer = setTimeout(() => patience.abort(), ANSWER_TIME);
    try {
      const response = await fetch(this.httpHost + path, { signal: patience.signal });
      return { status: response.status, answer: await response.json() };
    } finally {
      clearTimeout(timer);
    }
  }
}

function readAnswer<Answer>(answer: unknown, read: Read<Answer>): Answer {
  const known = read(answer);
  if (known === undefined) throw new Error('The answer of the jackpot service cannot be read');
  return known;
}

const instancePath = (instanceId: string, list: string) =>
  `/v1/thrillpots/instances/${encodeURIComponent(instanceId)}/${list}`;
