import { ClientWithSource } from './client-with-source';
import {
  ConnectEvents,
  findEventName,
  type PlayerContext,
  readMessage,
  SourceEvents,
  Sources,
  type ThrillConnectMessage,
  type ThrillConnectSettings,
} from './protocol';
import { ThrillConnectRequests } from './requests';

export type EventHandler = (data: never) => unknown;

const RECONNECT_DELAY = 1000;
const SUBSCRIBED_SOURCES = [Sources.ThrillDrops, Sources.ThrillPots, Sources.ThrillConnect];

/** The connection to the jackpot service. Once it has a player it comes back after every loss until it is destroyed. */
export class ThrillConnect {
  private ws?: WebSocket;
  private reconnect?: ReturnType<typeof setTimeout>;
  private readonly subscribers = new Map<string, EventHandler[]>();
  private readonly requests: ThrillConnectRequests;
  private destroyed = false;
  private readonly with_source = new Map<string, ClientWithSource>();

  constructor(private readonly settings: ThrillConnectSettings) {
    this.requests = new ThrillConnectRequests(settings);
    if (settings.player) this.initializeWebSocket();
  }

  /** Each handler ends before the next begins; one that fails ends this delivery, and nothing else. */
  async notify(event: string, data?: unknown): Promise<void> {
    try {
      for (const handler of [...(this.subscribers.get(event) ?? [])]) await handler(data as never);
    } catch {
      // The rest of the app must not suffer from what the service sends.
    }
  }

  initializeWebSocket(): void {
    const { player } = this.settings;
    if (!player) return;
    const ws = new WebSocket(getSocketUrl(this.settings, player));
    this.ws = ws;
    ws.onopen = () => {
      this.notify(ConnectEvents.Connected);
      this.subscribeToEvents();
    };
    ws.onmessage = ({ data }) => this.intercept(String(data));
    ws.onerror = () => this.lose(ConnectEvents.ConnectionFailed);
    ws.onclose = () => this.lose(ConnectEvents.Disconnected);
    this.requests.setPlayerContext(ws, player);
  }

  subscribeToEvents(): void {
    const wanted = [...new Set(this.settings.events)];
    const events = SUBSCRIBED_SOURCES.flatMap((source) =>
      wanted
        .filter((name) => SourceEvents[source]?.includes(name))
        .map((event_type) => ({ source, event_type })),
    );
    if (events.length > 0) this.ws?.send(JSON.stringify({ SubscribeRequest: { events } }));
  }

  /** Whether the text is a message of the service. */
  intercept(text: string): boolean {
    const message = readMessage(text);
    if (!message) return false;
    this.notify(ConnectEvents.Message, text);
    this.handle(message);
    return true;
  }

  handle({ msg_name, data }: ThrillConnectMessage): void {
    const event = findEventName(msg_name);
    if (event) this.notify(event, data);
  }

  checkState(): void {
    if (this.destroyed) throw new Error('Client has been destroyed. Initialize a new one.');
  }

  on(event: string, handler: EventHandler): void {
    this.checkState();
    this.subscribers.set(event, [...(this.subscribers.get(event) ?? []), handler]);
  }

  once(event: string, handler: EventHandler): void {
    const wrapper: EventHandler = (data) => {
      this.off(event, wrapper);
      return handler(data);
    };
    this.on(event, wrapper);
  }

  /** Without a handler, all of the event's. */
  off(event: string, handler?: EventHandler): void {
    this.checkState();
    const others = handler ? (this.subscribers.get(event) ?? []).filter((other) => other !== handler) : [];
    this.subscribers.set(event, others);
  }

  /** An open socket stays; the next one is the new player's. */
  authenticate(player: PlayerContext): void {
    this.checkState();
    this.settings.player = player;
    if (!this.ws) this.initializeWebSocket();
  }

  request(): ThrillConnectRequests {
    return this.requests;
  }

  /** Nothing when the player may not see the source's jackpot. */
  async withSource(source: string): Promise<ClientWithSource | undefined> {
    const known = this.with_source.get(source);
    if (known) return known;
    const { req_status, id } = await this.requests.getJackpotForSource(source);
    if (req_status !== 200) return undefined;
    const client = new ClientWithSource(source, id, this);
    this.with_source.set(source, client);
    return client;
  }

  destroy(): void {
    this.destroyed = true;
    clearTimeout(this.reconnect);
    this.dropSocket();
    this.requests.close();
    this.subscribers.clear();
    this.with_source.clear();
  }

  private lose(event: string): void {
    this.dropSocket();
    // Whoever is told may give this client up.
    this.reconnect = setTimeout(() => this.initializeWebSocket(), RECONNECT_DELAY);
    this.notify(event);
  }

  private dropSocket(): void {
    const { ws } = this;
    if (!ws) return;
    ws.onopen = ws.onmessage = ws.onerror = ws.onclose = null;
    ws.close();
  }
}

/** Carries the player's session: never to be logged. */
function getSocketUrl(
  { host, brand, dev }: ThrillConnectSettings,
  { token, currency }: PlayerContext,
): string {
  const scheme = dev?.secure === false ? 'ws' : 'wss';
  const [operator, brandId, session, money] = [brand.operator_id, brand.brand_id, token, currency].map(
    encodeURIComponent,
  );
  return `${scheme}://${host}/v1/events/${operator}/${brandId}?token=${session}&currency=${money}`;
}
