import { TERMS } from '../sandbox/content/terms';
import { expect, logIn, submitLogin, test } from './journey';

for (const [action, button] of [
  ['SHOW_AND_CONFIRM', 'Accept'],
  ['SHOW', 'Close'],
] as const) {
  test(`new terms to ${action} are acknowledged by the player’s own press only`, async ({
    page,
    sandbox,
  }, testInfo) => {
    const tim = sandbox.world.findByEmail('tim@example.com');
    if (!tim) throw new Error('Tim is gone');
    Object.assign(tim, { countryCode: 'NZ', language: 'en_NZ' });
    const body = { status: 'Success', data: { ...TERMS, action } };
    sandbox.world.trouble.add({ path: '/brand/tnc', body });

    await page.goto('/');
    await page.getByTestId('LoginTab').click();
    await submitLogin(page, tim.email);
    await expect(page.getByText('One account for each person.')).toBeVisible();
    await page.screenshot({ path: testInfo.outputPath('new-terms.png') });
    await page.getByRole('button', { name: 'Log out' }).last().click();
    await expect(page.getByTestId('BottomSheetLoginScreen-root')).toBeVisible();
    expect(tim.acknowledgedTerms).toEqual([]);

    await submitLogin(page, tim.email);
    await page.getByRole('button', { name: button, exact: true }).click();
    await expect(page.getByText('One account for each person.')).toBeHidden();
    await expect.poll(() => tim.acknowledgedTerms).toEqual([TERMS.id]);
  });
}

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

test('from a refused deposit to the chat, which knows the reason', async ({ page, sandbox }, testInfo) => {
  await page.goto('/');
  await logIn(page, 'olivia@example.com');
  await page.getByTestId('SideBarTab').click();
  await page.getByTestId('SideMenu-deposit-item').click();
  await page.getByRole('button', { name: 'Continue' }).click();
  const cashier = page.frameLocator('[data-testid=OstrixCashier-page] iframe');
  await cashier.getByRole('button', { name: /^Deposit .*50/ }).click();
  await page
    .frameLocator('[data-testid=CashierExternalProvider-page] iframe')
    .getByRole('button', { name: 'Decline', exact: true })
    .click();
  await cashier.getByRole('button', { name: 'Chat with us' }).click();

  const messenger = page.frameLocator('iframe[title=Messenger]');
  await expect(messenger.getByText(/Support knows: FAILED, DECLINED_BY_BANK/)).toBeVisible();
  await messenger.getByLabel('Message').fill('Why was my card refused?');
  await messenger.getByRole('button', { name: 'Send' }).click();
  await expect(messenger.getByText('a colleague will answer')).toBeVisible();
  await page.screenshot({ path: testInfo.outputPath('chat.png') });
  expect([...sandbox.world.chats.keys()]).toEqual([sandbox.world.findByEmail('olivia@example.com')?.id]);
});

test('who has just got their money out is asked for a rating, once', async ({ page, sandbox }, testInfo) => {
  const olivia = sandbox.world.findByEmail('olivia@example.com');
  if (!olivia) throw new Error('Olivia is gone');
  olivia.custom = { favourites: ['book-one'] };
  sandbox.world.switches = { in_app_review_config: { android_enabled: true } };
  await page.goto('/');
  await logIn(page, olivia.email);
  await page.getByTestId('SideBarTab').click();
  await page.getByTestId('SideMenu-withdrawal-item').click();
  const cashier = page.frameLocator('[data-testid=OstrixCashier-page] iframe');
  await cashier.getByRole('button', { name: /^\D*100$/ }).click();
  await cashier.getByRole('button', { name: /^Withdraw .*100/ }).click();
  await expect(page.getByText('Enjoying Zevlora?')).toBeVisible();
  await page.screenshot({ path: testInfo.outputPath('review.png') });
  await page.getByRole('button', { name: 'Maybe later' }).click();
  await expect
    .poll(() => olivia.custom)
    .toMatchObject({
      favourites: ['book-one'],
      appReview: { lastResponse: 'later' },
    });
});

test('a visitor reads how to play responsibly, and goes on to the questions', async ({ page }, testInfo) => {
  await page.goto('/');
  await page.getByTestId('SideBarTab').click();
  await page.getByText('Good to know').click();
  await page.getByText('Responsible gambling').click();
  await page.getByText('Can I end a pause early?').click();
  await expect(page.getByText('No, and neither can we.')).toBeVisible();
  await page.waitForTimeout(600);
  await page.screenshot({ path: testInfo.outputPath('policy.png') });
  await page.getByRole('button', { name: 'Find an answer' }).click();
  await expect(page.getByTestId('FAQCategories-root')).toBeVisible();
});
