export { startJackpots } from './start';
export { useThrillTechEngine } from './use-thrill-tech-engine';
