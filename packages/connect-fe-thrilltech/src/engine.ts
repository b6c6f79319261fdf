import { convertAmount, readJackpot, readWin } from './amounts';
import { ThrillConnect } from './client';
import { THRILLTECH_UI_VISIBILITY, type ThrillTechEngineEvent, type UiVisibility } from './engine-events';
import {
  ConnectEvents,
  type CurrenciesAnswer,
  type JackpotMessage,
  type OptInMessage,
  type PlayerContext,
  type WinMessage,
} from './protocol';
import { jackpot, pushedOptIn, pushedWin, type Read } from './reading';
import type { ConvertedAmount, ThrillTechOptInState } from './records';
import type { ThrillConnectRequests } from './requests';

export interface ThrillTechEngineConfig {
  host: string;
  operatorId: string;
  brandId: string;
  /** Comma-separated; absent for all. */
  sources?: string;
  /** Only "http" leaves the connection unsecured. */
  protocol?: string;
  enabled?: boolean;
  poolingMs?: number;
}

export interface JackpotSetting {
  /** Instance id. */
  id: string;
  fallbackCurrency?: string;
  potsSequence: string[];
}

type Metadata = Record<string, unknown>;
type OptIns = Record<string, ThrillTechOptInState>;

/** In this order, because each builds on the ones before. */
const QUESTIONS = ['sources', 'instances', 'currencies', 'tickers', 'winners'] as const;
type Question = (typeof QUESTIONS)[number];

const FAILURES: Record<Question, string> = {
  sources: 'Sources fetch failed',
  instances: 'Jackpots fetch failed',
  currencies: 'Currencies fetch failed',
  tickers: 'Tickers fetch failed',
  winners: 'Last winners fetch failed',
};

const DEFAULT_POLLING_TIME = 10_000;
const MOST_FAILED_CONNECTS = 10;
const SESSION_RETRY_DELAY = 60_000;
/** After this long without a word the service is asked whether it has followed a request. */
const OPT_IN_PATIENCE = 5000;
const NAME = '[ThrillTechEngine]:';

/** Lets through what can be read. */
const readable =
  <Message>(read: Read<Message>, handle: (message: Message) => void) =>
  (data: unknown): void => {
    const message = read(data);
    if (message !== undefined) handle(message);
  };

/**
 * Follows the operator's jackpots. Without a player it asks for the amounts again and again; in a player's session
 * they are pushed. What fails or may have been missed is asked for again with the next poll.
 */
export abstract class ThrillTechEngine {
  private readonly jackpotSettings: Map<string, JackpotSetting>;
  private readonly allowedSourceIds?: string[];
  private sourcesMap = new Map<string, string[]>();
  /** The jackpots that the player may see, each with its currency. */
  private readonly jackpotsMap = new Map<string, { currency: string }>();
  private rates?: CurrenciesAnswer;
  private failedWsAttempts = 0;
  private isWsConnected = false;
  private isConnectionTold = false;
  private isAuthenticated = false;
  /** What the service last said of this player; it holds while their session waits for another try. */
  private isPlayerRefused = false;
  private readonly optInListeners = new Set<(optIns: OptIns) => void>();
  private isStopped = false;
  private userCurrency = '';
  private client?: ThrillConnect;
  private gameId?: string;
  private polling?: ReturnType<typeof setInterval>;
  private sessionRetry?: ReturnType<typeof setTimeout>;
  private readonly due = new Set<Question>();
  private asking: Promise<void> = Promise.resolve();

  protected abstract log(message: string, metadata?: Metadata): void;
  protected abstract warn(message: string, metadata?: Metadata): void;
  protected abstract warnOnce(message: string, metadata?: Metadata): void;
  protected abstract error(message: string, metadata?: Metadata): void;
  protected abstract onEvent(event: ThrillTechEngineEvent): void;
  protected abstract getPlayerContext(): { playerContext: PlayerContext };

  constructor(
    private readonly config: ThrillTechEngineConfig,
    jackpotsSettings: readonly JackpotSetting[] = [],
  ) {
    this.jackpotSettings = new Map(jackpotsSettings.map((setting) => [setting.id, setting]));
    this.allowedSourceIds = config.sources?.split(',').map((source) => source.trim());
  }

  /** Begins anew without a player. */
  initialize(): void {
    this.destroyClient();
    if (this.isStopped) return;
    if (!this.config.enabled) {
      this.onEvent({ event: 'SERVICE_STATE', data: { state: 'SkippedDisabledConfig' } });
      return;
    }
    this.emitVisibility([{ visible: true, type: THRILLTECH_UI_VISIBILITY.UI_GLOBAL }]);
    this.client = this.createClient();
    this.ask(...QUESTIONS);
    this.polling = setInterval(
      () => (this.isAuthenticated ? this.ask('winners') : this.ask('tickers', 'winners')),
      this.config.poolingMs || DEFAULT_POLLING_TIME,
    );
    this.onEvent({ event: 'SERVICE_STATE', data: { state: 'Initialized' } });
  }

  /** From now on the amounts are pushed. */
  async startSession(): Promise<void> {
    const { playerContext } = this.getPlayerContext();
    const { id, token, currency } = playerContext;
    this.userCurrency = currency;
    if (!id || !token || !this.client) {
      this.warn(`${NAME} missing playerContext`, {
        hasId: Boolean(id),
        hasToken: Boolean(token),
        hasClient: Boolean(this.client),
      });
      return;
    }
    this.isAuthenticated = true;
    this.client.authenticate(playerContext);
    await this.ask('instances');
  }

  /** A session that was given up begins at once instead of in its time: the network is back. */
  retrySession(): void {
    if (this.sessionRetry === undefined) return;
    clearTimeout(this.sessionRetry);
    this.sessionRetry = undefined;
    this.startSession().catch((ex) => this.error(`${NAME} Session start failed`, { ex }));
  }

  endSession(): void {
    this.userCurrency = '';
    this.isPlayerRefused = false;
    this.initialize();
  }

  /** For good: what is called or answered later does nothing. */
  stop(): void {
    this.isStopped = true;
    this.destroyClient();
  }

  setGameId(gameId?: string): void {
    if (gameId === this.gameId) return;
    this.gameId = gameId;
    this.ask('instances');
  }

  /** Ends once the service says that it holds. A request that has left may still be lost, and each bet goes on paying. */
  async optIntoJackpot(instanceId: string, optIn: boolean, value?: number, currency?: string): Promise<void> {
    if (!this.client) throw new Error(`${NAME} Client not initialized or config missing`);
    if (!this.jackpotsMap.has(instanceId)) throw new Error(`${NAME} Unknown jackpot ${instanceId}`);
    await this.client.request().optIntoInstance(instanceId, optIn, value, currency);
    await this.confirmOptIn((optIns) => {
      const { optedIn, contributionPreferences = {} } = optIns[instanceId] ?? {};
      const stake = currency ? contributionPreferences[currency] : undefined;
      return optedIn === optIn && (!optIn || stake === undefined || stake === value);
    });
  }

  private async confirmOptIn(isWanted: (optIns: OptIns) => boolean): Promise<void> {
    let isConfirmed = false;
    let goOn = () => {};
    const listen = (optIns: OptIns) => {
      if (!isWanted(optIns)) return;
      isConfirmed = true;
      goOn();
    };
    this.optInListeners.add(listen);
    await new Promise<void>((resolve) => {
      goOn = resolve;
      setTimeout(resolve, OPT_IN_PATIENCE);
    });
    if (!isConfirmed) await this.ask('instances');
    this.optInListeners.delete(listen);
    if (!isConfirmed) throw new Error(`${NAME} The service has not followed the request`);
  }

  private tellOptIns(data: OptIns): void {
    this.onEvent({ event: 'OPTIN_CHANGE', data });
    for (const listen of this.optInListeners) listen(data);
  }

  convertAmountToUserCurrency(amount: number, currency: string, instanceId: string): ConvertedAmount {
    const fallback = this.jackpotSettings.get(instanceId)?.fallbackCurrency;
    return convertAmount(amount, currency, this.userCurrency || fallback || currency, this.rates);
  }

  convertAmountToUserCurrencyByJackpotId(amount: number, instanceId: string): ConvertedAmount {
    const jackpot = this.jackpotsMap.get(instanceId);
    return jackpot
      ? this.convertAmountToUserCurrency(amount, jackpot.currency, instanceId)
      : { value: amount, currency: '' };
  }

  private createClient(): ThrillConnect {
    const { host, operatorId, brandId, protocol } = this.config;
    const handlers = {
      [ConnectEvents.Connected]: () => this.onWsConnected(),
      [ConnectEvents.ConnectionFailed]: () => this.onWsConnectionFailed(),
      [ConnectEvents.Disconnected]: () => this.onWsDisconnected(),
      [ConnectEvents.JackpotUpdateEvent]: readable(jackpot, (message) => this.onWsJackpotUpdate(message)),
      [ConnectEvents.JackpotWinEvent]: readable(pushedWin, (message) => this.onWsJackpotWin(message)),
      [ConnectEvents.OptInEvent]: readable(pushedOptIn, (message) => this.onWsOptInEvent(message)),
    };
    const client = new ThrillConnect({
      host,
      brand: { operator_id: operatorId, brand_id: brandId },
      dev: { secure: protocol !== 'http', log: false },
      events: Object.keys(handlers),
    });
    for (const [event, handler] of Object.entries(handlers)) client.on(event, handler);
    return client;
  }

  private destroyClient(): void {
    clearInterval(this.polling);
    clearTimeout(this.sessionRetry);
    this.sessionRetry = undefined;
    this.client?.destroy();
    this.client = undefined;
    this.asking = Promise.resolve();
    this.isWsConnected = false;
    this.isAuthenticated = false;
  }

  private onWsConnected(): void {
    this.isWsConnected = true;
    this.isConnectionTold = false;
    this.failedWsAttempts = 0;
    // What was pushed meanwhile is lost. The connection is told of with the new amounts, or old ones would pass for them;
    // if they cannot be had, it is told of all the same.
    this.ask('instances', 'tickers');
  }

  private tellConnection(): void {
    if (!this.isWsConnected || this.isConnectionTold) return;
    this.isConnectionTold = true;
    this.emitWsState(true);
  }

  private onWsDisconnected(): void {
    this.isWsConnected = false;
    this.emitWsState(false);
  }

  private onWsConnectionFailed(): void {
    this.isWsConnected = false;
    this.failedWsAttempts += 1;
    const attempt = this.failedWsAttempts;
    if (attempt === MOST_FAILED_CONNECTS) {
      this.failedWsAttempts = 0;
      this.initialize();
      this.sessionRetry = setTimeout(() => this.retrySession(), SESSION_RETRY_DELAY);
    }
    this.emitWsState(false, `Errored on attempt ${attempt}`);
    this.error(`${NAME} WS connect failed`, {
      msg: `${NAME} WS Connection failed, failed re-try attempts ${attempt}`,
    });
  }

  private onWsJackpotUpdate(message: JackpotMessage): void {
    if (!this.isJackpotIdAllowed(message.id)) {
      this.warnOnce(`${NAME}${message.id}`, {
        msg: `${NAME} Jackpot update event received for unsupported jackpot ${message.id}`,
        data: { instanceId: message.id, evtData: message },
      });
      return;
    }
    this.onEvent({ event: 'JACKPOT_UPDATE', data: this.readJackpot(message, 'ws') });
    this.tellConnection();
  }

  /** Anybody's; who receives it tells the player's own. */
  private onWsJackpotWin(message: WinMessage): void {
    const { instance_id } = message;
    if (this.isJackpotIdAllowed(instance_id)) {
      const data = readWin(message, (amount, currency) =>
        this.convertAmountToUserCurrency(amount, currency, instance_id),
      );
      this.onEvent({ event: 'WIN', data });
    } else {
      this.warn(`${NAME} `, {
        msg: `${NAME} Win event received for unsupported jackpot ${instance_id}`,
        data: message,
      });
    }
  }

  private onWsOptInEvent(message: OptInMessage): void {
    const { instance_id, opted_in, last_updated } = message;
    const { preferred_contribution_currency: currency, preferred_contribution_value: value } = message;
    if (!this.isJackpotIdAllowed(instance_id)) {
      this.warn(`${NAME} `, {
        msg: `${NAME} OptIn received for unsupported jackpot ${instance_id}`,
        data: message,
      });
      return;
    }
    const state: ThrillTechOptInState = {
      optedIn: opted_in,
      lastUpdated: last_updated,
      contributionPreferences: currency && value ? { [currency]: value } : {},
    };
    this.tellOptIns({ [instance_id]: state });
  }

  /** One question after the other, so that an older answer never comes after a newer one. */
  private ask(...questions: Question[]): Promise<void> {
    const { client } = this;
    if (!client) return Promise.resolve();
    for (const question of questions) this.due.add(question);
    this.asking = this.asking.then(async () => {
      for (const question of QUESTIONS) {
        if (this.client !== client) return;
        if (!this.due.delete(question)) continue;
        try {
          const takeIn = await this.fetches[question](client.request());
          if (this.client === client) takeIn();
        } catch (ex) {
          if (this.client !== client) return;
          this.due.add(question);
          this.error(`${NAME} ${FAILURES[question]}`, { msg: FAILURES[question], ex });
          if (question === 'sources' || question === 'tickers') this.tellConnection();
          // Without them there is nothing else to ask for.
          if (question === 'sources') return;
        }
      }
    });
    return this.asking;
  }

  /** Each asks the service, and returns what takes its answer in. */
  private readonly fetches: Record<Question, (requests: ThrillConnectRequests) => Promise<() => void>> = {
    sources: async (requests) => {
      const sources = await requests.getSources();
      const allowed = sources.filter(({ source_id }) => this.isSourceIdAllowed(source_id));
      const known = allowed.map(({ source_id, jackpots = [] }): [string, string[]] => [
        source_id,
        jackpots.map(({ instance_id }) => instance_id).filter((id) => this.isJackpotIdAllowed(id)),
      ]);
      return () => {
        this.sourcesMap = new Map(known);
      };
    },

    instances: async (requests) => {
      const { gameId } = this;
      const answers = await Promise.all(
        [...this.sourcesMap.keys()].map((source) => requests.getJackpotForSource(source, gameId)),
      );
      return () => {
        const optIns: OptIns = {};
        for (const { req_status, id, currency, optin_status, code, message } of answers) {
          const visible = req_status === 200;
          if (this.isAuthenticated) this.isPlayerRefused = !visible;
          if (visible) {
            this.jackpotsMap.set(id, { currency });
            if (optin_status) {
              optIns[id] = {
                optedIn: optin_status.opted_in,
                lastUpdated: optin_status.last_updated,
                contributionCount: optin_status.contribution_count,
                contributionValue: optin_status.contribution_value,
                contributionPreferences: optin_status.contribution_preferences,
              };
            }
          } else {
            this.warn(`${NAME} Jackpot API error, possible exclusion`, { code, message, activeGame: gameId });
          }
          this.emitVisibility([
            { visible, type: THRILLTECH_UI_VISIBILITY.UI_GLOBAL },
            ...(gameId ? [{ visible, type: THRILLTECH_UI_VISIBILITY.UI_INGAME }] : []),
          ]);
        }
        if (Object.keys(optIns).length > 0) this.tellOptIns(optIns);
      };
    },

    currencies: async (requests) => {
      const rates = await requests.getCurrencies();
      return () => {
        this.rates = rates;
      };
    },

    tickers: async (requests) => {
      const answers = await Promise.all(this.jackpotIds.map((id) => requests.getTickers(id)));
      return () => {
        const jackpots = answers.map((answer) => this.readJackpot(answer, 'api'));
        this.onEvent({
          event: 'JACKPOT_TICKERS_UPDATE',
          data: { jackpots: Object.fromEntries(jackpots.map((jackpot) => [jackpot.id, jackpot])) },
        });
        this.tellConnection();
      };
    },

    winners: async (requests) => {
      const ids = this.jackpotIds;
      const answers = await Promise.all(ids.map((id) => requests.getLatestWinners(id)));
      return () => {
        const lastWinners = answers.map((winners, index) => {
          const id = ids[index] ?? '';
          return [
            id,
            winners.map((winner) => ({
              winPotId: winner.win_pot_id,
              winAmount: winner.win_amount,
              jackpotCurrency: winner.jackpot_currency,
              userId: winner.player_id,
              timestamp: winner.timestamp,
              brandId: winner.brand_id,
              userConvertedData: this.convertAmountToUserCurrency(
                winner.win_amount,
                winner.jackpot_currency,
                id,
              ),
            })),
          ] as const;
        });
        this.onEvent({
          event: 'LAST_WINNERS_UPDATE',
          data: { lastWinners: Object.fromEntries(lastWinners) },
        });
      };
    },
  };

  private get jackpotIds(): string[] {
    return [...this.sourcesMap.values()].flat();
  }

  private isSourceIdAllowed = (id: string) => this.allowedSourceIds?.includes(id) ?? true;
  private isJackpotIdAllowed = (id: string) =>
    this.jackpotSettings.size === 0 || this.jackpotSettings.has(id);

  private readJackpot(message: JackpotMessage, dataSource: 'ws' | 'api') {
    const sequence = this.jackpotSettings.get(message.id)?.potsSequence ?? [];
    return readJackpot(message, dataSource, sequence, (amount, currency) =>
      this.convertAmountToUserCurrency(amount, currency, message.id),
    );
  }

  private emitVisibility(data: UiVisibility[]): void {
    // Without a session the service answers for everybody.
    if (this.isPlayerRefused && !this.isAuthenticated) return;
    this.onEvent({ event: 'UI_VISIBILITY_CHANGE', data });
  }

  private emitWsState(connected: boolean, error = ''): void {
    this.onEvent({ event: 'WS_STATE_CHANGE', data: { connected, lastAttempt: Date.now(), error } });
  }
}
