export interface ConvertedAmount {
  value: number;
  currency: string;
}

export interface ThrillTechPot {
  id: string;
  /** In the jackpot's currency. */
  currentValue: number;
  isProgressive: boolean;
  userConvertedData: ConvertedAmount;
}

export interface ThrillTechJackpot {
  /** Instance id. */
  id: string;
  status: string;
  currency: string;
  pots: ThrillTechPot[];
  jackpotType: string;
  /** Milliseconds since the epoch. */
  lastFetched: number;
  /** Pushed over the socket, or polled. */
  dataSource: 'ws' | 'api';
}

export interface ThrillTechOptInState {
  optedIn: boolean;
  lastUpdated?: string | number;
  contributionCount?: number;
  contributionValue?: number;
  /** Chosen contribution by currency code. */
  contributionPreferences?: Record<string, number>;
}

export interface ThrillTechWinner {
  winPotId: string;
  winAmount: number;
  jackpotCurrency: string;
  userId: string;
  /** Milliseconds since the epoch. */
  timestamp: number;
  brandId: string;
  userConvertedData: ConvertedAmount;
}

export interface ThrillTechWin {
  timestamp: number;
  seed?: string;
  userId: string;
  brandId: string;
  amount: number;
  currency: string;
  jackpotInstanceId: string;
  potId: string;
  communityWinners?: unknown;
  sourceId?: string;
  winWithheld?: boolean;
  currencyMultipliers?: Record<string, number>;
  gamesInJackpot?: string[];
  jackpotName?: string;
  userConvertedData: ConvertedAmount;
}
