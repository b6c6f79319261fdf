import { expect, logIn, submitLogin, test } from './journey';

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

test('from the lobby’s footer to an answer, by category and by search', async ({
  page,
  sandbox,
}, testInfo) => {
  const picture = (name: string) => page.screenshot({ path: testInfo.outputPath(`${name}.png`) });
  await page.goto('/');
  await logIn(page, 'olivia@example.com');
  const footer = page.getByTestId('Footer-root').first();
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 3000);
    await expect(footer.getByText('Help', { exact: true })).toBeInViewport({ timeout: 500 });
  }).toPass();
  await footer.getByText('Help', { exact: true }).click();
  await picture('footer');
  await footer.getByRole('link', { name: 'Questions and answers' }).click();
  await expect(page.getByText('Your account')).toBeVisible();
  await picture('faq');

  await page.getByText('Deposits and withdrawals').click();
  await page.getByText('Do you charge fees?').click();
  await expect(page.getByText('Your bank may.')).toBeVisible();
  await picture('answer');
  await page.getByTestId('Header-back-button').last().click();

  // The old answers must not come back under the new term, however late they are.
  const search = page.getByTestId('FAQSearchBar-input');
  sandbox.world.trouble.add({ path: '/faqs', delay: 1500, times: 1 });
  await search.fill('withdrawal');
  await page.waitForRequest(/faqs\?.*search=withdrawal/);
  await search.fill('a');
  const results = page.getByTestId('FAQQuestions-root');
  await expect(results.getByText('Results for “a”')).toBeVisible();
  await picture('results');

  sandbox.world.trouble.add({ path: '/faqs', status: 500, times: 1 });
  await page.getByTestId('FAQQuestions-more').click();
  await page.getByTestId('FAQQuestions-more').click();
  await expect(results.getByText('Where do I find help?')).toBeVisible();
  await expect(page.getByTestId('FAQQuestions-more')).toBeHidden();

  await search.fill('unicorn');
  await page.getByText('browse all topics').click();
  await expect(page.getByText('Your account')).toBeVisible();
});
