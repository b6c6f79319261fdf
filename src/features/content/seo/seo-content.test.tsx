import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { getLogger } from '#/core/logger/logger';
import { readServed } from '#/core/served/read-served';
import { seoPages } from '#/core/static-config/types';
import { getStore } from '#/core/store/store';
import { SeoContentParser } from './SeoContentParser';

const warnOnce = jest.spyOn(getLogger(), 'warnOnce').mockImplementation(() => {});
const mockNavigate = jest.fn();
jest.mock('#/core/navigation/use-navigation', () => ({ useNavigation: () => ({ navigate: mockNavigate }) }));

/** The root of an operator's page says nothing of itself. */
const show = (children: unknown[]) => {
  const [page] = readServed(seoPages, [{ ROOT: { type: {}, props: { children } } }], 'a page');
  return render(
    <Provider store={getStore()}>
      <SeoContentParser content={page?.ROOT} />
    </Provider>,
  );
};
const text = (type: string, content: unknown) => ({ type, props: { text: content } });

test('a header keeps its terms for a link at its end', () => {
  const children = [text('h1', 'Play'), text('p', 'Only for adults'), text('span', 'Today')];
  const { container } = show([{ type: 'Header', props: { children } }]);
  expect(container.textContent).toMatch(/^PlayToday.*[tT]erms/);
  fireEvent.click(screen.getByRole('link'));
  expect(mockNavigate).toHaveBeenCalledWith(
    'HtmlModal',
    expect.objectContaining({ html: '<p>Only for adults</p>' }),
  );
});

test('a mistake in a page costs only itself', () => {
  const list = {
    type: 'ListComponent',
    props: { numbered: true, items: [{ name: 'A' }, {}, { name: 'B' }] },
  };
  const { container } = show([
    null,
    { type: 'Novelty' },
    { type: 'Paragraph', props: { children: [5, text('p', { not: 'a text' }), { type: 'Video' }, list] } },
    { type: 'Paragraph', props: { children: [text('p', '<p> </p>'), text('h2', 'The end')] } },
  ]);
  expect(container.textContent).toBe('1A2BThe end');
  expect(warnOnce).toHaveBeenCalledWith('[SeoPages] Unhandled component type: Novelty');
  expect(warnOnce).toHaveBeenCalledWith('[SeoPages] Unhandled component child type: Video');
});
