import { OCR_CHECK_TAGS } from '#/constants/bonuses';
import type { BritePnpConfig, RoundUpRange } from './app-config';

/** Rounding step of a suggested bank deposit. */
export const BRITE_AMOUNTS_ROUND_UP: RoundUpRange<number>[] = [
  { rangeMax: 49, value: 5 },
  { rangeMax: 99, value: 10 },
  { rangeMax: 999, value: 100 },
  { rangeMax: 'default', value: 500 },
];

/** Share of the withdrawable amount that is preset for a bank withdrawal; small amounts have no rule. */
export const BRITE_WITHDRAWAL_AMOUNT_ROUND_UP: RoundUpRange<{ percentage: number; round: number }>[] = [
  { rangeMax: 49 },
  { rangeMax: 199, value: { percentage: 50, round: 10 } },
  { rangeMax: 999, value: { percentage: 70, round: 50 } },
  { rangeMax: 'default', value: { percentage: 80, round: 100 } },
];

export const BRITE_CONFIG_FALLBACK: BritePnpConfig = {
  depositRoundUp: BRITE_AMOUNTS_ROUND_UP,
  withdrawalRoundUp: BRITE_WITHDRAWAL_AMOUNT_ROUND_UP,
  defaultAmount: 150,
  amountButtons: [50, 100, 250, 500],
  labels: [],
  backgroundImage: {},
};

/** Tags that show that a credit or identity check has taken place, whatever its outcome. */
export const CREDIT_CHECK_ASSOCIATED_TAGS_FALLBACK: string[] = [
  OCR_CHECK_TAGS.ONTARIO_CHECK_FAIL,
  OCR_CHECK_TAGS.ONTARIO_DUAL_VERIFIED,
  OCR_CHECK_TAGS.ONTARIO_CREDIT_VERIFIED,
  OCR_CHECK_TAGS.ONTARIO_CREDIT_FAIL,
  OCR_CHECK_TAGS.ONTARIO_CHECK_PASS,
  OCR_CHECK_TAGS.ONTARIO_CHECK_PENDING,
  OCR_CHECK_TAGS.ONTARIO_OCR_VERIFIED,
];
