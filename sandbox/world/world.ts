import type { Settings } from '../../tools/seal';
import { homeVisitor, type Visitor } from './localisation';
import { type Player, seedPlayers } from './players';
import { Trouble } from './trouble';

/** Everything the operator knows: kept in memory, gone with the process. */
export class World {
  origin = '';
  visitor: Visitor = homeVisitor;
  players: Player[] = seedPlayers();
  readonly trouble = new Trouble();

  constructor(public settings: Settings) {}

  /** Builds carry the address of their operator: here it is wherever this server listens. */
  moveTo(origin: string): void {
    const { host = '', ...common } = this.settings.appConfig.common ?? {};
    const moved = JSON.stringify({ host, ...common }).replaceAll(host, origin);
    this.settings = { ...this.settings, appConfig: { common: JSON.parse(moved) } };
    this.origin = origin;
  }

  get secretKey(): string {
    return this.settings.appConfig.common?.SECRET_KEY ?? '';
  }

  /** Back to the first morning: each journey starts from it. */
  reset(): void {
    this.visitor = homeVisitor;
    this.players = seedPlayers();
    this.trouble.clear();
  }
}
