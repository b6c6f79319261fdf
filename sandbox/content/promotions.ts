/*
 * Turns short sketches of offers into full promotion records for one market. The market's language
 * picks the texts, and the slug ties a sketch to its texts, picture and publish path. Expiry times
 * are worked out once, as the module loads, so later calls repeat the same ones.
 */
import type { Promotion } from '../../src/api/platform-layer/promotion-choice';
import type { AsWritten } from './as-written';
import { inHours } from './dates';
import { inMoneyOf, languageOf, type Market } from './languages';
import { commonTexts, promotionTexts } from './promotion-texts';

type Label = 'join' | 'deposit' | 'play';
type Audience = 'logged-in' | 'logged-out';

interface Sketch extends Partial<AsWritten<Promotion>> {
  id: number;
  slug: string;
  /**
   * In the order shown: the first becomes `cta1`, the second `cta2`. Without an audience the
   * button gets an empty list of tags.
   */
  buttons?: [label: Label, link: string, audience?: Audience][];
}

const join: [Label, string, Audience] = ['join', '/register', 'logged-out'];
const deposit: [Label, string, Audience] = ['deposit', '/deposit', 'logged-in'];
const play = (link: string): [Label, string, Audience] => ['play', link, 'logged-in'];

const sketches: Sketch[] = [
  { id: 501, slug: 'welcome', isWelcomeOffer: true, affiliateIds: [], buttons: [join, deposit] },
  {
    id: 502,
    slug: 'welcome-night-readers',
    isWelcomeOffer: true,
    affiliateIds: ['77'],
    buttons: [join, deposit],
  },
  {
    id: 503,
    slug: 'lantern-festival',
    isOngoing: false,
    expiresAt: inHours(96),
    buttons: [join, play('/casino')],
  },
  {
    id: 504,
    slug: 'orchard-race',
    isOngoing: false,
    expiresAt: inHours(30),
    buttons: [join, play('/casino')],
  },
  { id: 506, slug: 'friday-spins', buttons: [join, deposit] },
  { id: 507, slug: 'table-evening', buttons: [join, play('/live-casino')] },
  { id: 508, slug: 'crown-drops', buttons: [join, play('/casino')] },
  {
    id: 509,
    slug: 'rocket-week',
    isOngoing: false,
    expiresAt: inHours(150),
    buttons: [join, play('/crash-games')],
  },
  {
    id: 510,
    slug: 'wall-of-the-week',
    isOngoing: false,
    expiresAt: inHours(108),
    buttons: [join, play('/casino')],
  },
  { id: 505, slug: 'desktop-only', tags: [{ name: 'display:web-only' }] },
];

/** The operator's offers as a market's players read them. */
export function promotionsOf(market: Market): AsWritten<Promotion>[] {
  const language = languageOf(market);
  const common = commonTexts[language];
  // With neither code set this gives `en_ROW`. It goes into the publish path only; the language of
  // the texts comes from `languageOf`.
  const locale = `${market.iso2 ?? 'en'}_${market.market ?? 'ROW'}`;
  // Buttons are taken out here so that the closing spread of the sketch cannot carry them into the
  // record. That spread comes last and beats the defaults: `isOngoing: false` replaces `true`, and
  // the tags of `desktop-only` replace the whole default list, authentication tag included.
  return sketches.map(({ buttons = [], ...sketch }) => {
    const texts = promotionTexts[sketch.slug]?.[language];
    // The default spares `inMoneyOf` an undefined text when a slug has no entry in the market's
    // language.
    const money = (text = '') => inMoneyOf(market, text);
    return {
      name: texts?.name,
      title: money(texts?.title),
      caption: texts?.caption,
      description: `<p>${money(texts?.description)}</p>`,
      image: { mobile: `/promotions/${sketch.slug}.jpg`, desktop: `/promotions/${sketch.slug}.jpg` },
      isOngoing: true,
      tags: [{ name: 'display:both' }, { name: 'authentication:all' }],
      publishPath: `/promotions/${sketch.slug}_${locale}.json`,
      terms: { hasTerms: true, content: common.terms },
      ctas: Object.fromEntries(
        buttons.map(([label, link, audience], index) => [
          `cta${index + 1}`,
          {
            id: index + 1,
            body: {
              type: 'primary',
              mode: 'full',
              name: common[label],
              link,
              tags: audience ? [{ name: `authentication:${audience}` }] : [],
            },
          },
        ]),
      ),
      ...sketch,
    };
  });
}
