/** A reward as the platform layer offers it. */
export interface RewardRecord {
  code?: string;
  bonusId: number | string;
  type?: string;
  qualification?: string;
  order?: number;
  id: number | string;
  minDeposit?: number;
  maxOffer?: number;
  thumbnail?: string;
  name?: string;
  header?: string;
  content?: string;
  description?: string;
  validityDays?: number;
  terms?: string;
  hasTerms?: boolean;
  hasBoostedOffer?: boolean;
  isWelcomeOffer?: boolean;
  boostedOffer?: { description?: string; hours?: number; minutes?: number; seconds?: number } | null;
  game?: { id: number | string; slug: string } | null;
  promotion?: number | string;
}

export type Bonus = ReturnType<typeof Bonus>;

/** The reward in the form in which the whole app works with it. */
export function Bonus(reward: RewardRecord) {
  const { thumbnail, boostedOffer, game } = reward;
  return {
    bonusCode: reward.code,
    bonusId: reward.bonusId,
    bonusType: reward.type,
    bonusQualification: reward.qualification,
    order: reward.order,
    id: reward.id,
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
