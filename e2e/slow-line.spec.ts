/*
 * Checks that the app stays usable when its less important requests are late, fail or never come
 * back. Those matching SIDE_QUESTIONS are held in the browser through a route, while single
 * answers are held or failed in sandbox.world. Both kinds of trouble are set up before the page
 * opens, except for the terms, whose hold comes right before the click. The tests then look for
 * what must show anyway, and for what must not be claimed.
 */
import type { Page } from '@playwright/test';
import { TERMS } from '../sandbox/content/terms';
import { answerBank, startPageOf, visitFinland } from './bank-pages';
import { expect, LONG_WAIT, logIn, submitLogin, test } from './journey';

/**
 * Joined with | into a single pattern that is tried on the whole URL. The escaped question mark
 * makes cashback match only where a query follows. A path added here is held back in each test
 * that uses holdSideQuestions.
 */
const SIDE_QUESTIONS = new RegExp(
  [
    '/player/(btag|all-time-highs|profile/custom)',
    '/cashback\\?',
    '/gamification/',
    '/games/(lastplayedgames|pragmatic/jackpots)',
    '/chatbots?/',
    '/configs/(chat|raffle|balance)-config',
    '/get(TransactionHistory|DepositsForUser|PlayerSummary|PendingCashouts|MinMaxTxnLimit)',
  ].join('|'),
);

/**
 * Held in the browser and not by the sandbox: a browser has only six connections to it, and the other requests would
 * queue behind these.
 */
const holdSideQuestions = (page: Page, until: () => Promise<unknown>) =>
  page.route(SIDE_QUESTIONS, (route) => until().then(() => route.continue()));
/**
 * This promise never settles, so the route is never continued and the request stays open until the
 * page goes.
 */
const forEver = () => new Promise(() => {});
const fiveSeconds = () => new Promise((resolve) => setTimeout(resolve, 5000));

const home = (page: Page) => page.getByTestId('UserDashboardScreen');

test('with side questions five seconds late, the home ends up as on a quick line', async ({
  page,
  sandbox,
}) => {
  const mia = sandbox.world.findByEmail('mia@example.com');
  if (!mia) throw new Error('Mia is gone');
  // A last game, a lost bet and a joined raffle are in place before the login, so that the home
  // has something to show once the late answers arrive.
  mia.lastPlayed = ['foxglove-fortune'];
  mia.bets.push({ game: 'Moss King', vendor: 'sandbox', stake: 10_000, win: 0, time: Date.now() });
  mia.joined.add('raffle 201');
  // The route has to stand before the page opens, or the first requests would slip past it.
  await holdSideQuestions(page, fiveSeconds);
  await page.goto('/');
  await logIn(page, mia.email);

  await expect(page.getByRole('button', { name: 'Claim cashback' })).toBeVisible();
  // Asks only that the element is in the page, not that it can be seen.
  await expect(home(page).getByText('Spin the lighthouse')).toBeAttached();
  await expect(page.getByTestId('Dashboard-lastPlayed').getByLabel('Foxglove Fortune')).toBeAttached();
  await expect(home(page).getByTestId('HallOfFameWidget-root')).toBeAttached();
  await expect(home(page).getByTestId('TournamentsCard-root').first()).toContainText('1. ');
  // Joining the raffle shows up as three tickets once the late answer is in.
  await expect(home(page).getByTestId('RaffleProgress-tickets').first()).toHaveText('3');
  await expect(page.getByTestId('AllTimeHighs-invitation')).toBeAttached();
});

test('a ranking or tickets that are not known are not called none', async ({ page, sandbox }) => {
  const { world } = sandbox;
  world.findByEmail('mia@example.com')?.joined.add('raffle 201');
  // One answer fails and the other is held: the tickets must show a dash instead of a number, and
  // the ranking must show that it is loading.
  world.trouble.add({ path: '/raffles/state/201', status: 400 });
  const letGo = world.trouble.hold({ path: '/tournaments/301/ranking' });
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  await expect(home(page).getByTestId('RaffleProgress-tickets').first()).toHaveText('–');

  const card = home(page).getByTestId('TournamentsCard-root').first();
  await card.getByRole('button', { name: 'Read more' }).click();
  const widget = page.getByTestId('TournamentsWidget-root');
  await expect(widget.getByLabel('Loading')).toBeVisible();
  // An empty ranking may be announced only after the answer has come, and here it is still held.
  await expect(widget).not.toContainText('No players yet');
  letGo();
  await expect(widget.getByText('Points')).toBeVisible();
});

test('side questions that hang keep nobody from the terms, the rewards, the lobby or the chat', async ({
  page,
  sandbox,
}) => {
  const tim = sandbox.world.findByEmail('tim@example.com');
  if (!tim) throw new Error('Tim is gone');
  // His way to the chat.
  tim.tags.push('GP-Block');
  await holdSideQuestions(page, forEver);
  await page.goto('/');
  await page.getByTestId('LoginTab').click();
  await submitLogin(page, tim.email);

  const accept = page.getByTestId('TncAckScreen-button');
  await expect(accept).toHaveText('Accept', LONG_WAIT);
  // The acknowledgement is held to show that the button goes away without waiting for the answer.
  const letGo = sandbox.world.trouble.hold({ path: '/player/tnc/ack' });
  await accept.click();
  await expect(accept).toBeHidden();
  letGo();
  // The record changes some time after the answer is let go, so it is polled.
  await expect.poll(() => tim.acknowledgedTerms).toEqual([TERMS.id]);

  await expect(page.getByTestId('BonusCard-root').first()).toBeVisible();
  await page.getByTestId('CasinoTab').click();
  await expect(page.getByText('Foxglove Fortune').first()).toBeVisible();
  await page.getByText('Foxglove Fortune').first().click();
  // Tim's tag blocks the game, and the message that says so offers the chat.
  await page.getByTestId('GameplayBlocked').getByRole('button', { name: 'Chat with us' }).click();
  await expect(page.frameLocator('iframe[title=Messenger]').getByLabel('Message')).toBeVisible();
  // The hanging requests must not have raised a message either.
  await expect(page.getByTestId('Toast-root')).toHaveCount(0);
});

test('side questions that hang keep nobody from the welcome page or the wallet', async ({
  page,
  sandbox,
}) => {
  // Makes the visitor Finnish before the page opens, hence the Finnish labels below.
  visitFinland(sandbox.world);
  await holdSideQuestions(page, forEver);
  await page.goto('/');
  const deposit = page.getByRole('button', { name: 'Talleta ja pelaa' }).first();
  // The deposit button must become usable although the side questions are never answered.
  await expect(deposit).toBeEnabled();
  await deposit.click();
  await answerBank(page, 'pay', 'Aino Salo');
  await page.getByTestId('BritePostLoginScreen-lobby-btn').click();
  await page.getByTestId('DepositTab').click();
  await expect(page.getByTestId('BriteCashier-action-btn')).toBeEnabled();
  await expect(page.getByTestId('Toast-root')).toHaveCount(0);
});

test("an affiliate's tag that fails is not asked for again and again", async ({ page, sandbox }) => {
  visitFinland(sandbox.world);
  sandbox.world.trouble.add({ path: '/player/btag', status: 404 });
  let asked = 0;
  // Listens from before the page opens, so that the first request counts too.
  page.on('request', (request) => {
    if (request.url().includes('/btag')) asked += 1;
  });
  await page.goto('/');
  await page.getByTestId('LoginTab').click();
  await page.getByTestId('BritePreAuthScreen-root').getByRole('button', { name: 'Talleta ja pelaa' }).click();
  // The journey goes on to the choice of banks despite the failed tag, which also gives repeated
  // requests time to add up.
  await expect(startPageOf(page).getByRole('button', { name: 'Northbank' })).toBeVisible();
  // A bound and not an exact number: a few repeats are fine, an endless loop is not.
  expect(asked).toBeLessThan(10);
});
