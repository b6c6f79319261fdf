import type { EventHandler, ThrillConnect } from './client';
import { ConnectEvents } from './protocol';

/** The field by which a message names its jackpot. */
const INSTANCE_FIELDS: Readonly<Record<string, string>> = {
  [ConnectEvents.JackpotUpdateEvent]: 'id',
  [ConnectEvents.JackpotWinEvent]: 'instance_id',
};

/** The client as seen from one source and its jackpot. */
export class ClientWithSource {
  constructor(
    readonly source_id: string,
    readonly instance_id: string,
    private readonly client: ThrillConnect,
  ) {}

  getJackpot(gameCode?: string) {
    return this.client.request().getJackpotForSource(this.source_id, gameCode);
  }

  optIn(optIn: boolean, value?: number, currency?: string, linked?: boolean) {
    return this.client.request().optIntoInstance(this.instance_id, optIn, value, currency, linked);
  }

  getTickers() {
    return this.client.request().getTickers(this.instance_id);
  }

  getLatestWinners(brandId?: string, limit?: number) {
    return this.client.request().getLatestWinners(this.instance_id, brandId, limit);
  }

  getLatestPotWinners(brandId?: string, limit?: number) {
    return this.client.request().getLatestPotWinners(this.instance_id, brandId, limit);
  }

  getOptInStatus(gameCode?: string) {
    return this.client.request().getOptInStatusForSource(this.source_id, gameCode);
  }

  /** Returns what `off` needs. */
  on(event: string, handler: EventHandler): EventHandler {
    const own = this.onlyOwn(event, handler);
    this.client.on(event, own);
    return own;
  }

  once(event: string, handler: EventHandler): EventHandler {
    const own = this.onlyOwn(event, (data) => {
      this.client.off(event, own);
      return handler(data);
    });
    this.client.on(event, own);
    return own;
  }

  off(event: string, handler?: EventHandler): void {
    this.client.off(event, handler);
  }

  private onlyOwn(event: string, handler: EventHandler): EventHandler {
    const field = INSTANCE_FIELDS[event];
    if (!field) return handler;
    return (data: Record<string, unknown>) =>
      data[field] === this.instance_id ? handler(data as never) : undefined;
  }
}
