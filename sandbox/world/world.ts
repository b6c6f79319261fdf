import { EventEmitter } from 'node:events';
import { setTimeout } from 'node:timers';
import type { MobileAppConfig } from '../../src/core/app-slice/types';
import type { Settings } from '../../tools/seal';
import type { BankHabit, BankTransaction } from '../back-office/bank';
import { seedGames } from '../content/games';
import { seedRivals } from '../content/gamification';
import { seedWins } from '../content/halls-of-fame';
import { JackpotHouse } from '../jackpots/house';
import type { MannerName } from '../manners';
import type { NoticeKind } from '../platform-layer/notices';
import { homeVisitor, type Visitor } from './localisation';
import { newPlayer, type Player, seedPlayers } from './players';
import { Trouble } from './trouble';

export interface ChatMessage {
  from: 'player' | 'support';
  text: string;
}

/** Everything that changes while the operator works. What a new part of the sandbox keeps has its start here. */
class FirstMorning {
  /** Another one begins with each reset. */
  readonly day = {};
  /** How the back ends write what they say. */
  manner: MannerName = 'plain';
  visitor: Visitor = homeVisitor;
  players: Player[] = seedPlayers();
  /** Access tokens, each with the id of the player it lets in. */
  logins = new Map<string, string>();
  refreshTokens = new Map<string, string>();
  /** Tokens of players whose second factor is still to come. */
  pendingLogins = new Map<string, string>();
  games = seedGames();
  rivals = seedRivals();
  jackpots = new JackpotHouse();
  /** What the halls of fame remember of players who are not the sandbox's. */
  othersWins = seedWins();
  /** Back-office session ids, each with the id of its player. */
  sessions = new Map<string, string>();
  /** The back office's cookie of each player's present session, by the player's id. */
  sessionCookies = new Map<string, string>();
  /** With it the bank answers by itself and shows no page. */
  bankHabit?: BankHabit;
  bankTransactions = new Map<string, BankTransaction>();
  /** What was said in the chat, by who said it. */
  chats = new Map<string, ChatMessage[]>();
  /** What the operator switches in the phones' configuration: maintenance, a lock, a minimum version… */
  switches: MobileAppConfig = {};
  /** Milliseconds for each part of an app package that a phone downloads. */
  packagePace = 20;
  trouble = new Trouble();
  protected lastId = 500_000;
}

/** Everything the operator knows: kept in memory, gone with the process. */
export class World extends FirstMorning {
  origin = '';
  /** Where the jackpot company listens. */
  jackpotHost = '';
  /** What the sockets push on. */
  readonly events = new EventEmitter<{
    balance: [player: Player, transactionType: string];
    /** Something has changed that the player's dashboard gives notice of. */
    notice: [player: Player, about: NoticeKind];
    /** A socket event as it goes out, to one player or to everybody. */
    push: [event: string, payload: object, player?: Player];
    /** A round with the player's own money. */
    spin: [player: Player];
    /** Somebody's place in a tournament may have changed. */
    points: [];
    /** The jackpot company breaks off all connections. */
    jackpotsDown: [];
    reset: [];
  }>();

  constructor(public settings: Settings) {
    super();
  }

  /** Each journey starts from the first morning. */
  reset(): void {
    Object.assign(this, new FirstMorning());
    this.events.emit('reset');
  }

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

  /** What is still to come when the world begins anew never happens. */
  later(milliseconds: number, happen: () => void): void {
    const { day } = this;
    setTimeout(() => day === this.day && happen(), milliseconds).unref();
  }

  nextId(): string {
    this.lastId += 1;
    return String(this.lastId);
  }

  findByEmail(email: string): Player | undefined {
    return this.players.find((player) => player.email.toLowerCase() === email.toLowerCase());
  }

  /** Takes the header as it comes: "Bearer " and an access token. */
  findByToken(authorization: string): Player | undefined {
    const id = this.logins.get(authorization.replace(/^Bearer /, ''));
    return this.players.find((player) => player.id === id);
  }

  findBySession(sessionId: string): Player | undefined {
    const id = this.sessions.get(sessionId);
    return this.players.find((player) => player.id === id);
  }

  /** Logs a player out everywhere; their phones hear of it. */
  endSession(player: Player): void {
    this.events.emit('push', 'message', { messageName: 'SessionTerminated' }, player);
    for (const tokens of [this.logins, this.refreshTokens]) {
      for (const [token, id] of tokens) if (id === player.id) tokens.delete(token);
    }
  }

  addPlayer(form: Partial<Player>): Player {
    const player = newPlayer(this.nextId(), form);
    this.players.push(player);
    return player;
  }
}
