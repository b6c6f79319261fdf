import type { MessageHandler } from '#/core/events/websocket-message';
import { OstrixSocketEvents as Events } from './events';
import { type Acknowledge, type ConnectionOptions, OstrixWebsocketTransport } from './transport';

export interface GameplaySession {
  playerId?: string;
  /** Left out while the game id is unknown. */
  gameId?: number | string;
}

/** The one socket to the platform layer. While it is closed, nothing is sent and a subscription listens to nothing. */
export class OstrixWebsocketService {
  private static instance: OstrixWebsocketService | undefined;
  static getInstance(): OstrixWebsocketService {
    OstrixWebsocketService.instance ??= new OstrixWebsocketService();
    return OstrixWebsocketService.instance;
  }

  transport: OstrixWebsocketTransport | undefined;

  /** The game that runs. Each new connection is told of it, or the time in it would no longer count. */
  private play: GameplaySession | undefined;

  get isActive(): boolean {
    return this.transport !== undefined;
  }

  /** Takes the place of the socket that is open. */
  initialize({ socketURL, options = {} }: { socketURL: string; options?: ConnectionOptions }): void {
    if (!socketURL) throw new Error('Socket URL Missing');
    this.cleanupSession();
    this.transport = new OstrixWebsocketTransport(socketURL, options, this);
  }

  cleanupSession(): void {
    this.transport?.close();
    this.transport = undefined;
  }

  subscribeToAuthLoginEvent = this.subscription(Events.UserLogIn);
  subscribeToSessionActivity = this.subscription(Events.UserSessionInActive);
  subscribeToRewardStatusUpdate = this.subscription(Events.PlayerRewardStatusChanged);
  subscribeToNotificationUpdate = this.subscription(Events.NotificationAreaUpdate);
  subscribeToRaffleUpdate = this.subscription(Events.RaffleActivityUpdate);
  subscribeToRaffleOptIn = this.subscription(Events.RaffleOptInActivity);
  subscribeToSplashGameStart = this.subscription(Events.PlayerSplashGameStartActivity);
  subscribeToSplashGameNavigationRequest = this.subscription(Events.SplashGameNavigationRequest);
  subscribeToHallOfFameUpdate = this.subscription(Events.HallOfFameUpdate);
  subscribeToHallOfFameStarted = this.subscription(Events.HallOfFameStarted);
  subscribeToHallOfFameEnded = this.subscription(Events.HallOfFameEnded);
  subscribeToTournamentStarted = this.subscription(Events.TournamentStarted);
  subscribeToTournamentEnded = this.subscription(Events.TournamentEnded);
  subscribeToTournamentPlayerPositionChange = this.subscription(Events.TournamentPlayerPositionChange);
  subscribeToTournamentRankChange = this.subscription(Events.TournamentRankChange);

  /** The acknowledgement proves that the ping has arrived; without a connection it never comes. */
  emitUserSessionPing(data: { playerId: string }, acknowledge: Acknowledge): void {
    this.transport?.sendMessage(Events.SessionPing, data, acknowledge);
  }

  onConnect(): void {
    this.emitNotificationPing();
    if (this.play) this.emitGameplaySessionStart(this.play);
  }

  emitNotificationPing(): void {
    this.transport?.sendMessage(Events.NotificationAreaPing, {});
  }

  emitGameplaySessionStart(data: GameplaySession): void {
    this.play = data;
    this.transport?.sendMessage(Events.GameplaySessionStart, { data });
  }

  emitGameplaySessionPing(data: GameplaySession): void {
    this.transport?.sendMessage(Events.GameplaySessionPing, { data });
  }

  emitGameplaySessionEnd(data: GameplaySession): void {
    if (this.play === data) this.play = undefined;
    this.transport?.sendMessage(Events.GameplaySessionEnd, { data });
  }

  /** Each gives the operation that removes the listener, or nothing while the socket is closed. */
  private subscription(eventType: string) {
    return (handler: MessageHandler) => this.transport?.addEventListener(eventType, handler);
  }
}
