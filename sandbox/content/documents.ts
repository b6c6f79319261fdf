import type { StaticContentElement, StaticPage } from '../../src/core/static-config/types';

interface Document {
  title: string;
  opening: string;
  sections: [heading: string, text: string][];
}

/** What the operator has to tell every player, by the name of its page. */
const documents: Record<string, Document> = {
  'privacy-policy': {
    title: 'Privacy policy',
    opening: 'We keep what we need to run your account and to keep gambling fair, and nothing else.',
    sections: [
      [
        'What we keep',
        'Your name, address, date of birth and contact details; your payments, bets and limits.',
      ],
      [
        'Who sees it',
        'Our staff, the payment providers that you choose, and authorities where the law says so.',
      ],
      ['How long', 'Five years after you close your account. Until then you can ask for a copy at any time.'],
    ],
  },
  'bonus-policy': {
    title: 'Bonus policy',
    opening: 'A bonus is bonus money: it becomes yours to withdraw once you have wagered it.',
    sections: [
      [
        'Wagering',
        'Stakes of thirty times the bonus, within thirty days. Your dashboard shows how far you are.',
      ],
      ['Highest stake', 'While a bonus is active, a single stake may not exceed 5 in your currency.'],
      ['Turning it down', 'You can drop a bonus at any time; what is left of it goes, your own money stays.'],
    ],
  },
  'responsible-gambling': {
    title: 'Responsible gambling',
    opening: 'Gambling should stay a pastime. These tools help it to.',
    sections: [
      [
        'Limits',
        'Set how much you deposit, stake or lose in a day, a week or a month. Stricter limits hold at once.',
      ],
      [
        'Pauses',
        'Close your account for a day, a month or for good. Nobody can open it before the time is up.',
      ],
      [
        'Somebody to talk to',
        'If you play to win back what you have lost, talk to us or to a helpline near you.',
      ],
    ],
  },
  'jackpots-faq-tnc': {
    title: 'Jackpots',
    opening: 'Opt in, play as always, and a small part of each stake gives you a chance at every jackpot.',
    sections: [
      [
        'What does it cost?',
        'A few cents for each bet, shown before you opt in. You can opt out at any time.',
      ],
      ['How is it paid?', 'In full and at once, into your balance, free of wagering.'],
    ],
  },
};

const element = (type: string, props: StaticContentElement['props']): StaticContentElement => ({
  type,
  props,
});

/** The page as a tree of content blocks. */
export function buildStaticPage(name: string): StaticContentElement[] | undefined {
  const document = documents[name];
  if (!document) return undefined;
  const { title, opening, sections } = document;
  const texts = [
    `<h2>${title}</h2><p>${opening}</p>`,
    ...sections.map(([heading, text]) => `<h3>${heading}</h3><p>${text}</p>`),
  ];
  return [element('Page', { children: texts.map((content) => element('Text', { content })) })];
}

/** What only the richer form of a page has. */
const moreOf: Record<string, StaticContentElement[]> = {
  'bonus-policy': [
    element('Table', {
      children: [
        element('TableComponent', {
          order: ['game', 'share'],
          columns: { game: 'Game', share: 'Counts' },
          data: [
            { game: 'Slots', share: '100%' },
            { game: 'Live casino', share: '10%' },
          ],
        }),
      ],
    }),
  ],
  'responsible-gambling': [
    element('List', {
      children: [
        element('ListComponent', {
          numbered: true,
          items: ['Decide what you can spend', 'Set a limit', 'Take breaks'].map((step) => ({ name: step })),
        }),
      ],
    }),
    element('Faq', {
      children: [
        element('FaqComponent', {
          items: [
            { question: 'When does a new limit hold?', answer: '<p>A stricter one at once.</p>' },
            { question: 'Can I end a pause early?', answer: '<p>No, and neither can we.</p>' },
          ],
        }),
      ],
    }),
    element('LineCta', {
      children: [
        element('span', { text: 'Is something else on your mind?' }),
        element('Link', { to: '/faq', message: 'Find an answer' }),
      ],
    }),
  ],
};

/** The same page as search engines are served it. */
export function buildSeoPage(name: string): StaticPage[] | undefined {
  const document = documents[name];
  if (!document) return undefined;
  const { title, opening, sections } = document;
  const paragraph = (tag: string, heading: string, text: string) =>
    element('Paragraph', { children: [element(tag, { text: heading }), element('p', { text })] });
  const children = [
    paragraph('h1', title, opening),
    ...sections.map(([heading, text]) => paragraph('h2', heading, text)),
    ...(moreOf[name] ?? []),
  ];
  return [{ ROOT: element('Root', { children }) }];
}
