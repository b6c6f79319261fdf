import { inWordsOf, type Market } from './languages';
import { addressOfMark } from './marks';

/** What closes the pages of the website and of the app. */
export function footerOf(market: Market) {
  const mark = (drawing: string, link?: { name: string; url: string }) => ({
    image: { src: addressOfMark(drawing, market) },
    ...link,
  });
  // Finns pay through their bank only.
  const payments = market.iso2 === 'fi' ? ['northbank'] : ['card', 'northbank'];
  return inWordsOf(market, {
    new_footer_items: [
      {
        type: 'top_section',
        items: [
          {
            type: 'Help',
            items: [
              { label: 'Questions and answers', url: '/faq' },
              { label: 'Help centre', url: 'https://help.zevlora.example' },
              { label: 'Write to us', url: 'mailto:support@zevlora.example' },
            ],
          },
          {
            type: 'Good to know',
            items: [
              { label: 'Terms and conditions', url: '/terms-and-conditions' },
              { label: 'Privacy policy', url: '/privacy-policy' },
              { label: 'Bonus policy', url: '/bonus-policy' },
              { label: 'Responsible gambling', url: '/responsible-gambling' },
            ],
          },
        ],
      },
      { type: 'payment_providers', items_per_row: 2, items: payments.map((bank) => mark(bank)) },
      {
        type: 'certificates',
        items_per_row: 2,
        items: [
          {
            items: [
              mark('licence', { name: 'Licensed', url: 'https://licences.example/zevlora' }),
              mark('helpline', { name: 'Helpline', url: 'https://helpline.example' }),
              mark('adults'),
            ],
          },
        ],
      },
      {
        type: 'disclaimer',
        items:
          '<p>Play responsibly. When it stops being fun, the helpline listens, free of charge, day and night.</p><p>Licensed by the Harbour Gaming Authority. This operator is invented, and so is the authority.</p>',
      },
    ],
  });
}
