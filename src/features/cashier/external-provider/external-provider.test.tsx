import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { navigationRef, RootNavigation } from '#/core/navigation/root-navigation';
import type { WebViewProps } from '#/platform/web-view/types';
import { cashierWebViewRef } from '../bridge/page-refs';
import { CashierExternalProviderScreen, type ExternalProviderParams } from './CashierExternalProviderScreen';

let mockPage: WebViewProps;
jest.mock('#/platform/web-view', () => ({
  WebView(props: WebViewProps) {
    mockPage = props;
    return null;
  },
}));
jest.mock('#/ui/modals/ModalLayout', () => ({
  ModalLayout: ({ children }: { children: ReactNode }) => children,
}));

const Stack = createNativeStackNavigator();
const Empty = () => null;
const reported: string[] = [];

const openPage = (params: ExternalProviderParams) =>
  act(() => RootNavigation.navigate('CashierExternalProviderModal', params));
async function finishLeaving() {
  await act(() => jest.advanceTimersByTimeAsync(50));
  await act(() => jest.advanceTimersByTimeAsync(100));
}
const reports = () => reported.map((script) => /"payload":(\{[^}]*\})/.exec(script)?.[1]);

beforeEach(() => {
  jest.useFakeTimers();
  reported.length = 0;
  cashierWebViewRef.current = { origin: 'https://a', injectJavaScript: (script) => reported.push(script) };
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="TabStack" component={Empty} />
        <Stack.Screen
          name="CashierExternalProviderModal"
          component={CashierExternalProviderScreen as () => ReactNode}
        />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});
afterEach(() => jest.useRealTimers());

test('each payment is reported under its own id, the steps of one as one', async () => {
  openPage({ source: { uri: 'https://bank/1' }, txId: 'one' });
  openPage({ source: { uri: 'https://bank/2' }, txId: 'one' });
  expect(reports()).toEqual([]);
  openPage({ source: { uri: 'https://bank/3' }, txId: 'two' });
  expect(reports()).toEqual(['{"txId":"one","status":"close"}']);

  act(() => {
    mockPage.shouldLoad?.({ url: 'https://casino/back?txId=two&status=SUCCESSFUL', isTopFrame: true });
  });
  await finishLeaving();
  expect(reports()[1]).toBe('{"txId":"two","status":"SUCCESSFUL"}');
});

test.each([
  ['that never came is closed', false, '{"txId":"one","status":"close"}'],
  ['on which the player may have paid leaves it to the cashier to ask', true, '{"txId":"one"}'],
])('a lost page %s', async (_, hasBegun, report) => {
  openPage({ source: { uri: 'https://bank/1' }, txId: 'one' });
  if (hasBegun) act(() => mockPage.onLoadEnd?.());
  act(() => mockPage.onFailure?.({ url: 'https://bank/1' }));
  await finishLeaving();
  expect(reports()).toEqual([report]);
});
