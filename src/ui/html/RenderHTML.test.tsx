import { fireEvent, render, screen } from '@testing-library/react';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { provideService } from '#/core/services';
import { getStore } from '#/core/store/store';
import { scale } from '#/ui/theme/sizes';
import { extractDimensions } from './image-size';
import { RenderHTML } from './RenderHTML';

const show = (element: React.ReactElement) => render(<Provider store={getStore()}>{element}</Provider>);

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
const navigate = jest.spyOn(RootNavigation, 'open').mockImplementation(() => {});
beforeEach(() => jest.clearAllMocks());

provideService('links', {
  internalLinkCheck: (link) => link.startsWith('/'),
  detectActionByLink: (link, fallback) => (link === '/chat' ? null : fallback),
});

test('a link leads into the app, out of it, or to what it opened by itself', () => {
  const order: string[] = [];
  openURL.mockImplementation(async (link) => {
    order.push(`open ${link}`);
  });
  const html = `<p><a href="/lobby">Lobby</a> <a href="/chat">Chat</a> <a href="https://help.example">Help</a>
    <a href=" java&#10;script:alert(1)">Trap</a></p>`;
  show(<RenderHTML html={html} onInternalLinkPress={(_, link) => order.push(`press ${link}`)} />);

  for (const name of ['Lobby', 'Chat', 'Help', 'Trap']) fireEvent.click(screen.getByRole('link', { name }));

  expect(navigate.mock.calls).toEqual([[{ screen: 'TabStack', params: { screen: 'HomeTab' } }]]);
  expect(openURL).toHaveBeenCalledTimes(1);
  expect(order.slice(2, 4)).toEqual(['press https://help.example', 'open https://help.example']);
});

test('a caller that handles links turns off the handling of the app', () => {
  const onPress = jest.fn();
  show(<RenderHTML html='<a href="/lobby">Lobby</a>' renderersProps={{ a: { onPress } }} />);
  fireEvent.click(screen.getByText('Lobby'));
  expect(onPress).toHaveBeenCalledWith(expect.anything(), '/lobby');
  expect(navigate).not.toHaveBeenCalled();
});

test('styles: the caller over the standard ones, of the inline ones only the colour', () => {
  const html = '<p style="background-color: red; color: rgb(1, 2, 3); font-size: 40px">Text</p>';
  show(<RenderHTML html={html} tagsStyles={{ p: { lineHeight: 30 } }} />);
  const { color, lineHeight, fontSize } = getComputedStyle(screen.getByText('Text'));
  expect({ color, lineHeight, fontSize }).toEqual({
    color: 'rgb(1, 2, 3)',
    lineHeight: '30px',
    fontSize: `${scale(13)}px`,
  });
});

test('the size of a picture comes from its inline style', () => {
  const size = (style: string) => extractDimensions(style);
  expect(size('WIDTH: 300PX; height :20px')).toEqual({ itemWidth: scale(300), itemHeight: scale(20) });
  expect(size('width: 50%; width: 10px')).toEqual({ itemWidth: scale(10) });
  expect(size('width: 1.5em; height: 10 px')).toEqual({});
});

test('a long page is drawn to its end', async () => {
  show(<RenderHTML html={`<div>${'<p>More</p>'.repeat(60)}<p>The <b>end</b></p></div>`} />);
  await screen.findByText('end', {}, { timeout: 10_000 });
  expect(screen.getAllByText('More')).toHaveLength(60);
});
