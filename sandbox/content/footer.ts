const logo = (name: string) => ({ image: { src: `/icons/${name}-light.svg` } });

/** What closes the pages of the website and of the app. */
export const footer = {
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
    { type: 'payment_providers', items: ['wallet', 'deposit', 'clock'].map(logo) },
    {
      type: 'certificates',
      items: [{ items: [logo('shield'), { ...logo('check'), url: 'https://licences.example/zevlora' }] }],
    },
    { type: 'disclaimer', items: '<p>18+. Play responsibly. This operator is invented.</p>' },
  ],
};
