/*
 * Plays a visitor with Irish details through the three-step sign-up: account, person, address.
 * Each fill helper types one step and presses its button, so they must run in that order, with the
 * next step open before the next helper types. The tests then compare the page with the players in
 * sandbox.world, also when a field is refused, an answer is lost or the form is closed halfway.
 */
import type { Page } from '@playwright/test';
import { expect, fillInLogin, LONG_WAIT, readTraces, test } from './journey';

/**
 * Also used to log in again after signing up, and looked for in the traces.
 */
const PASSWORD = 'Harvest-moon7';

const field = (page: Page, name: string) => page.getByTestId(`Signup-${name}-input`);
const step = (page: Page, index: number) => page.getByTestId(`OstrixRegistrationStep-${index}`);
/**
 * Several steps can be in the page at once; the last button belongs to the one opened latest.
 */
const goOn = (page: Page) => page.getByTestId('Signup-step-btn').last().click();

/** Key by key, as on a keyboard with keys. */
async function type(page: Page, name: string, text: string) {
  // The click gives the field the focus, and the keys go wherever the focus is. Text is added to
  // what is there already, so a test that replaces a value empties the field first.
  await field(page, name).click();
  await page.keyboard.type(text);
}

/** Character by character without keys, as soft keyboards do. */
async function typeSoftly(page: Page, name: string, text: string) {
  await field(page, name).click();
  // insertText raises an input event but no keydown or keyup, so a field that relies on keys would
  // miss these characters.
  for (const character of text) await page.keyboard.insertText(character);
}

async function fillAccount(page: Page, email: string, password = PASSWORD) {
  await type(page, 'emailID', email);
  await type(page, 'password', password);
  await goOn(page);
}

/**
 * The date is typed as bare digits: 17051990 shows as 17/05/1990 and is stored as 1990-05-17.
 */
async function fillPerson(page: Page, phone = '871234567') {
  await type(page, 'firstName', 'Nora');
  await type(page, 'lastName', 'Quinnell');
  await typeSoftly(page, 'dob', '17051990');
  await type(page, 'phoneNumber', phone);
  await goOn(page);
}

/**
 * The postcode is typed in small letters and must be stored as D02X285.
 */
async function fillAddress(page: Page) {
  await type(page, 'address1', '1 Harbour Quay');
  await type(page, 'zip', 'd02x285');
  await type(page, 'city', 'Dublin');
  await goOn(page);
}

const expectFirstDeposit = (page: Page) =>
  expect(page.getByRole('heading', { name: 'Welcome to Zevlora!' })).toBeVisible(LONG_WAIT);

for (const viewport of [
  { width: 412, height: 915 },
  { width: 320, height: 640 },
]) {
  test(`a visitor takes up the welcome offer and joins, ${viewport.width} wide`, async ({
    page,
    sandbox,
  }) => {
    // Triples the time allowed, since this test signs up, reloads, logs out and logs in again.
    test.slow();
    await page.setViewportSize(viewport);

    await page.goto('/');
    await page.getByRole('button', { name: 'Join now' }).first().click();
    await expect(step(page, 0).getByText('Your first deposit counts double')).toBeVisible();
    // Typed with a capital N, while the lookup and the later login use small letters.
    await fillAccount(page, 'Nora@example.com');
    await expect(step(page, 1)).toBeVisible();
    await fillPerson(page);
    await expect(step(page, 2)).toBeVisible();
    await fillAddress(page);
    await expectFirstDeposit(page);

    expect(sandbox.world.findByEmail('nora@example.com')).toMatchObject({
      firstName: 'Nora',
      dob: '1990-05-17',
      mobileIsdCode: '353',
      mobileNumber: '871234567',
      zip: 'D02X285',
      countryCode: 'IE',
    });
    // The login has to survive a reload. Logging out and in again then shows that the password
    // typed at sign-up is the one that counts.
    await page.reload();
    await expect(page.getByTestId('DepositTab')).toBeVisible();
    await page.getByTestId('SideBarTab').click();
    await page.getByTestId('SideMenu-logout-item').click();
    await fillInLogin(page, 'nora@example.com', PASSWORD);
    await page.getByTestId('LoginScreen-login-btn').click();
    await expect(page.getByTestId('DepositTab')).toBeVisible();
  });
}

test('whoever has an account is logged in instead', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('SignupTab').click();
  // A known address with a wrong password gets the offer of a reset. With the right one, below,
  // the same form logs the player in and closes.
  await fillAccount(page, 'mia@example.com', 'Mistaken1!');
  await expect(page.getByText('Forgot your password?').last()).toBeVisible();
  await expect(page.getByText('This email address already has an account')).toBeVisible();
  await field(page, 'password').fill('');
  await type(page, 'password', 'Sandbox1!');
  await goOn(page);
  await expect(page.getByTestId('DepositTab')).toBeVisible();
  await expect(step(page, 0)).toHaveCount(0);
});

test('a refused field leads back to its step, with everything still there', async ({ page, sandbox }) => {
  await page.goto('/');
  await page.getByTestId('SignupTab').click();
  await fillAccount(page, 'nora@example.com');
  await fillPerson(page);
  // The number is taken by somebody else only once the address step is open, so the clash comes up
  // when the address is sent.
  await expect(step(page, 2)).toBeVisible();
  // Somebody else was faster.
  sandbox.world.addPlayer({ email: 'other@example.com', mobileIsdCode: '353', mobileNumber: '871234567' });
  await fillAddress(page);
  await expect(page.getByText('Please check your details')).toBeVisible();
  await expect(step(page, 2)).toHaveCount(0);
  // The message must be tied to its input, so that a screen reader reads it out with the field.
  await expect(field(page, 'phoneNumber')).toHaveAccessibleDescription(/phone number/i);
  await expect(field(page, 'dob')).toHaveValue('17/05/1990');

  await field(page, 'phoneNumber').fill('');
  // The dialling code and the spaces are dropped: +353 87 765 4321 is stored as 877654321.
  await type(page, 'phoneNumber', '+353 87 765 4321');
  await goOn(page);
  await expect(field(page, 'address1')).toHaveValue('1 Harbour Quay');
  await goOn(page);
  await expectFirstDeposit(page);
  expect(sandbox.world.findByEmail('nora@example.com')?.mobileNumber).toBe('877654321');
});

test('when the answer is lost the account is looked for, not made again', async ({ page, sandbox }) => {
  const { world } = sandbox;
  // A function, so that each call counts the players as they are at that moment.
  const countAccounts = () => world.players.filter(({ email }) => email === 'nora@example.com').length;
  await page.goto('/');
  await page.getByTestId('SignupTab').click();
  await fillAccount(page, 'nora@example.com');
  await fillPerson(page);
  await expect(step(page, 2)).toBeVisible();

  world.trouble.add({ path: '/registration/player', loseAnswer: true });
  // The first trouble makes the account but loses the answer; this one breaks the lookup that
  // could clear things up. With both in place the page can only say that it does not know.
  world.trouble.add({ path: '/emailExist', status: 500 });
  await fillAddress(page);
  await expect(page.getByText("We don't know yet whether your account was created")).toBeVisible();
  expect(countAccounts()).toBe(1);
  world.trouble.clear();
  // With the troubles gone, the same button finds the account made before and lets the player in.
  // The count stays at one.
  await goOn(page);
  await expectFirstDeposit(page);
  expect(countAccounts()).toBe(1);
});

test('a connection that sends twice by itself still makes one account and lets its player in', async ({
  page,
  sandbox,
}) => {
  const { world } = sandbox;
  await page.goto('/');
  await page.getByTestId('SignupTab').click();
  await fillAccount(page, 'nora@example.com');
  await fillPerson(page);
  await expect(step(page, 2)).toBeVisible();
  // The browser repeats a request whose connection broke.
  world.trouble.add({ path: '/registration/player', loseAnswer: true, times: 1 });
  await fillAddress(page);
  await expectFirstDeposit(page);
  // The repeated request arrives when the account exists already, and must not add another.
  expect(world.players.filter(({ email }) => email === 'nora@example.com')).toHaveLength(1);
});

test('what was typed outlives a closed form, and stays with the player', async ({ page, sandbox }) => {
  await page.goto('/');
  await page.getByTestId('SignupTab').click();
  await fillAccount(page, 'nora@example.com');
  await type(page, 'lastName', 'Quinnell');
  await typeSoftly(page, 'dob', '1705');
  // Turning the phone on its side and back must not cost what was typed.
  await page.setViewportSize({ width: 915, height: 412 });
  await expect(field(page, 'lastName')).toHaveValue('Quinnell');
  await page.setViewportSize({ width: 412, height: 915 });
  await page.getByTestId('Header-close-button').last().click();
  await page.getByRole('button', { name: 'Back to sign-up' }).click();
  // Four digits fill the day and the month; the year keeps its placeholder letters.
  await expect(field(page, 'dob')).toHaveValue('17/05/YYYY');
  await page.getByTestId('Header-close-button').last().click();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByTestId('LoginTab')).toBeVisible();

  await page.getByTestId('SignupTab').click();
  await expect(field(page, 'emailID')).toHaveValue('nora@example.com');
  // The address comes back after closing but the password does not, so it has to be typed again
  // before going on.
  await expect(field(page, 'password')).toHaveValue('');
  await type(page, 'password', PASSWORD);
  await goOn(page);
  await expect(field(page, 'lastName')).toHaveValue('Quinnell');

  const told = await readTraces(page);
  const secrets = ['nora@example.com', PASSWORD, 'Quinnell', '17/05'];
  expect(secrets.filter((secret) => told.includes(secret))).toEqual([]);
  // The form was never sent, so no account may exist.
  expect(sandbox.world.findByEmail('nora@example.com')).toBeUndefined();
});

test('a date is typed over its layout, whatever the keyboard', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('SignupTab').click();
  await fillAccount(page, 'nora@example.com');
  const date = field(page, 'dob');
  // The value alone does not tell where the next character will go, so the caret is read from the
  // input itself.
  const caret = () => date.evaluate((input: HTMLInputElement) => input.selectionStart);

  // The x is ignored. After 17/05/ the caret stands at 6, past the slash that the field put in.
  await type(page, 'dob', '17x05');
  await expect(date).toHaveValue('17/05/YYYY');
  expect(await caret()).toBe(6);
  // One press steps over the slash and takes the 5, which becomes an M again; the caret lands at
  // 4, right after 17/0.
  await page.keyboard.press('Backspace');
  await expect(date).toHaveValue('17/0M/YYYY');
  expect(await caret()).toBe(4);
  await page.keyboard.insertText('6');
  // Four digits in a single insert, as when a keyboard offers a whole word.
  await page.keyboard.insertText('1990');
  await expect(date).toHaveValue('17/06/1990');

  await page.keyboard.press('Home');
  // Typing at the start overwrites the day instead of pushing the rest along, and the caret moves
  // past the slash to 3.
  await page.keyboard.type('28');
  await expect(date).toHaveValue('28/06/1990');
  expect(await caret()).toBe(3);
  await page.keyboard.press('ControlOrMeta+A');
  await page.keyboard.press('Delete');
  // An emptied field shows nothing at all, not the bare layout.
  await expect(date).toHaveValue('');
  // Dots in inserted text are turned into the field's own slashes.
  await page.keyboard.insertText('01.02.1985');
  await expect(date).toHaveValue('01/02/1985');
});
