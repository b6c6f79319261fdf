/*
 * Takes a player from the card on the home screen into a raffle and into a tournament, and checks
 * that joining shows up on the page. A bet is laid in the sandbox before the login, so there is
 * already play to count when the player joins. The join buttons are clicked twice in quick
 * succession, as an impatient finger would.
 */
import { expect, logIn, test } from './journey';

test('a player reads about a raffle, joins it and sees the own tickets', async ({ page, sandbox }) => {
  const mia = sandbox.world.findByEmail('mia@example.com');
  // The stake is in cents, so this is €100, placed just now and before joining.
  mia?.bets.push({ game: 'Moss King', vendor: 'sandbox', stake: 10_000, win: 0, time: Date.now() });
  await page.goto('/');
  await logIn(page, 'mia@example.com');

  await page.getByTestId('RaffleCard-root').first().getByTestId('RaffleReadMore-btn').click();
  // Narrowed to the open offer, because the home screen has cards with the same test id.
  const card = page.getByTestId('PromotionScreen-root').getByTestId('RaffleCard-root');
  await expect(card.getByTestId('RaffleReadMore-btn')).toHaveCount(0);
  await expect(card.getByText('1284 players')).toBeVisible();
  await card.getByRole('button', { name: 'Boosters' }).click();
  const boosters = page.getByTestId('RaffleInfoScreen');
  await expect(boosters.getByText('on the tickets you earn').first()).toBeVisible();
  await expect(boosters.getByText('Any game')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();

  // The answer is lost, the player is in: the list tells.
  sandbox.world.trouble.add({ path: '/gamification/raffles/opt', loseAnswer: true, times: 1 });
  // Collects the joins that leave the page. The listener is set before the click, so the first one
  // is counted too.
  const sent: string[] = [];
  page.on('request', (request) => request.url().includes('/raffles/opt/') && sent.push(request.url()));
  await card.getByTestId('RaffleJoinDraw-btn').dblclick();
  // With the answer lost, the tickets can't come from the joining itself; the page has to fetch
  // the state again.
  await expect(card.getByTestId('RaffleProgress-tickets')).toHaveText('3');
  // One more than the 1284 before, so the double click has not counted the player twice.
  await expect(card.getByText('1285 players')).toBeVisible();
  await expect(card.getByTestId('RaffleJoinDraw-btn')).toHaveCount(0);
  // Neither the second click nor the lost answer may send another. It is read after the card has
  // changed, when a repeat would already have shown.
  expect(sent).toHaveLength(1);
  expect(mia?.tags).toContain('RC-201');
});

test('a player joins a tournament and finds the own name on the board', async ({ page, sandbox }) => {
  const mia = sandbox.world.findByEmail('mia@example.com');
  mia?.bets.push({ game: 'Moss King', vendor: 'sandbox', stake: 500_000, win: 0, time: Date.now() });
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  const atHome = page.getByTestId('TournamentsCard-root').first();
  await atHome.getByRole('button', { name: 'Read more' }).click();

  const tournament = page.getByTestId('TournamentsWidget-root');
  await tournament.getByRole('button', { name: 'Join now' }).dblclick();
  await expect(page.getByText("You're in! Start playing to collect points.")).toBeVisible();
  // Matched whole, since a loose match ignores case and would find these two letters inside words
  // such as "name".
  await expect(tournament.getByText('Me', { exact: true })).toBeVisible();
  await expect(tournament.getByRole('button', { name: 'Join now' })).toHaveCount(0);
  await tournament.getByText('Prizes', { exact: true }).click();
  await expect(tournament.getByText('€2,000')).toBeVisible();
});
