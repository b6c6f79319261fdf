import { render } from '@testing-library/react';

type Event = 'onLoad' | 'onError';
let mockLibrary: Partial<Record<Event | 'onLoadEnd', (event: object) => void>>;

jest.mock('expo', () => ({ requireNativeModule: () => ({}) }));
jest.mock('react-native-webview', () => ({
  WebView(props: typeof mockLibrary) {
    mockLibrary = props;
    return null;
  },
}));

// By its whole name, or it would be the browser's form.
const { WebView } = jest.requireActual<typeof import('.')>('./index.tsx');

const ADDRESS = 'https://bank.example/pay';

/** As the library does, which follows each of the two with `onLoadEnd`. */
function send(name: Event) {
  const event = { nativeEvent: { url: ADDRESS, description: 'net::ERR_NAME_NOT_RESOLVED' } };
  mockLibrary[name]?.(event);
  mockLibrary.onLoadEnd?.(event);
}

test.each<[string, Event[][], string[]]>([
  ['that opens is loaded', [['onLoad']], ['end']],
  ['that never opens fails before anything else', [['onLoad', 'onError']], ['failure', 'end']],
  ['that fails on its way was there before', [['onLoad'], ['onLoad', 'onError']], ['end', 'failure', 'end']],
])('on the phone, a page %s', (_, moments, expected) => {
  jest.useFakeTimers();
  const told: string[] = [];
  render(
    <WebView
      source={{ uri: ADDRESS }}
      onLoadEnd={() => told.push('end')}
      onFailure={() => told.push('failure')}
    />,
  );
  for (const events of moments) {
    events.forEach(send);
    jest.advanceTimersByTime(1000);
  }
  expect(told).toEqual(expected);
});
