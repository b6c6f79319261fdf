import { expect, submitLogin, test } from './journey';

test('new terms are read and accepted, or the player leaves', async ({ page, sandbox }, testInfo) => {
  const tim = sandbox.world.findByEmail('tim@example.com');
  if (!tim) throw new Error('Tim is gone');
  Object.assign(tim, { countryCode: 'NZ', language: 'en_NZ' });
  const logIn = async () => {
    await page.getByTestId('LoginTab').click();
    await submitLogin(page, tim.email);
  };
  await page.goto('/');
  await logIn();
  await expect(page.getByText('One account for each person.')).toBeVisible();
  await page.screenshot({ path: testInfo.outputPath('new-terms.png') });

  await page.getByRole('button', { name: 'Log out' }).last().click();
  await expect(page.getByTestId('LoginTab')).toBeVisible();
  expect(tim.acknowledgedTerms).toEqual([]);

  await logIn();
  await page.getByTestId('TncAckScreen-button').click();
  await expect(page.getByText('One account for each person.')).toBeHidden();
  expect(tim.acknowledgedTerms).toEqual(['2026-1']);
});
