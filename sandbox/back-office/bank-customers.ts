import type { Player } from '../world/players';
import type { World } from '../world/world';

/** What a bank tells of a customer. */
export type BankCustomer = Required<Pick<Player, 'firstName' | 'lastName' | 'dob'>>;

/** The bank does not tell how to reach its customer: the account begins with a placeholder for the e-mail address. */
export function joinByBank(world: World, customer: BankCustomer, language: string): Player {
  const player = world.addPlayer({
    ...customer,
    countryCode: 'FI',
    language,
    jurisdiction: 'finland',
  });
  player.email = `${player.id}@${world.settings.partnerID}.com`;
  return player;
}
