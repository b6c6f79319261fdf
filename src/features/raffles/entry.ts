export { PromoRaffle } from './PromoRaffle';
export { RaffleCard } from './RaffleCard';
export { RafflesList } from './RafflesList';
export { UserDashboardRaffles } from './UserDashboardRaffles';
