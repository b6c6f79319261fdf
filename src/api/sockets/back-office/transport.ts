import { io, type Socket } from 'socket.io-client';
import type { MessageHandler } from '#/core/events/websocket-message';
import { refreshPlayerMoney } from '#/core/requests/player-money';
import { sendableHeaders } from '#/platform/http';
import { listen, onReturn } from '../listen';

export interface ConnectionParams {
  socketURL: string;
  sessionId: string;
  partnerId: string;
}

/** One open socket of the player's back-office session. It reconnects by itself and then signs in again. */
export class WebsocketTransport {
  readonly socket: Socket;
  readonly sessionId: string;
  readonly partnerId: string;

  constructor({ socketURL, sessionId, partnerId }: ConnectionParams) {
    if (!socketURL || !sessionId || !partnerId) throw new Error('Invalid Constructor Parameters');
    this.sessionId = sessionId;
    this.partnerId = partnerId;
    this.socket = io(socketURL, {
      extraHeaders: sendableHeaders({ 'User-Agent': 'Quorvale Mobile App' }),
    });
    this.socket.on('connect', () => {
      this.setAuthentication();
      this.setSubscription();
    });
    onReturn(this.socket, refreshPlayerMoney);
  }

  setAuthentication(): void {
    this.socket.emit('setAuthCode', this.sessionId);
  }

  setSubscription(): void {
    for (const feed of ['getWinnersList', 'listenWinEventMessage', 'promoLeaderBoardMessage']) {
      this.socket.emit(feed, this.partnerId);
    }
  }

  addEventListener<Payload>(channel: string, handler: MessageHandler<Payload>): () => void {
    return listen(this.socket, channel, handler, { sessionId: this.sessionId });
  }

  close(): void {
    this.socket.close();
    this.socket.removeAllListeners();
  }
}
