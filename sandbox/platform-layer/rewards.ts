import { dropBonus, grantBonus } from '../back-office/bonuses';
import { changeBalance } from '../back-office/funds';
import { cashbacks, instantBonuses, rewards } from '../content/rewards';
import type { Player } from '../world/players';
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
    ).map(({ isWithdrawn, ...reward }) => reward),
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
