export { JackpotButton } from './JackpotButton';
export { JackpotDrawer } from './JackpotDrawer';
export { useJackpotsNeeded } from './needs';
export { startJackpots } from './start';
export { useJackpotGame } from './use-jackpot-game';
export { useThrillTech } from './use-thrill-tech';
export { useThrillTechEngine } from './use-thrill-tech-engine';
