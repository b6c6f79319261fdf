/*
 * Plays a visitor from India through a two-step sign-up form in the browser and compares the
 * outcome with the accounts in sandbox.world. The fill helpers leave a step complete and hand back
 * its continue button unpressed, so that a test can first check the button or arrange trouble.
 * Trouble is set on the world before the request it should meet, and cleared or let go when the
 * page is to recover.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, expectHeld, LONG_WAIT, logIn, readStore, readTraces, test } from './journey';

/** Each screen's own copy: the one below stays where it is. */
const fieldsOf = (screen: Locator) => ({
  type: (name: string, text: string) => screen.getByTestId(`DynamicForm-${name}`).fill(text),
  // selectOption sets the value and fires input and change. Focus and blur are added around it so
  // that whatever the form does on entering or leaving a field runs too.
  async choose(name: string, label: string) {
    const picker = screen.getByTestId(`DynamicForm-${name}`).getByTestId('form-picker');
    await picker.focus();
    await picker.selectOption({ label });
    await picker.blur();
  },
  goOn: screen.getByTestId('Signup-continue-btn'),
});

/**
 * fill replaces the whole value, so this also repairs fields that a test has filled in wrongly
 * before.
 */
async function fillInStep1(page: Page) {
  const { type, goOn } = fieldsOf(page.getByTestId('SignupStep1-root'));
  await type('firstName', 'Anaya');
  await type('lastName', 'Rao');
  await type('email', 'anaya@example.com');
  await type('password', 'Marigold-17');
  return goOn;
}

/**
 * The space in the postcode and the hyphen in the phone number are there on purpose: the account
 * must end up with 682001 and 9876543210.
 */
async function fillInStep2(page: Page) {
  const { type, choose, goOn } = fieldsOf(page.getByTestId('SignupStep2-root'));
  await choose('bDay', '30');
  await choose('bMonth', '04');
  await choose('bYear', '1990');
  await choose('gender', 'Female');
  await type('address', '1 Lake Road');
  await type('city', 'Kochi');
  await type('zip', '682 001');
  await type('phone', '98765-43210');
  return goOn;
}

/** Where the operator has configured no form of its own. */
test.beforeEach(({ sandbox }) => {
  sandbox.world.visitor = { ...sandbox.world.visitor, country: 'IN' };
});

async function openSignUp(page: Page) {
  // Late in December everybody whose year can be chosen is of age.
  await page.clock.setSystemTime('2026-06-15T12:00:00');
  // The clock is set before the page loads, so that the form's first look at the date already
  // gives June 2026.
  await page.goto('/');
  await page.getByTestId('SignupTab').click();
}

for (const viewport of [
  { width: 412, height: 915 },
  { width: 320, height: 640 },
]) {
  test(`a visitor corrects the form, joins and is offered the first deposit, ${viewport.width} wide`, async ({
    page,
    sandbox,
  }) => {
    await page.setViewportSize(viewport);
    await openSignUp(page);

    const step1 = fieldsOf(page.getByTestId('SignupStep1-root'));
    // Two faults at once: a name of one character, and the address of a player who already exists.
    await step1.type('firstName', 'A');
    await step1.type('email', 'mia@example.com');
    await step1.type('password', 'marigold');
    await expect(page.getByText('Use at least 2 characters')).toBeVisible();
    await expect(page.getByText('This email address already has an account')).toBeVisible();
    await expect(step1.goOn).toBeDisabled();
    await (await fillInStep1(page)).click();

    const step2 = fieldsOf(page.getByTestId('SignupStep2-root'));
    // April has 30 days, so the 31st is refused before a year has been chosen.
    await step2.choose('bDay', '31');
    await step2.choose('bMonth', '04');
    await expect(page.getByText('Enter a valid date')).toBeVisible();
    // Born on 16 June 2008, the visitor turns 18 one day after the clock's 15 June 2026, which is
    // the nearest miss.
    await step2.choose('bDay', '16');
    await step2.choose('bMonth', '06');
    await step2.choose('bYear', '2008');
    await expect(page.getByText('You are not old enough to play')).toBeVisible();
    await expect(step2.goOn).toBeDisabled();

    const goOn = await fillInStep2(page);
    const traces = await readTraces(page);
    const typed = ['Anaya', 'anaya@example.com', 'Marigold-17', 'Lake Road', '9876543210'];
    // The filter keeps what was found in the traces, so a failure names the leaked text.
    expect(typed.filter((text) => traces.includes(text))).toEqual([]);
    await page.getByTestId('Header-back-button').last().click();
    // Locators are looked up anew at each use, so step1 and goOn still work after going back and
    // forth. The city shows that the second step kept its entries.
    await step1.goOn.click();
    await expect(page.getByTestId('DynamicForm-city')).toHaveValue('Kochi');
    await goOn.click();
    await expect(page.getByTestId('PostRegisterScreen-root')).toContainText('Deposit with bonus');
    expect(sandbox.world.findByEmail('anaya@example.com')).toMatchObject({
      dob: '1990-04-30',
      zip: '682001',
      mobileIsdCode: '91',
      mobileNumber: '9876543210',
      currency: 'INR',
    });

    await page.getByTestId('Header-back-button').last().click();
    await expect(page.getByTestId('UserDashboardScreen')).toBeVisible();
  });
}

test('whoever is about to leave is asked first', async ({ page }) => {
  await openSignUp(page);
  await fieldsOf(page.getByTestId('SignupStep1-root')).type('firstName', 'Anaya');
  const back = page.getByTestId('Header-back-button').last();
  await back.click();
  await page.getByTestId('ConfirmRegistrationExitScreen-remain-btn').click();
  await expect(page.getByTestId('DynamicForm-firstName')).toHaveValue('Anaya');
  await back.click();
  await page.getByTestId('ConfirmRegistrationExitScreen-close-btn').click();
  await expect(page.getByTestId('SignupTab')).toBeVisible();
  await expect(page.getByTestId('SignupStep1-root')).toHaveCount(0);
});

test('when the answer gets lost, the player is in all the same, and once', async ({ page, sandbox }) => {
  const { world } = sandbox;
  await openSignUp(page);
  await (await fillInStep1(page)).click();
  const goOn = await fillInStep2(page);
  // The trouble is added once the form is complete, so that it meets the request sent by the click
  // below.
  await expect(goOn).toBeEnabled();
  world.trouble.add({ path: '/registration/register', loseAnswer: true });
  await goOn.click();
  // The network layer tries again by itself before anybody looks for the account.
  await expect(page.getByTestId('PostRegisterScreen-root')).toBeVisible(LONG_WAIT);
  // Counting shows a second account, which a search for the first match would hide.
  expect(world.players.filter(({ email }) => email === 'anaya@example.com')).toHaveLength(1);
});

test('whoever leaves while the account is made is not logged in by its late answer', async ({
  page,
  sandbox,
}) => {
  await openSignUp(page);
  await (await fillInStep1(page)).click();
  const goOn = await fillInStep2(page);
  await expect(goOn).toBeEnabled();
  const letGo = sandbox.world.trouble.hold({ path: '/registration/register' });
  // The wait starts before the click and is not awaited yet; started later, it could miss the
  // response.
  const answer = page.waitForResponse(/registration\/register/);
  await goOn.click();
  // The visitor may leave only once the request is being held. Otherwise no answer would be under
  // way to arrive late.
  await expectHeld(sandbox.world);
  await page.getByTestId('Header-close-button').last().click();
  await page.getByTestId('ConfirmRegistrationExitScreen-close-btn').click();
  await logIn(page, 'mia@example.com');
  letGo();
  // Settles when the late response reaches the browser, so the pause below runs after it and
  // leaves time for a wrong login to show.
  await answer;
  // As long as a login would take.
  await page.waitForTimeout(2000);
  expect(await readStore(page)).toContain('"emailId":"mia@example.com"');
  expect(sandbox.world.findByEmail('anaya@example.com')).toBeDefined();
});

test('nobody goes on without the list of countries, which can be asked for again', async ({
  page,
  sandbox,
}) => {
  sandbox.world.trouble.add({ path: 'country-details', status: 404 });
  await openSignUp(page);
  // Each field is filled in properly here, so the disabled button can be put down to the missing
  // list.
  const goOn = await fillInStep1(page);
  const again = page.getByTestId('SignupStep1-root').getByRole('button', { name: 'Try again' });
  await expect(again).toBeVisible();
  await expect(goOn).toBeDisabled();
  // Cleared before the click, or the second request would fail like the first.
  sandbox.world.trouble.clear();
  await again.click();
  await expect(again).toHaveCount(0);
  await expect(goOn).toBeEnabled();
});
