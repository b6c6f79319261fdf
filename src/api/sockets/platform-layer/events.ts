import { anything, currency, id, number, record, type Served, text } from '#/core/served/shapes';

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

/** One of the player's notices has changed; `props` go by the type. */
export const notificationUpdate = record({ type: text, props: anything });

export const raffleOptIn = record({ args: record({ raffle: id, participating: number }) });

/** A player has won their way into a tier, or to another place in it. */
export const hallOfFameUpdate = record({
  hallOfFame: record({ tierId: id }),
  user: record({ userId: id, initials: text }),
  props: record({
    winAmount: number,
    date: text,
    gameName: text,
    gameSlug: text,
    winMultiplier: number,
    currency,
    newPosition: number,
  }),
});
export type HallOfFameUpdate = Served<typeof hallOfFameUpdate>;

export const hallOfFameActivity = record({ args: record({ id }) });

export const tournamentActivity = record({ tournamentId: id });

export const tournamentPositionChange = record({
  tournament: record({ id }),
  user: record({ userId: id }),
  props: record({ points: number, after: number }),
});

export const tournamentRankChange = record({
  tournament: record({ id }),
  user: record({ userId: id, initials: text }),
  /** `before` is missing for a player who has just entered the ranking. */
  props: record({ points: number, before: number, after: number }),
  tenant: text,
});
