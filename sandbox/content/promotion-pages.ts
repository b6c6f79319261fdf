/*
 * Assembles the page of a promotion as a tree of typed elements under one root. The slug ties the
 * parts together: it picks the texts, the promotion of the market, the tag of the games shown and,
 * for some, a reference to a raffle, tournament or hall of fame. Texts come in the market's
 * language, with their amounts put into its currency before they are wrapped in HTML.
 */
import type { GameRecord } from '../../src/api/platform-layer/games';
import type { StaticContentElement, StaticPage } from '../../src/core/static-config/types';
import { inMoneyOf, languageOf, type Market } from './languages';
import { commonTexts, promotionTexts } from './promotion-texts';
import { promotionsOf } from './promotions';

/** Tags of the games that count. */
const gameTags: Record<string, string> = {
  welcome: 'orchard',
  'lantern-festival': 'lantern',
  'orchard-race': 'orchard',
  'friday-spins': 'sea',
  'table-evening': 'roulette',
  'crown-drops': 'gems',
  'rocket-week': 'crash',
  'wall-of-the-week': 'orchard',
};

/** The live part of a page: what it is about. */
const references: Record<string, StaticContentElement['props']> = {
  'lantern-festival': {
    reference: 'RaffleComponent',
    meta: [{ type: 'LIST_FIELD_COMPONENT', content: [201] }],
  },
  'orchard-race': {
    reference: 'TournamentsComponent',
    meta: [{ key: 'tournamentId', content: '301' }],
  },
  'wall-of-the-week': {
    reference: 'HallOfFameComponent',
    meta: [{ key: 'hallOfFameId', content: '401' }],
  },
  'rocket-week': {
    reference: 'HallOfFameComponent',
    meta: [{ key: 'hallOfFameId', content: '402' }],
  },
};

const element = (type: string, props: StaticContentElement['props']): StaticContentElement => ({
  type,
  props,
});
/**
 * The content goes in as markup, unescaped, so a text with a bare < or & would be read as HTML.
 */
const html = (content: string) => element('Text', { content });

/** The page behind a promotion, as the operator's editors publish it. */
export function buildPromotionPage(
  slug: string,
  market: Market,
  games: readonly GameRecord[],
): StaticPage[] | undefined {
  const language = languageOf(market);
  const common = commonTexts[language];
  const texts = promotionTexts[slug]?.[language];
  // Taken from the market's own list: a promotion that has texts but is not offered there yields
  // no page.
  const promotion = promotionsOf(market).find((one) => one.slug === slug);
  if (!texts || !promotion) return undefined;

  // Used for description, steps and prizes. '{100}' becomes C$100 in Canada and, at ten to the
  // euro, kr1,000 in Norway.
  const money = (text: string) => inMoneyOf(market, text);
  const { description, steps, prizes } = texts;
  // The first twelve with the slug's tag, in the order given. A slug without a tag, such as
  // 'welcome-night-readers', compares with undefined and finds no games.
  const counting = games
    .filter(({ tags }) => tags?.some(({ name }) => name === gameTags[slug]))
    .slice(0, 12)
    .map(({ id }) => ({ id }));
  // One bar for each call to action, none if the promotion has none. Only a link that is exactly
  // '/register' gets the message for newcomers.
  const bars = Object.values(promotion.ctas ?? {}).map(({ body }) =>
    element('FloatingBanner', {
      message: body?.link === '/register' ? common.joinMessage : common.playMessage,
      cta: { url: body?.link, label: body?.name },
      floatingBannerTags: body?.tags,
    }),
  );
  // The order here is the order on the page. Reference and prizes are spread from lists that may
  // be empty, so a promotion without them leaves no blank element behind.
  const children = [
    html(`<p>${money(description)}</p>`),
    ...(references[slug] ? [element('Reference', references[slug])] : []),
    html(`<h3>${common.howItWorks}</h3><ol>${steps.map((step) => `<li>${money(step)}</li>`).join('')}</ol>`),
    ...(prizes
      ? [
          html(`<h3>${common.prizes}</h3>`),
          element('TableBlock', {
            order: ['place', 'prize'],
            columns: { place: common.place, prize: common.prize },
            data: prizes.map(([place, prize]) => ({ place, prize: money(prize) })),
          }),
        ]
      : []),
    element('GameThumbnails', { gameIds: counting }),
    html(`<p>${common.responsible}</p>`),
    ...bars,
  ];
  return [{ ROOT: element('PromotionRoot', { children }) }];
}
