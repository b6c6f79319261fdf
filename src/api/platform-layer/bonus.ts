import { flag, id, idAsGiven, number, record, type Served, text, withDefaults } from '#/core/served/shapes';

export const reward = withDefaults(
  record(
    {
      code: text,
      bonusId: idAsGiven,
      type: text,
      qualification: text,
      order: number,
      id: idAsGiven,
      minDeposit: number,
      maxOffer: number,
      thumbnail: text,
      name: text,
      header: text,
      content: text,
      description: text,
      validityDays: number,
      terms: text,
      hasTerms: flag,
      hasBoostedOffer: flag,
      isWelcomeOffer: flag,
      boostedOffer: record({ description: text, hours: number, minutes: number, seconds: number }),
      game: record({ id, slug: text }),
      promotion: id,
    },
    ['id'],
  ),
  { bonusId: '' },
);
/** A reward as the platform layer offers it. */
export type RewardRecord = Served<typeof reward>;

export type Bonus = ReturnType<typeof Bonus>;

/** The reward in the form in which the whole app works with it. */
export function Bonus(reward: RewardRecord) {
  const { thumbnail, boostedOffer, game } = reward;
  return {
    bonusCode: reward.code,
    bonusId: String(reward.bonusId),
    bonusType: reward.type,
    bonusQualification: reward.qualification,
    order: reward.order,
    id: String(reward.id),
    /** What goes back to the platform layer and to the cashier: numbers or texts, as they came. */
    givenIds: { id: reward.id, bonusId: reward.bonusId },
    minDeposit: reward.minDeposit,
    image: thumbnail,
    name: reward.name,
    offerValue: reward.maxOffer,
    /** Texts in HTML. */
    snippet: {
      image: thumbnail,
      header: reward.header,
      content: reward.content,
      description: reward.description,
      validityDays: reward.validityDays,
      hasTerms: reward.hasTerms,
      hasBoostedOffer: reward.hasBoostedOffer,
      isWelcomeOffer: reward.isWelcomeOffer,
      boostedOffer: {
        description: boostedOffer?.description,
        countdownTimer: {
          hours: boostedOffer?.hours ?? 0,
          minutes: boostedOffer?.minutes ?? 0,
          seconds: boostedOffer?.seconds ?? 0,
        },
      },
      terms: reward.terms,
    },
    url: game?.slug ?? null,
    gameId: game?.id ?? null,
    promotion: reward.promotion,
  };
}
