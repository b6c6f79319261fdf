/*
 * Fills in the sign-up form that visitors in Ontario get, which runs in a frame within the app,
 * and checks both what the app shows around it and what the sandbox has stored. The answers are
 * kept as objects keyed by the visible labels, so one helper can fill any step and a test can
 * replace a single answer. The steps have to be taken in order, since the next fields appear only
 * after going on.
 */
import type { Page } from '@playwright/test';
import { expect, keepLanguage, passRegulatorySteps, readTraces, test } from './journey';

/** The form is the identity service's page inside the app. */
const formOf = (page: Page) => {
  const form = page.frameLocator('[data-testid=IdentityPage-page] iframe');
  return {
    form,
    // Labels are matched whole, because "Password" would otherwise also find "Password once more".
    // The fields are filled one after the other, in the order of the object.
    async fill(answers: Record<string, string>) {
      for (const [label, answer] of Object.entries(answers)) {
        await form.getByLabel(label, { exact: true }).fill(answer);
      }
    },
    choose: (label: string, option: string) => form.getByLabel(label).selectOption(option),
    goOn: () => form.getByRole('button', { name: 'Continue' }).click(),
    create: () => form.getByRole('button', { name: 'Create account' }).click(),
  };
};

/**
 * These objects belong to one step of the form each. The tests copy them when they need another
 * value, so they stay the same for all.
 */
const login = { 'E-mail': 'liam@example.com', Password: 'Maple-leaf1', 'Password once more': 'Maple-leaf1' };
const about = { 'First name': 'Liam', 'Last name': 'Roy', Day: '7', Month: '3', Year: '1991' };
const address = { 'Street and number': '5 King Street', 'Postal code': 'M5H 1A1', City: 'Toronto' };
const phone = 'Mobile number (+1)';

// Runs before the page is first opened, so the app takes the visitor to be in Ontario from the
// start.
test.beforeEach(({ sandbox }) => {
  sandbox.world.visitor = { ...sandbox.world.visitor, country: 'CA', region: 'ON' };
});

async function openSignUp(page: Page) {
  await keepLanguage(page);
  await page.goto('/');
  await page.getByTestId('SignupTab').click();
}

for (const viewport of [
  { width: 412, height: 915 },
  { width: 320, height: 640 },
]) {
  test(`somebody in Ontario joins and is offered the first deposit, ${viewport.width} wide`, async ({
    page,
    sandbox,
  }) => {
    await page.setViewportSize(viewport);
    await openSignUp(page);
    const { form, fill, choose, goOn, create } = formOf(page);

    // The later key wins, so this is the usual login with an address that is taken. Filling the
    // whole step again puts it right.
    await fill({ ...login, 'E-mail': 'mia@example.com' });
    await goOn();
    await expect(form.getByText('This email address already has an account')).toBeVisible();
    await fill(login);
    await goOn();

    await fill(about);
    await choose('Gender', 'Male');
    await goOn();
    // Somebody else gets this number while the form is open. Going on from this step still works;
    // the clash comes to light only when the account is created.
    sandbox.world.addPlayer({ mobileIsdCode: '1', mobileNumber: '401234567' });
    await fill({ ...address, [phone]: '401234567' });
    await goOn();

    await choose('Industry', 'Education');
    await fill({ Occupation: 'Teacher', Employer: 'City College' });
    await form.getByRole('link', { name: 'terms and conditions' }).click();
    await expect(page.getByRole('heading', { name: 'Terms and conditions' }).first()).toBeVisible();
    // The way back leads to the form as it was left: the answers given before are not typed again.
    await page.getByTestId('Header-back-button').last().click();
    await form.getByLabel('I accept the terms').check();
    await create();
    await expect(form.getByText('This number already has an account')).toBeVisible();
    // Read while the form is still open and the account not yet made, the moment at which the most
    // has been typed.
    const traces = await readTraces(page);
    const typed = ['liam@example.com', 'Maple-leaf1', 'King Street', '401234567'];
    expect(typed.filter((text) => traces.includes(text))).toEqual([]);
    // The refusal leads back to the step with the number. Only that is changed; the work, the
    // employer and the accepted terms are still in place, so creating follows at once.
    await fill({ [phone]: '4165550123' });
    await goOn();
    await create();

    await passRegulatorySteps(page);
    await expect(page.getByTestId('PostRegisterScreen-root')).toContainText('Deposit with bonus');
    // Compares the named fields and ignores the rest. The birthday was typed as 7, 3 and 1991 and
    // has to arrive as 1991-03-07, with the zeros added.
    expect(sandbox.world.findByEmail('liam@example.com')).toMatchObject({
      firstName: 'Liam',
      dob: '1991-03-07',
      state: 'ON',
      jurisdiction: 'ontario',
      occupation: 'Teacher',
    });
    await page.getByTestId('Header-back-button').last().click();
    await expect(page.getByTestId('UserDashboardScreen')).toBeVisible();
  });
}

test('whoever is on the register of self-exclusion reads that alone, and is not urged to finish', async ({
  page,
  sandbox,
}) => {
  await openSignUp(page);
  const { form, fill, choose, goOn, create } = formOf(page);
  await fill(login);
  await goOn();
  await fill(about);
  await choose('Gender', 'Male');
  await goOn();
  await fill({ ...address, [phone]: '4165550123' });
  await goOn();
  await choose('Industry', 'Education');
  await fill({ Occupation: 'Teacher', Employer: 'City College' });
  await form.getByLabel('I accept the terms').check();
  const body = { status: 'Error', data: { code: 'NATIONAL_SELF_EXCLUSION_ACTIVE' } };
  // Added just before the last step, so the form is filled in as usual and the refusal meets the
  // creation of the account.
  sandbox.world.trouble.add({ path: '/registration/player', status: 400, body });
  await create();

  const notice = page.getByText('You are on the national self-exclusion register');
  await expect(notice).toBeVisible();
  // The notice has been seen by now, so this absence means something: nobody who is excluded is
  // told that the account is almost ready.
  await expect(page.getByText('Your account is almost ready')).toHaveCount(0);
  await expect(page.getByTestId('IdentityPage-root')).toHaveCount(0);
  await page.getByRole('button', { name: 'Close', exact: true }).last().click();
  await expect(notice).toBeHidden();
  // The person is still a visitor, with no session begun by the refused sign-up.
  await expect(page.getByTestId('LoginTab')).toBeVisible();
});

test('the form can be left', async ({ page }) => {
  await openSignUp(page);
  const { form } = formOf(page);
  await form.getByRole('button', { name: 'Close' }).click();
  // The button lies inside the frame, yet the page around the frame has to go as well.
  await expect(page.getByTestId('IdentityPage-root')).toHaveCount(0);
  await expect(page.getByTestId('SignupTab')).toBeVisible();
});
