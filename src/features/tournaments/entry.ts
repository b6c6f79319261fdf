export { PromoTournamentWidget } from './PromoTournamentWidget';
export { UserDashboardTournaments } from './UserDashboardTournaments';
