import { render, screen } from '@testing-library/react';
import { use } from 'react';
import { Provider } from 'react-redux';
import { getLogger } from '#/core/logger/logger';
import { getStore } from '#/core/store/store';
import { exctractMetaData } from './blocks/StaticContentReference';
import { FloatingBannerContext, FloatingBannerContextProvider } from './floating-banner';
import { StaticContentParser } from './static-content';
import { decodeHtmlEntities } from './table-cells';

const text = (content: unknown, props = {}) => ({ type: 'Text', props: { content, ...props } });
const page = (...children: unknown[]) => ({ type: 'PromotionRoot', props: { children } });
const show = (content: unknown) =>
  render(
    <Provider store={getStore()}>
      <StaticContentParser content={content} />
    </Provider>,
  );

test('a visitor reads what is meant for them, whatever else is wrong on the page', () => {
  const logged = jest.spyOn(getLogger(), 'error').mockImplementation(() => {});
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const children = [
    text('one'),
    { type: 5 },
    null,
    text('members', { target: 'loggedIn' }),
    page(text('two'), { props: {} }),
    { type: 'constructor', props: { children: [text('three')] } },
    text({ not: 'a text' }),
    'four',
  ];
  const { container } = show(page(...children));
  expect(container.textContent).toBe('onetwothreefour');
  expect(logged).toHaveBeenCalledTimes(3);
});

const fillings = jest.fn();
const banner = (label: string) =>
  page({ type: 'FloatingBanner', props: { cta: { url: '/register', label } } });

/** Is drawn again whenever the slot changes, as the page of a promotion is. */
function PageWithSlot({ label }: { label: string }) {
  const { content, setContent } = use(FloatingBannerContext);
  const fill = (filling: typeof content) => {
    fillings();
    setContent(filling);
  };
  return (
    <FloatingBannerContext value={{ content, setContent: fill }}>
      <StaticContentParser content={banner(label)} />
      {content}
    </FloatingBannerContext>
  );
}

test('a floating banner fills its slot once, though that draws the page again, and anew on another page', () => {
  const app = (label = 'Join') => (
    <Provider store={getStore()}>
      <FloatingBannerContextProvider>
        <PageWithSlot label={label} />
      </FloatingBannerContextProvider>
    </Provider>
  );
  const { rerender } = render(app());
  for (let time = 0; time < 5; time++) rerender(app());
  expect(screen.getByRole('button', { name: 'Join' })).toBeTruthy();
  expect(fillings).toHaveBeenCalledTimes(1);

  rerender(app('Play now'));
  expect(screen.getAllByRole('button').map(({ textContent }) => textContent)).toEqual(['Play now']);
});

test('entries of a reference become properties, the later one wins', () => {
  const meta = [
    { key: 'title', content: 'A' },
    null,
    { content: [1], type: 'LIST' },
    { key: 'title', content: 'B' },
  ];
  expect(exctractMetaData(meta)).toEqual({ title: 'B', meta: [1], type: 'LIST' });
});

test('characters written by name are decoded once', () => {
  expect(decodeHtmlEntities('a&nbsp;b &amp;lt; &copy; &#39;')).toBe('a b &lt; &copy; &#39;');
});
