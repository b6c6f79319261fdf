import { fireEvent, render, screen } from '@testing-library/react';
import { getLogger } from '#/core/logger/logger';
import { readServed } from '#/core/served/read-served';
import { provideService } from '#/core/services';
import { type FooterBlock, footerConfig } from '#/core/static-config/types';
import { openBrowser } from '#/platform/browser';
import { FooterParser } from './FooterParser';
import { FooterParserLegacy } from './FooterParserLegacy';

jest.mock('#/platform/browser', () => ({ openBrowser: jest.fn(async () => {}) }));

const warnOnce = jest.spyOn(getLogger(), 'warnOnce').mockImplementation(() => {});

const read = (blocks: unknown[]): FooterBlock[] =>
  readServed(footerConfig, { footer_items: blocks }, 'a footer').footer_items ?? [];

test('a broken entry costs only itself, and a section without links that lead anywhere is left out', () => {
  const [block] = read([
    {
      type: 'top_section',
      items: [
        5,
        { type: 'Help', items: [null, { label: 'Questions', url: '/faq' }] },
        { type: 'Elsewhere', items: [{ label: 'Unsafe', url: 'http://example.com' }] },
        { type: 'Hidden', isHidden: true, items: [{ label: 'Questions', url: '/faq' }] },
      ],
    },
  ]);
  render(<FooterParser {...(block as FooterBlock)} />);
  expect(screen.getByText('Help')).toBeTruthy();
  expect(screen.queryByText('Elsewhere')).toBeNull();
  expect(screen.queryByText('Hidden')).toBeNull();
});

test('an older file shows its general links and the questions, and names what it cannot show', () => {
  const links = [
    {
      type: 'general_links',
      items: [{ label: 'Terms', url: '/terms-and-conditions' }, { label: 'Nowhere' }],
    },
    {
      type: 'useful_links',
      items: [
        { label: 'Blog', url: '/blog' },
        { label: 'Questions', url: '/faq' },
        { label: 'More questions', url: '/faq/2' },
      ],
    },
  ];
  for (const block of read([{ type: 'links_section', items: links }, { type: 'review_site_logo' }])) {
    render(<FooterParserLegacy {...block} />);
    if (block.type === 'links_section') {
      expect(screen.getAllByRole('link').map(({ textContent }) => textContent)).toEqual([
        'Terms',
        'Questions',
      ]);
    }
  }
  expect(warnOnce).toHaveBeenCalledWith('[FooterParserLegacy] - Unsupported type: review_site_logo');
});

test('older certificates keep their order, and a proof on the own site opens in the browser', () => {
  provideService('links', { internalLinkCheck: () => true, detectActionByLink: () => null });
  const proof = 'https://zevlora.example/certificates/rng.pdf';
  const [block] = read([
    {
      type: 'certificates',
      items: [
        { image: { src: 'adults.png' } },
        { image: { src: 'rng.png' }, type: 'seal-embedded', name: 'RNG', url: proof },
        { image: { src: 'licence.png' } },
        { image: { src: 'nowhere.png' }, type: 'seal-embedded', name: 'Nowhere', url: '/casino' },
      ],
    },
  ]);
  const { container } = render(<FooterParserLegacy {...(block as FooterBlock)} />);
  const shown = [...container.querySelectorAll('img')].map(({ src }) => /(\w+)\.png/.exec(src)?.[1]);
  expect([...new Set(shown)]).toEqual(['adults', 'rng', 'licence', 'nowhere']);
  expect(screen.getAllByRole('link')).toHaveLength(1);
  fireEvent.click(screen.getByRole('link', { name: 'RNG' }));
  expect(openBrowser).toHaveBeenCalledWith(proof);
});
