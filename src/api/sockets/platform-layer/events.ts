/** The events of the platform layer's socket. */
export const OstrixSocketEvents = {
  SessionPing: 'user.session.ping',
  UserSessionInActive: 'user.session.inactive',
  UserLogIn: 'user.authentication.login',
  UserBalanceUpdate: 'user.balance.update',
  RaffleActivityUpdate: 'gamification.raffle.update',
  RaffleOptInActivity: 'gamification.raffle.optin',
  GameCertificateExpired: 'game.certificate.expired',
  PlayerRewardStatusChanged: 'user.bonus.changed',
  PlayerSplashGameStartActivity: 'gamification.splash.start',
  NotificationAreaPing: 'user.notifications.ping',
  NotificationAreaUpdate: 'user.notifications.update',
  GameplaySessionStart: 'game.play.start',
  GameplaySessionPing: 'game.play.ping',
  GameplaySessionEnd: 'game.play.end',
  HallOfFameUpdate: 'gamification.hall_of_fame.update',
  HallOfFameStarted: 'gamification.hall_of_fame.started',
  HallOfFameEnded: 'gamification.hall_of_fame.ended',
  SplashGameNavigationRequest: 'user.navigation.request',
  TournamentStarted: 'gamification.tournament.start',
  TournamentEnded: 'gamification.tournament.end',
  TournamentPlayerPositionChange: 'gamification.tournament.player.position.change',
  TournamentRankChange: 'gamification.tournament.rank.change',
} as const;

type Id = number | string;

/** One of the player's notices has changed; `props` go by the type. */
export interface NotificationUpdate {
  type?: string;
  props?: unknown;
}

export interface RaffleOptIn {
  args?: { raffle?: Id; participating?: number };
}

/** A player has won their way into a tier, or to another place in it. */
export interface HallOfFameUpdate {
  hallOfFame?: { tierId?: Id };
  user?: { userId?: Id; initials?: string };
  props?: {
    winAmount?: number;
    date?: string;
    gameName?: string;
    gameSlug?: string;
    winMultiplier?: number;
    currency?: string;
    newPosition?: number;
  };
}

export interface HallOfFameActivity {
  args?: { id?: Id };
}

export interface TournamentActivity {
  tournamentId?: Id;
}

export interface TournamentPositionChange {
  tournament?: { id?: Id };
  user?: { userId?: Id };
  props?: { points?: number; after?: number };
}

export interface TournamentRankChange {
  tournament?: { id?: Id };
  user?: { userId?: Id; initials?: string };
  /** `before` is null for a player who has just entered the ranking. */
  props?: { points?: number; before?: number | null; after?: number };
  tenant?: string;
}
