export { ThrillConnect } from './client';
export { type JackpotSetting, ThrillTechEngine, type ThrillTechEngineConfig } from './engine';
export * from './engine-events';
export type { PlayerContext } from './protocol';
export type {
  ConvertedAmount,
  ThrillTechJackpot,
  ThrillTechOptInState,
  ThrillTechPot,
  ThrillTechWin,
  ThrillTechWinner,
} from './records';
