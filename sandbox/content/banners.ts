import type { Banner, BannerItem } from '../../src/api/platform-layer/promotions';
import type { AsWritten } from './as-written';
import { inMoneyOf, type Language, languageOf, type Market } from './languages';

interface SlideTexts {
  above: string;
  heading: string;
  below: string;
  button: string;
}

interface Texts {
  slides: Record<string, SlideTexts>;
  ticker: string[];
}

const texts: Record<Language, Texts> = {
  en: {
    slides: {
      welcome: {
        above: 'Welcome to Zevlora',
        heading: 'Your first deposit counts double',
        below: 'Up to {100}, and 50 spins on top',
        button: 'Join now;It takes a minute',
      },
      'lantern-festival': {
        above: 'Lantern festival',
        heading: '{20000} in the harbour',
        below: 'A thousand lanterns win on Sunday',
        button: 'See the raffle',
      },
      'orchard-race': {
        above: 'The orchard race',
        heading: 'Three evenings, {5000} to share',
        below: 'Small stakes race too',
        button: 'See the race',
      },
    },
    ticker: [
      'Paid out in minutes',
      'Help around the clock',
      'Licensed and checked',
      '600 games, new ones weekly',
    ],
  },
  fi: {
    slides: {
      welcome: {
        above: 'Tervetuloa Zevloraan',
        heading: 'Ensimmäinen talletus tuplana',
        below: 'Enintään {100} ja 50 kierrosta päälle',
        button: 'Liity nyt;Minuutti riittää',
      },
      'lantern-festival': {
        above: 'Lyhtyjuhla',
        heading: '{20000} satamassa',
        below: 'Tuhat lyhtyä voittaa sunnuntaina',
        button: 'Katso arvonta',
      },
      'orchard-race': {
        above: 'Hedelmätarhan kisa',
        heading: 'Kolme iltaa, jaossa {5000}',
        below: 'Pienelläkin panoksella pärjää',
        button: 'Katso kisa',
      },
    },
    ticker: [
      'Voitot tilillä minuuteissa',
      'Apua kellon ympäri',
      'Luvallinen ja valvottu',
      '600 peliä, uusia joka viikko',
    ],
  },
  fr: {
    slides: {
      welcome: {
        above: 'Bienvenue chez Zevlora',
        heading: 'Votre premier dépôt compte double',
        below: "Jusqu'à {100}, et 50 tours en plus",
        button: "S'inscrire;Une minute suffit",
      },
      'lantern-festival': {
        above: 'Fête des lanternes',
        heading: '{20000} dans le port',
        below: 'Mille lanternes gagnent dimanche',
        button: 'Voir le tirage',
      },
      'orchard-race': {
        above: 'La course du verger',
        heading: 'Trois soirées, {5000} à partager',
        below: 'Les petites mises ont leurs chances',
        button: 'Voir la course',
      },
    },
    ticker: [
      'Payé en quelques minutes',
      'De l’aide jour et nuit',
      'Autorisé et contrôlé',
      '600 jeux, et des nouveaux chaque semaine',
    ],
  },
};

const icons = ['clock', 'chat', 'check', 'star'];

/** What visitors see first. */
export function bannersOf(market: Market): AsWritten<Banner>[] {
  const { slides, ticker } = texts[languageOf(market)];
  const money = (text: string) => inMoneyOf(market, text);
  const [first, ...others] = Object.entries(slides).map(
    ([offer, { above, heading, below, button }]): AsWritten<BannerItem> => ({
      affiliateIds: [],
      items: [
        {
          id: 1,
          type: 'IMAGE_LIST_COMPONENT',
          content: { images: [{ device: 'app', src: `/banners/${offer}.jpg` }] },
        },
        { id: 2, type: 'TEXT_COMPONENT', position: 0, content: `<h4>${above}</h4>` },
        { id: 3, type: 'TEXT_COMPONENT', position: 1, content: `<h1>${money(heading)}</h1>` },
        { id: 4, type: 'TEXT_COMPONENT', position: 2, content: `<p>${money(below)}</p>` },
        {
          id: 5,
          type: 'BUTTON_COMPONENT',
          content: {
            name: button,
            link: offer === 'welcome' ? '/register' : `/promotions/${offer}`,
            mode: 'full',
            position: 'center',
            type: 'primary',
          },
        },
      ],
    }),
  );
  const band = {
    id: 6,
    type: 'TICKER_COMPONENT',
    content: {
      movementSpeed: 1,
      items: ticker.map((name, position) => ({
        name,
        position,
        icon: { src: `/icons/${icons[position]}.svg` },
      })),
    },
  };
  return [
    {
      id: 601,
      slug: 'welcome-banner',
      bannerItems: first ? [{ ...first, items: [...first.items, band] }, ...others] : [],
    },
    { id: 602, slug: 'empty-banner', bannerItems: [] },
  ];
}
