/*
 * Lets two players win rounds in the sandbox and watches the ranks on the dashboard move while the
 * page stays open. The wins build on each other, so their order matters: each later multiplier is
 * higher than the one before. Along the way it counts the analytics records of the widget, and at
 * the end it opens the leader's game from the full list.
 */
import { playRound } from '../sandbox/back-office/funds';
import { expect, logIn, test } from './journey';

test('a player sees the own win climb in the hall of fame, and plays the game of the leader', async ({
  page,
  sandbox: { world },
}) => {
  // Amounts are in hundredths: a multiplier of 700 on a stake of 100 wins 70000, shown as €700.
  const win = (email: string, multiplier: number) => {
    const player = world.findByEmail(email);
    const round = { game: 'Moss King', vendor: 'Quiet Giant', stake: 100, win: 100 * multiplier };
    if (player) playRound(world, player, round);
  };
  await page.goto('/');
  await logIn(page, 'mia@example.com');

  const readPresented = async () =>
    (await page.evaluate<object[]>('globalThis.__records')).filter((call) =>
      JSON.stringify(call).includes('hof-widget'),
    ).length;
  const hall = page.getByTestId('UserDashboardScreen').getByTestId('HallOfFameWidget-root');
  const ranks = hall.getByTestId('HallOfFameCard-root');
  await expect(ranks).toHaveCount(5);
  // Five ranks are in the document already, yet none has been reported as seen.
  expect(await readPresented()).toBe(0);
  await hall.getByRole('button', { name: 'Show more' }).click();
  await expect(ranks).toHaveCount(8);
  // Without exact, "Me" would also match inside words such as "game".
  await expect(hall.getByText('Me', { exact: true })).toHaveCount(0);

  win('mia@example.com', 700);
  await expect(page.getByText('You won €700 on Moss King')).toBeVisible();
  // The sixth place exists only because the list was extended from five ranks to eight.
  await expect(ranks.nth(5)).toContainText('Me');
  win('mia@example.com', 5000);
  await expect(ranks.nth(0)).toContainText('Me');
  win('noah@example.com', 6000);
  await expect(ranks.nth(0)).toContainText('NB');
  await expect(ranks.nth(1)).toContainText('Me');

  // News of a tier leaves the player where they are.
  await hall.getByRole('tab', { name: 'Large stakes' }).click();
  await expect(ranks.first()).toContainText('Glacier Run');
  // A stake of 100 counts among the small ones, so this win must not switch the open tab.
  win('noah@example.com', 7000);
  await expect(ranks.first()).toContainText('Glacier Run');
  await hall.getByRole('tab', { name: 'Small stakes' }).click();
  // Changing the tab has folded the list back to five.
  await expect(ranks).toHaveCount(5);
  await expect(ranks.first()).toContainText('7000x');

  // Seen once, told to both services of analytics.
  expect(await readPresented()).toBe(2);

  await hall.getByRole('button', { name: 'Read more' }).click();
  const onPage = page.getByTestId('PromotionScreen-root').getByTestId('HallOfFameCard-root');
  await expect(onPage).toHaveCount(10);
  await onPage.first().getByRole('button', { name: 'Moss King' }).click();
  await expect(page.getByTestId('GamePage')).toBeVisible();
});
