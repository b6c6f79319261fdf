export type {
  ConvertedAmount,
  ThrillTechJackpot,
  ThrillTechOptInState,
  ThrillTechPot,
  ThrillTechWin,
  ThrillTechWinner,
} from './records';
