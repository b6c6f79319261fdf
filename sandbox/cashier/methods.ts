import { inWordsOf, marketOf } from '../content/languages';
import type { Player } from '../world/players';

type Method = readonly [id: string, name: string, hint: string];

const deposit: Method[] = [
  ['card', 'Card', 'Debit or credit'],
  ['bank', 'Northbank', 'Straight from your account'],
];
const upi: Method = ['upi', 'UPI', 'Any UPI app'];
const withdrawal: Method[] = [
  ['bank', 'Northbank', 'To your account'],
  ['card', 'Card', 'Debit or credit'],
];

/** How a player can pay and be paid, in their language. */
export const methodsFor = ({ countryCode, language }: Player) =>
  inWordsOf(marketOf(language), {
    deposit: countryCode === 'IN' ? [...deposit, upi] : deposit,
    withdrawal,
  });
