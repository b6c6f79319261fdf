import { answerBank, bankPageOf, startPageOf, visitFinland } from './bank-pages';
import { expect, test } from './journey';

const balanceOf = (players: { email: string; cash: number }[]) =>
  players.find(({ email }) => email === 'aino@example.com')?.cash;

test.beforeEach(async ({ page, sandbox }) => {
  visitFinland(sandbox.world);
  await page.goto('/');
  await page.getByTestId('LoginTab').click();
  await page.getByTestId('BritePreAuthScreen-root').getByRole('button', { name: 'Talleta ja pelaa' }).click();
});

test('a payment that fails succeeds at the second try, and is paid once', async ({ page, sandbox }) => {
  const { players } = sandbox.world;
  await answerBank(page, 'decline', 'Aino Salo');
  await expect(page.getByText('Pyyntöäsi ei voitu toteuttaa')).toBeVisible();

  sandbox.world.trouble.add({ path: '/britePayAndPlayInit', body: { status: 'FAILURE' }, times: 1 });
  await page.getByRole('button', { name: 'Yritä uudelleen' }).click();
  await expect(page.getByText('Jokin meni pieleen')).toBeVisible();
  await page.getByRole('button', { name: 'Yritä uudelleen' }).click();
  // The money is in, but the login after it is refused: only that is tried again.
  sandbox.world.trouble.add({ path: '/brite/login', status: 400, times: 1 });
  await answerBank(page, 'pay', 'Aino Salo');
  await page.getByRole('button', { name: 'Yritä uudelleen' }).click();

  await expect(page.getByTestId('DepositTab')).toBeVisible();
  await expect.poll(() => balanceOf(players)).toBe(40_000);
});

test('whoever cancels at the bank is back where they were', async ({ page }) => {
  await answerBank(page, 'cancel');
  await startPageOf(page).getByRole('button', { name: 'Back to the casino' }).click();
  await expect(page.getByTestId('Brite-Webview')).toBeHidden();
  await expect(page.getByTestId('LoginTab')).toBeVisible();
});

test('a bank that never answers can be left', async ({ page }) => {
  await answerBank(page, 'silence');
  await expect(bankPageOf(page).getByText('One moment…')).toBeVisible();
  await page.getByRole('button', { name: 'Sulje' }).last().click();
  await expect(startPageOf(page).getByText('Waiting for your bank…')).toBeVisible();
  await startPageOf(page).getByRole('button', { name: 'Close' }).click();
  await expect(page.getByTestId('LoginTab')).toBeVisible();
});
