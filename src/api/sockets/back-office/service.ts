import type { MessageHandler } from '#/core/events/websocket-message';
import { type ConnectionParams, WebsocketTransport } from './transport';

/** What the back office tells a player on its "message" channel. */
export interface PsSocketMessage {
  /** Contains the kind of the message. */
  messageName?: string;
}

/** The player's balance after a change. */
export interface BalanceMessage extends PsSocketMessage {
  /** Currency units, unlike the pockets, which are in cents. */
  cashBalance?: number | string | null;
  crpBalance?: number | string;
  wrpBalance?: number | string;
  drpBalance?: number | string;
  rrpBalance?: number | string;
  transactionType?: string;
}

type Subscription<Payload> = (handler: MessageHandler<Payload>) => (() => void) | undefined;

/** The one back-office socket. While it is closed a subscription listens to nothing. */
export class PSWebsocketService {
  private static instance: PSWebsocketService | undefined;
  static getInstance(): PSWebsocketService {
    PSWebsocketService.instance ??= new PSWebsocketService();
    return PSWebsocketService.instance;
  }

  transport: WebsocketTransport | undefined;

  get isActive(): boolean {
    return this.transport !== undefined;
  }

  /** Takes the place of the socket that is open. */
  initialize(params: ConnectionParams): void {
    this.cleanupSession();
    this.transport = new WebsocketTransport(params);
  }

  cleanupSession(): void {
    this.transport?.close();
    this.transport = undefined;
  }

  subcribeToBalanceUpdate = this.messages<BalanceMessage>('PushRealBalance');
  subcribeToBonusUpdate = this.messages('BonusStatusUpdate');
  subcribeToLoyaltyPointsUpdate = this.messages('PushLoyaltyPointsUpdateEvent');
  subcribeToLoyaltyTierUpdate = this.messages('PushLoyaltyTierUpdateEvent');
  subcribeToMaxBetControl = this.messages('MaxBetPenaltyDetails');
  subcribeToSessionTermination = this.messages('SessionTerminated', 'PushLogoutEvent');

  subcribeToWinnersList = this.channel('winnersList');
  subcribeToWinEvent = this.channel('winEventMessage');
  subcribeToUserRaceRank = this.channel('playerPromoRankMessage');
  subcribeToRaceLeaderBoard = this.channel('promoLeaderBoardMessage');
  subcribeToRaceDetails = this.channel('playerPromoDetailsMessage');

  private channel<Payload = unknown>(name: string): Subscription<Payload> {
    return (handler) => this.transport?.addEventListener(name, handler);
  }

  /** A message may be of several kinds at once. */
  private messages<Payload extends PsSocketMessage>(...kinds: string[]): Subscription<Payload> {
    const subscribe = this.channel<Payload>('message');
    return (handler) =>
      subscribe((message) => {
        const name = String(message.payload?.messageName ?? '');
        if (kinds.some((kind) => name.includes(kind))) handler(message);
      });
  }
}
