export { PromoTournamentWidget } from './PromoTournamentWidget';
export { TournamentsWidget } from './TournamentsWidget';
export { UserDashboardTournaments } from './UserDashboardTournaments';
