import type { Banner, BannerItem } from '../../src/api/platform-layer/promotions';

const slide = (picture: string, heading: string, button: string, link: string): BannerItem => ({
  affiliateIds: [],
  items: [
    {
      id: 1,
      type: 'IMAGE_LIST_COMPONENT',
      content: { images: [{ device: 'app', src: `/banners/${picture}.jpg` }] },
    },
    { id: 2, type: 'TEXT_COMPONENT', position: 1, content: `<h2>${heading}</h2>` },
    {
      id: 3,
      type: 'BUTTON_COMPONENT',
      content: { name: button, link, mode: 'full', position: 'center', type: 'primary' },
    },
  ],
});

export const banners: Banner[] = [
  {
    id: 601,
    slug: 'welcome-banner',
    bannerItems: [
      slide('welcome', 'Your first deposit counts double', 'Join now;Takes a minute', '/register'),
      slide('lanterns', '€20,000 in the harbour', 'See the raffle', '/promotions/lantern-festival'),
      {
        items: [
          {
            id: 1,
            type: 'TICKER_COMPONENT',
            content: {
              movementSpeed: 10,
              items: ['Paid out in minutes', 'Help around the clock', 'Licensed and checked'].map(
                (name, position) => ({ name, position, icon: { src: '/icons/tick.svg' } }),
              ),
            },
          },
        ],
      },
    ],
  },
  { id: 602, slug: 'empty-banner', bannerItems: [] },
];
