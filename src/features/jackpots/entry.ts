export { UserDashboardJackpotWidget, UserDashboardJackpotWinnersFeed } from './dashboard/sections';
export { JackpotButton } from './JackpotButton';
export { JackpotDrawer } from './JackpotDrawer';
export { useJackpotsNeeded } from './needs';
export { useJackpotGame } from './use-jackpot-game';
export { useThrillTech } from './use-thrill-tech';
