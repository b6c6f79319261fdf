import { dropBonus, grantBonus } from '../back-office/bonuses';
import { changeBalance } from '../back-office/funds';
import { cashbacks, instantBonuses, rewards } from '../content/rewards';
import type { Player } from '../world/players';
import type { World } from '../world/world';
import { type Call, forPlayer, type LayerHandlers, LayerRefusal, pageOf } from './answers';

const isOpen = ({ taken }: Player, kind: string) => {
  return ({ bonusId }: { bonusId: number | string }) => !taken.has(`${kind} ${bonusId}`);
};

/** Refusals of offers come inside successful answers. */
const refuse = (errorCode: number) => new LayerRefusal({ errorCode }, 200);

function takeReward(player: Player, { body }: Call) {
  const reward = rewards
    .filter(isOpen(player, 'reward'))
    .find(({ bonusId }) => String(bonusId) === String(body.bonusId));
  if (!reward) throw refuse(70002);
  if (reward.isWithdrawn) throw refuse(70004);
  player.taken.add(`reward ${reward.bonusId}`);
  return reward;
}

/** What comes on top of a deposit that was made with the code of an offer. */
export function addDepositBonus(world: World, player: Player, deposited: number, code?: string): void {
  const offer = rewards.filter(isOpen(player, 'reward')).find((reward) => code && reward.code === code);
  const { bonusId, percentage, minDeposit = 0, maxOffer = 0 } = offer ?? {};
  if (!percentage || deposited < Number(minDeposit)) return;
  player.taken.add(`reward ${bonusId}`);
  grantBonus(world, player, Math.round(Math.min(deposited * percentage, maxOffer * 100)));
}

function findCashback(player: Player, { body }: Call) {
  const cashback = cashbacks
    .filter(isOpen(player, 'cashback'))
    .find(
      ({ bonusId, campaignId }) =>
        String(bonusId) === String(body.bonusId) && String(campaignId) === String(body.campaignId),
    );
  if (!cashback) throw refuse(70002);
  return cashback;
}

export const rewardHandlers: LayerHandlers = {
  'GET /reward': ({ player }) =>
    (player
      ? rewards.filter(isOpen(player, 'reward'))
      : rewards.filter(({ isWelcomeOffer }) => isWelcomeOffer)
    ).map(({ isWithdrawn, percentage, ...reward }) => reward),
  'POST /reward/claim': forPlayer((player, call) => {
    const { maxOffer } = takeReward(player, call);
    grantBonus(call.world, player, maxOffer * 100);
    return {};
  }),
  'POST /reward/forfeit': forPlayer((player, call) => {
    const { bonusId } = call.body;
    // An offer that was not taken, or a bonus that runs.
    if (player.bonuses.some(({ ecrBonusId }) => String(ecrBonusId) === bonusId)) {
      dropBonus(call.world, player, bonusId);
    } else {
      takeReward(player, call);
    }
    return {};
  }),
  'GET /instantbonus': ({ query }) => pageOf(instantBonuses, query),

  'GET /cashback': ({ player }) =>
    player
      ? cashbacks.filter(isOpen(player, 'cashback')).map((cashback) => ({
          ...cashback,
          optinAt: player.joined.has(`cashback ${cashback.bonusId}`) ? new Date().toISOString() : null,
        }))
      : [],
  'POST /cashback/optin': forPlayer((player, call) => {
    player.joined.add(`cashback ${findCashback(player, call).bonusId}`);
    return {};
  }),
  'POST /cashback/claim': forPlayer((player, call) => {
    const { bonusId, isClaimableOfferValid, progress } = findCashback(player, call);
    if (!isClaimableOfferValid) throw refuse(70004);
    player.taken.add(`cashback ${bonusId}`);
    changeBalance(call.world, player, progress.eligibleAward * 100, 'CASHBACK');
    return {};
  }),
};
