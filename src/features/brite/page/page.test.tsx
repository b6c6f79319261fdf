/*
 * Runs the payment, its screens and the navigator together, with the web view, the network answers
 * and the confirmation dialog replaced. The tests play the part of the bank's page: they call the
 * handlers of the web view rendered last, move a fake clock forward and then look at the routes,
 * the scripts sent to the page and the requests made. Before each test a payment with transaction
 * 1 is opened above a games modal, so that a screen closed by mistake shows up in the routes.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { Provider } from 'react-redux';
import { setMobileAppConfig } from '#/core/app-slice/slice';
import { getLogger } from '#/core/logger/logger';
import { navigationRef, RootNavigation } from '#/core/navigation/root-navigation';
import { bindBaseQuery, ostrixlayerApi, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { Toast } from '#/core/toast';
import { i18n } from '#/core/translation/i18n';
import type { WebViewProps } from '#/platform/web-view/types';
import { ConfirmationModal, type ConfirmationModalOptions } from '#/ui/modals/ConfirmationModal';
import { getHostPage } from '#/ui/outside-pages/host-page';
import { payByBank } from '../payment/payment';
import { BriteExternalProviderScreen } from './BriteExternalProviderScreen';
import { BriteScreen } from './BriteScreen';

/**
 * Gets an entry at each render of a web view, so the last one holds the current handlers,
 * whichever screen rendered it. Jest lets a hoisted mock factory use outer variables when their
 * names begin with 'mock'.
 */
const mockPages: WebViewProps[] = [];
const mockScripts: string[] = [];
jest.mock('#/platform/web-view', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  // Stands in for the web view's ref, through which scripts reach the page; they are collected
  // instead of run.
  return {
    WebView(props: WebViewProps) {
      useImperativeHandle(props.ref, () => ({
        injectJavaScript: (script: string) => mockScripts.push(script),
      }));
      mockPages.push(props);
      return null;
    },
  };
});
jest.mock('#/ui/modals/ModalLayout', () => ({
  ModalLayout: ({ children }: { children: ReactNode }) => children,
}));

const { uri, origin } = getHostPage('/mobileApp/brite');
const Stack = createNativeStackNavigator();
const Empty = () => null;
const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
/** The page's removal, then what follows it. */
async function settle() {
  // The clock moves 150 ms in three steps, so that renders and promises set off by one step are
  // done before the next. That stays below the 200 ms after which the bank's modal opens.
  for (const time of [0, 50, 100]) await wait(time);
}
/**
 * Messages go through the JSON and origin that a real page would supply; another origin can be
 * passed to pose as a foreign page.
 */
const post = (message: object, from = origin) =>
  act(async () => mockPages.at(-1)?.onMessage?.({ data: JSON.stringify(message), origin: from }));
const asksFor = (url: string) => mockPages.at(-1)?.shouldLoad?.({ url, isTopFrame: true });

/** Statuses of each transaction, one for each question; the last one stays. */
let statuses: Record<string, string[]>;
/**
 * The answer to the next request that opens a transaction; tests swap it before pressing 'Try
 * again'.
 */
let next: object;
let logins: unknown[];
/**
 * Pairs of transaction and fake time, from which both the order and the spacing of the questions
 * can be read.
 */
let asked: [txnId: unknown, time: number][];
/**
 * The dialog does not appear; a test takes the options it was called with and presses a button
 * itself.
 */
const question = jest.spyOn(ConfirmationModal, 'show').mockImplementation();

// The store keeps to the clock under which it was made.
beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());
beforeEach(async () => {
  jest.spyOn(getLogger(), 'error').mockImplementation();
  // Clears the recorded calls but keeps the replaced implementations, so the dialog stays silent
  // in later tests.
  jest.clearAllMocks();
  asked = [];
  logins = [];
  statuses = { 1: ['INIT'] };
  next = { status: 'SUCCESS', signature: 'S1', txnId: 1 };
  // Login requests are recorded by their body and answered with a failed user status, so no test
  // here goes on as a logged-in player.
  bindBaseQuery(ostrixlayerApi, async ({ url, body }) => {
    if (url.endsWith('/brite/login')) logins.push(body);
    return { data: { status: 'Success', data: { userInfo: { status: 'FAILURE' } } } };
  });
  mockPages.length = mockScripts.length = 0;
  i18n.install('fi', { generic: { tryAgain: 'Try again' }, labels: { close: 'Close', signup: 'Sign up' } });
  await givenAnswers({
    localisation: { market: 'fi', license: 'finland' },
    staticConfig: { lang: 'fi', country: 'fi', authFlows: { default: { login: 'brite' } } },
  });
  // This name occurs in the host api.britepay.example, which is how that address later counts as a
  // page of the transaction.
  getStore().dispatch(setMobileAppConfig({ brite_sitename: 'britepay' }));
  bindBaseQuery(vedidavurEvorurodiBoApi, async ({ url, body }) => {
    if (url.endsWith('britePayAndPlayInit')) return { data: next };
    const { txnId } = body as { txnId: number };
    asked.push([txnId, Date.now()]);
    // Takes the first status and keeps the rest unless nothing would be left: ['INIT'] answers
    // 'INIT' forever, while ['A', 'B'] answers 'A' once and then 'B'.
    const [txnStatus, ...rest] = statuses[txnId] ?? [];
    if (rest.length) statuses[txnId] = rest;
    return { data: { txnId, txnStatus } };
  });

  render(
    <Provider store={getStore()}>
      <KeyboardProvider>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            {['TabStack', 'GamesModal', 'RegistrationModal'].map((name) => (
              <Stack.Screen key={name} name={name} component={Empty} />
            ))}
            <Stack.Screen name="BriteModal" component={BriteScreen as () => ReactNode} />
            <Stack.Screen
              name="BriteExternalProviderModal"
              component={BriteExternalProviderScreen as () => ReactNode}
            />
          </Stack.Navigator>
        </NavigationContainer>
      </KeyboardProvider>
    </Provider>,
  );
  // Puts a screen beneath the payment that has to survive when the payment closes.
  act(() => RootNavigation.navigate('GamesModal'));
  const request = { currency: 'EUR', country: 'FI', language: 'fi_FI', amount: 150 };
  act(() =>
    payByBank(
      { flow: 'loginWithDeposit', request },
      { isFocused: () => true, openBank: () => RootNavigation.navigate('BriteModal') },
    ),
  );
  await settle();
});

test('the page is given its signature, and only the page', async () => {
  await post({ event: 'ready' }, 'https://bank.example');
  expect(mockScripts).toEqual([]);
  await post({ event: 'ready' });
  expect(mockScripts).toHaveLength(1);
  expect(mockScripts[0]).toContain('"eventType":"signature_acquired","payload":{"signature":"S1"}');
});

// One question at once and three more after pauses of 4000 ms fall at 0, 4000, 8000 and 12,000,
// all within the 13 seconds waited. The repeated state and the 'close' must not start a second
// round, which would add entries to the list.
test('a payment on its way is asked about four times, four seconds apart, then handed on as it is', async () => {
  statuses = { 1: ['INIT'] };
  await post({ event: 'load' });
  await post({ event: 'state', state: 12 });
  await post({ event: 'state', state: 12 });
  await post({ event: 'close', state: 12 });
  await wait(13_000);
  await settle();
  const [[, start]] = asked as [[unknown, number]];
  expect(asked.map(([, time]) => time - start)).toEqual([0, 4000, 8000, 12_000]);
  expect(logins).toEqual([{ transactionId: '1' }]);
});

test('a second try is followed by its own transaction', async () => {
  statuses = { 1: ['DEPOSIT_FAILED'], 2: ['CASHIER_TRANSFER_SUCCESS'] };
  await post({ event: 'load' });
  await post({ event: 'state', state: 11 });
  await settle();

  // A try that cannot be opened must leave the player on the error page with the button still
  // there, and must not lead to a question about a transaction.
  next = { status: 'FAILURE' };
  fireEvent.click(screen.getByText('Try again'));
  await settle();
  expect(screen.getByText('Try again')).toBeTruthy();

  next = { status: 'SUCCESS', signature: 'S2', txnId: 2 };
  fireEvent.click(screen.getByText('Try again'));
  await settle();
  await post({ event: 'ready' });
  // The first page never said it was ready, so the first script on record already belongs to the
  // second try.
  expect(mockScripts[0]).toContain('"signature":"S2"');
  await post({ event: 'state', state: 12 });
  await settle();
  expect(asked.map(([txnId]) => txnId)).toEqual([1, 2]);
  expect(logins).toEqual([{ transactionId: '2' }]);
});

// Going back is held up until the dialog is answered: the routes are unchanged after the first
// attempt, and the second button of the dialog then lets the screen go.
test('the back button leaves a running payment only after a question, and nothing beneath it', async () => {
  await post({ event: 'load' });
  act(() => navigationRef.goBack());
  await settle();
  expect(routes()).toEqual(['TabStack', 'GamesModal', 'BriteModal']);
  const [{ buttons }] = question.mock.calls[0] as [ConfirmationModalOptions];
  act(() => buttons[1]?.onPress?.({} as never));
  await settle();
  expect(routes()).toEqual(['TabStack', 'GamesModal']);
});

test('the page closes itself and nothing beneath it', async () => {
  await post({ event: 'load' });
  await post({ event: 'close', state: 10 });
  await settle();
  expect(routes()).toEqual(['TabStack', 'GamesModal']);
});

// An HTTP status makes the payment close its screen, unlike a payment the bank refuses, which
// stays on an error page.
test('a page that is answered with an error is closed, and the player hears of it', async () => {
  const tell = jest.spyOn(Toast, 'error').mockImplementation();
  act(() => mockPages.at(-1)?.onFailure?.({ url: origin, statusCode: 500 }));
  await settle();
  await settle();
  expect(routes()).toEqual(['TabStack', 'GamesModal']);
  expect(tell.mock.calls).toEqual([[{ title: 'errors.pageErrorHeaders', message: 'snackbar.error' }]]);
});

// The bank's address carries the return address in its query, which must not be taken for the
// return itself. The modal opens after exactly 200 ms: not yet at 199, but one millisecond later.
test("the player's bank opens above the page and leads back to it", async () => {
  const bank = `https://bank.example/login?return=${uri}/redirect`;
  expect(asksFor(`${uri}/step`)).toBe(true);
  expect(asksFor('https://api.britepay.example/step')).toBe(true);
  expect(asksFor(bank)).toBe(false);
  await wait(199);
  expect(routes()).not.toContain('BriteExternalProviderModal');
  await wait(1);
  expect(routes()?.at(-1)).toBe('BriteExternalProviderModal');

  // The web view rendered last is now the bank's own, so the address refused a moment ago is
  // allowed.
  expect(asksFor(bank)).toBe(true);
  // Reaching the return address closes the modal during the call, hence the act around it.
  act(() => {
    expect(asksFor(`${uri}/redirect?state=ok`)).toBe(false);
  });
  expect(routes()?.at(-1)).toBe('BriteModal');
});
