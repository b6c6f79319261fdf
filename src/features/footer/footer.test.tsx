import { render, screen } from '@testing-library/react';
import { getLogger } from '#/core/logger/logger';
import { readServed } from '#/core/served/read-served';
import { type FooterBlock, footerConfig } from '#/core/static-config/types';
import { FooterParser } from './FooterParser';
import { FooterParserLegacy } from './FooterParserLegacy';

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
