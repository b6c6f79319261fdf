/** How every event received on a socket channel reaches its subscribers. */
export interface WebsocketMessage<Payload = unknown> {
  /** As received; the back ends may leave out any of it. */
  payload: Payload | null | undefined;
  eventType: string;
  /** Milliseconds since the epoch. */
  timestamp: number;
  /** The back-office session whose channel received it. */
  sessionId?: string;
}

export type MessageHandler<Payload = unknown> = (message: WebsocketMessage<Payload>) => void;
