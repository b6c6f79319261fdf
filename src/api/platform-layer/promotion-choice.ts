import { foreignTags, hasTag, isWebOnly } from '#/core/requests/content-tags';
import { flag, id, list, record, type Served, table, text } from '#/core/served/shapes';

const tag = record({ name: text }, ['name']);

const callToAction = record({
  id,
  body: record({ type: text, mode: text, name: text, link: text, tags: list(tag) }),
});
export type CallToAction = Served<typeof callToAction>;

export const promotion = record(
  {
    id,
    slug: text,
    name: text,
    title: text,
    caption: text,
    /** HTML. */
    description: text,
    image: record({ mobile: text, desktop: text }),
    isOngoing: flag,
    ongoingStatus: text,
    expiresAt: text,
    ctas: table(callToAction),
    tags: list(tag),
    isWelcomeOffer: flag,
    affiliateIds: list(text),
    bonusId: id,
    /** Where its page lies on the static-files origin. */
    publishPath: text,
    terms: record({ hasTerms: flag, content: text }),
  },
  ['id'],
);
export type Promotion = Served<typeof promotion>;

/** The affiliate's own welcome offer, else the first; players see one at most. */
export function getWelcomeOffer(
  promotions: readonly Promotion[],
  affiliateId?: string | null,
): Promotion | undefined {
  const offers = promotions.filter(({ isWelcomeOffer }) => isWelcomeOffer);
  const ownOffer = affiliateId && offers.find(({ affiliateIds }) => affiliateIds?.includes(affiliateId));
  return ownOffer || offers[0];
}

export const filterCtasByTagNames = (
  ctas: Record<string, CallToAction>,
  tagNames: readonly string[],
): Record<string, CallToAction> =>
  Object.fromEntries(Object.entries(ctas).filter(([, { body }]) => !hasTag(body?.tags, tagNames)));

/** What of the answer is meant for this player in this app. */
export function choosePromotions(
  promotions: readonly Promotion[],
  { isLoggedIn, affiliateId }: { isLoggedIn: boolean; affiliateId?: string | null },
): Promotion[] {
  const forApp = promotions.filter(({ tags }) => !isWebOnly(tags));
  // Not among all: an offer for the web only would leave the app without any.
  const welcomeOffer = getWelcomeOffer(forApp, affiliateId);

  return forApp
    .filter(({ isWelcomeOffer, id }) => !isWelcomeOffer || id === welcomeOffer?.id)
    .map((promotion) => ({
      ...promotion,
      ctas: filterCtasByTagNames(promotion.ctas ?? {}, foreignTags(isLoggedIn)),
    }));
}
