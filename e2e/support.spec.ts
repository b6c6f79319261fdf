import { TERMS } from '../sandbox/content/terms';
import { expect, expectHeld, logIn, submitLogin, test } from './journey';

for (const [action, button] of [
  ['SHOW_AND_CONFIRM', 'Accept'],
  ['SHOW', 'Close'],
] as const) {
  test(`new terms to ${action} are acknowledged by the player’s own press only`, async ({
    page,
    sandbox,
  }) => {
    const tim = sandbox.world.findByEmail('tim@example.com');
    if (!tim) throw new Error('Tim is gone');
    Object.assign(tim, { countryCode: 'NZ', language: 'en_NZ' });
    const body = { status: 'Success', data: { ...TERMS, action } };
    sandbox.world.trouble.add({ path: '/brand/tnc', body });

    await page.goto('/');
    await page.getByTestId('LoginTab').click();
    await submitLogin(page, tim.email);
    await expect(page.getByText('One account for each person.')).toBeVisible();
    await page.getByRole('button', { name: 'Log out' }).last().click();
    await expect(page.getByTestId('BottomSheetLoginScreen-root')).toBeVisible();
    expect(tim.acknowledgedTerms).toEqual([]);

    await submitLogin(page, tim.email);
    await page.getByRole('button', { name: button, exact: true }).click();
    await expect(page.getByText('One account for each person.')).toBeHidden();
    await expect.poll(() => tim.acknowledgedTerms).toEqual([TERMS.id]);
  });
}

test('from the lobby’s footer to an answer, by category and by search', async ({ page, sandbox }) => {
  // The regulator has no questions left.
  const passed = ['NewLicense', 'Pep', 'BusinessDetails', 'Limits'].map((step) => `FE/${step}StepPass`);
  Object.assign(sandbox.world.findByEmail('olivia@example.com') ?? {}, {
    industry: 'Other',
    occupation: 'Other',
    tags: [...passed, 'DualVerified'],
  });
  await page.goto('/');
  await logIn(page, 'olivia@example.com');
  const footer = page.getByTestId('Footer-root').first();
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 3000);
    await expect(footer.getByText('Help', { exact: true })).toBeInViewport({ timeout: 500 });
  }).toPass();
  await footer.getByText('Help', { exact: true }).click();
  await footer.getByRole('link', { name: 'Questions and answers' }).click();
  await expect(page.getByText('Your account')).toBeVisible();

  await page.getByText('Deposits and withdrawals').click();
  await page.getByText('Do you charge fees?').click();
  await expect(page.getByText('Your bank may.')).toBeVisible();
  await page.getByTestId('Header-back-button').last().click();

  // The old answers must not come back under the new term, however late they are.
  const search = page.getByTestId('FAQSearchBar-input');
  const letGo = sandbox.world.trouble.hold({ path: 'search=withdrawal' });
  await search.fill('withdrawal');
  await expectHeld(sandbox.world);
  await search.fill('a');
  const results = page.getByTestId('FAQQuestions-root');
  await expect(results.getByText('Results for “a”')).toBeVisible();
  await expect(page.getByTestId('FAQQuestions-more')).toBeVisible();
  const oldAnswers = page.waitForResponse(/faqs\?.*search=withdrawal/);
  letGo();
  await oldAnswers;

  // The same page is asked for again by the next press.
  sandbox.world.trouble.add({ path: '/faqs', status: 400, times: 1 });
  const refusal = page.waitForResponse((response) => response.status() === 400);
  await page.getByTestId('FAQQuestions-more').click();
  await refusal;
  await expect(page.getByTestId('FAQQuestions-more')).not.toHaveAttribute('aria-busy', 'true');
  await page.getByTestId('FAQQuestions-more').click();
  await expect(results.getByText('Where do I find help?')).toBeVisible();
  await expect(page.getByTestId('FAQQuestions-more')).toBeHidden();

  await search.fill('unicorn');
  await page.getByText('browse all topics').click();
  await expect(page.getByText('Your account')).toBeVisible();
});

test('from a refused deposit to the chat, which knows the reason', async ({ page, sandbox }) => {
  await page.goto('/');
  await logIn(page, 'mia@example.com');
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
  expect([...sandbox.world.chats.keys()]).toEqual([sandbox.world.findByEmail('mia@example.com')?.id]);
});

test('who has just got their money out is asked for a rating, once', async ({ page, sandbox }) => {
  const mia = sandbox.world.findByEmail('mia@example.com');
  if (!mia) throw new Error('Mia is gone');
  mia.custom = { favourites: ['book-one'] };
  sandbox.world.switches = { in_app_review_config: { android_enabled: true } };
  await page.goto('/');
  await logIn(page, mia.email);
  await page.getByTestId('SideBarTab').click();
  await page.getByTestId('SideMenu-withdrawal-item').click();
  const cashier = page.frameLocator('[data-testid=OstrixCashier-page] iframe');
  await cashier.getByRole('button', { name: /^\D*100$/ }).click();
  await cashier.getByRole('button', { name: /^Withdraw .*100/ }).click();
  await expect(page.getByText('Enjoying Zevlora?')).toBeVisible();
  await page.getByRole('button', { name: 'Maybe later' }).click();
  await expect
    .poll(() => mia.custom)
    .toMatchObject({
      favourites: ['book-one'],
      appReview: { lastResponse: 'later' },
    });
});

test('a visitor reads how to play responsibly, and goes on to the questions', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('SideBarTab').click();
  await page.getByText('Good to know').click();
  await page.getByText('Responsible gambling').click();
  await page.getByText('Can I end a pause early?').click();
  await expect(page.getByText('No, and neither can we.')).toBeVisible();
  await page.getByRole('button', { name: 'Find an answer' }).click();
  await expect(page.getByTestId('FAQCategories-root')).toBeVisible();
});
