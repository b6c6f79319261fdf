export { AllTimeHighsCard } from './AllTimeHighsCard';
export { UserDashboardAllTimeHighs } from './UserDashboardAllTimeHighs';
