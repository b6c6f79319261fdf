/*
 * Follows somebody whom the bank knows but the casino does not: a payment opens the account, and
 * the app then asks for an email address, a phone number and choices the bank has not supplied.
 * The tests either go through the bank page or, where the money is to be slow, write the bank's
 * result straight into the sandbox's world. What the form saves is checked on the player there.
 * Finland is set as the visitor's country before each test, as the pages and their texts depend on
 * it.
 */
import type { Page } from '@playwright/test';
import { joinByBank as openAccount } from '../sandbox/back-office/bank-customers';
import type { World } from '../sandbox/world/world';
import { answerBank, startPageOf, visitFinland } from './bank-pages';
import { expect, LONG_WAIT, test } from './journey';

const NEWCOMER = 'Liisa Korhonen';

async function joinByBank(page: Page) {
  await page.goto('/');
  await page.getByTestId('LoginTab').click();
  await page.getByTestId('BritePreAuthScreen-root').getByRole('button', { name: 'Talleta ja pelaa' }).click();
  await answerBank(page, 'pay', NEWCOMER);
  await expect(details(page).root).toContainText('Tervetuloa, Liisa!', LONG_WAIT);
}

/**
 * Locators look up their element when they are used, so these can be made before the screen
 * exists. Declared below its first user, this is still ready in time, since that function runs
 * inside a test.
 */
const details = (page: Page) => ({
  root: page.getByTestId('BriteMissingInfoScreen-root'),
  email: page.getByTestId('BriteMissingInfoScreen-email'),
  phone: page.getByTestId('BriteMissingInfoScreen-phone'),
  goOn: page.getByTestId('BriteMissingInfoScreen-continue-btn'),
});

test.beforeEach(({ sandbox }) => visitFinland(sandbox.world));

for (const viewport of [
  { width: 412, height: 915 },
  { width: 320, height: 640 },
]) {
  test(`a new player comes in by bank, plays and takes the money home, ${viewport.width} wide`, async ({
    page,
    sandbox,
  }) => {
    test.slow();
    await page.setViewportSize(viewport);
    // There is no such player until the deposit has gone through, so the lookup is made again at
    // each call and throws if it comes too early.
    const liisa = () => {
      const found = sandbox.world.players.find(({ firstName }) => firstName === 'Liisa');
      if (!found) throw new Error('The bank has opened no account');
      return found;
    };
    // Turns cents into the text of the side menu: 15,000 becomes €150.00.
    const getCash = () => `€${(liisa().cash / 100).toFixed(2)}`;

    await test.step('a deposit opens the account', async () => {
      await joinByBank(page);
      await expect(details(page).root).toContainText('€150');
    });

    await test.step('the missing details are completed', async () => {
      const { root, email, phone, goOn } = details(page);
      await page.keyboard.press('Escape');
      // This address belongs to another player, which the form must say before anything is saved.
      // It is replaced below.
      await email.fill('mia@example.com');
      // The space and the hyphen must be gone in what is stored: 401234567.
      await phone.fill('40 123-4567');
      await expect(root).toContainText('Tällä sähköpostiosoitteella on jo tili');
      await email.fill('liisa@example.com');
      // Address and number are filled in, but the button stays shut until the bonus is taken or
      // declined.
      await expect(goOn).toBeDisabled();
      await page.getByRole('radio', { name: 'Ei bonusta, kiitos' }).click();
      // One press switches messages by SMS off; the subscriptions at the end show email still on
      // and mobile off.
      await page.getByTestId('BriteMissingInfoScreen-by-sms').click();
      const changes: string[] = [];
      // Listens from before the press, so no request is missed. It keeps the part of the address
      // that names the change, and an address without one gives undefined and is passed over.
      page.on('request', (request) => {
        const [change] = /update\w+|setScreenName|forfeit/.exec(request.url()) ?? [];
        if (change) changes.push(change);
      });
      await goOn.click();
      await expect(root).toBeHidden();
      // The bonus is gone for good, so it is given up last.
      await expect
        .poll(() => changes)
        .toEqual([
          'updateEmailId',
          'setScreenName',
          'updateUserProfile',
          'forfeit',
          'updateSubscriptionPreferences',
        ]);
      // Read after the five changes have been seen in order, as the player's record is compared
      // here without waiting.
      expect(liisa()).toMatchObject({
        email: 'liisa@example.com',
        mobileIsdCode: '358',
        mobileNumber: '401234567',
      });
      await expect.poll(() => [...liisa().taken]).toEqual(['reward 7001']);
      await expect
        .poll(() => liisa().subscriptions)
        .toEqual({ emailSubscribed: true, mobileSubscribed: false });
    });

    await test.step('a round moves the balance', async () => {
      await page.getByTestId('SearchTab').click();
      await page.getByTestId('SearchScreen-input-main').fill('foxglove');
      await page
        .getByTestId('GamesSearch-userSearch')
        .getByRole('button', { name: /Foxglove Fortune/ })
        .click();
      const game = page.getByTestId('GamePage').frameLocator('iframe');
      await game.getByRole('button', { name: 'Pyöritä' }).click();
      // The outcome of the round is left to chance, so either text will do.
      await expect(game.getByRole('status')).toHaveText(/Voitit|Yritä uudelleen/);
      await game.getByRole('button', { name: 'Sulje peli' }).click();
      await expect(page.getByTestId('GamePage')).toBeHidden();
      // One press of the button must be one bet in the account.
      expect(liisa().bets).toHaveLength(1);
    });

    await test.step('a withdrawal is on its way', async () => {
      await page.getByTestId('SideBarTab').click();
      // Worked out after the round, because its outcome decides the balance that the menu has to
      // show.
      await expect(page.getByTestId('CashBalanceSection')).toContainText(getCash());
      await page.getByTestId('SideMenu-withdrawal-item').click();
      await page.getByTestId('BriteAmountSelector-amount').fill('50');
      await page.getByTestId('BriteCashier-action-btn').click();
      await expect(page.getByTestId('BriteReceipt-root')).toContainText('€50');
      // €50 is stored as 5,000 cents and stays pending: the withdrawal has been asked for, not
      // paid out.
      expect(liisa().movements).toContainEqual(expect.objectContaining({ amount: 50_00, status: 'PENDING' }));
    });
  });
}

test('what has failed is saved at the second try, with the country that the player has picked', async ({
  page,
  sandbox,
}) => {
  // The array is the world's own, and its last entry is the account opened last, so the later
  // lookups find the newcomer.
  const { trouble, players } = sandbox.world;
  // Where nothing is offered there is nothing to choose.
  trouble.add({ path: '/reward', body: { status: 'Success', data: [] } });
  // Comes after the empty answer for rewards, which the form needs as it opens to leave out the
  // choice of a bonus.
  await joinByBank(page);
  const { root, email, phone, goOn } = details(page);
  await page.getByRole('button', { name: /\+358|Suomi|Finland/ }).click();
  await page.getByText(/Estonia|Viro/).click();
  // The list keeps the keyboard to itself until it is gone.
  await expect(page.getByText(/Estonia|Viro/)).toBeHidden();
  await email.fill('liisa@example.com');
  await phone.fill('51234567');
  // With the new address comes news of where they live, by which the app looks their market up once more.
  Object.assign(players.at(-1) ?? {}, { state: 'Uusimaa' });
  // Fails one saving of the profile and then wears off, so the same button succeeds the next time.
  trouble.add({ path: '/updateUserProfile', body: { status: 'FAILURE' }, times: 1 });
  await goOn.click();
  await expect(page.getByText('Jokin meni pieleen')).toBeVisible();
  // A failure must leave the form open with its input, or the second try would have nothing to
  // send.
  await expect(phone).toHaveValue('51234567');

  await goOn.click();
  await expect(root).toBeHidden();
  // 372 is the code of the country picked in the list, where 358 would mean that the choice was
  // lost on the way.
  expect(players.at(-1)).toMatchObject({ email: 'liisa@example.com', mobileIsdCode: '372' });
});

/** The bank is done and the account opened, but the money does not arrive. */
async function payWithSlowMoney(page: Page, world: World) {
  // Needs the screen that offers a deposit without a login, and ends when the app has let the
  // player in.
  await page.getByTestId('BritePreAuthScreen-root').getByRole('button', { name: 'Talleta ja pelaa' }).click();
  // The payment has to exist before its record can be changed, and the bank's list of names shows
  // that it does.
  await expect(startPageOf(page).getByRole('button', { name: 'Northbank' })).toBeVisible();
  const liisa = openAccount(world, { firstName: 'Liisa', lastName: 'Korhonen', dob: '1988-03-12' }, 'fi_FI');
  // Marks the latest payment as done at the bank and ties it to the new account, without adding to
  // the cash. The app is left to find this out by asking.
  Object.assign([...world.bankTransactions.values()].at(-1) ?? {}, {
    txnStatus: 'DEPOSIT_SUCCESS',
    pageState: 12,
    emailId: liisa.email,
    externalEcrId: liisa.id,
    attributes: '{"registrationStatus":"SUCCESS"}',
  });
  // The app asks for a while before it lets her in.
  await expect(page.getByTestId('DepositTab')).toBeAttached({ timeout: 40_000 });
}

test('a new player whose money is slow reads so above the missing details', async ({ page, sandbox }) => {
  await page.goto('/');
  await page.getByTestId('LoginTab').click();
  await payWithSlowMoney(page, sandbox.world);
  // The details screen may hold several alerts, so the wanted one is picked by a word of its text
  // before its wording is checked.
  await expect(details(page).root.getByRole('alert').filter({ hasText: 'Ilmoitamme' }).first()).toContainText(
    'Maksuasi tarkistetaan',
  );
});

test('one who has come for a game hears it on the way there', async ({ page, sandbox }) => {
  await page.goto('/');
  await page.getByTestId('CasinoTab').click();
  await page.getByText('Oracle Wrath').first().click();
  await page.getByRole('button', { name: 'Ota bonus ja pelaa oikealla rahalla' }).click();
  // The same slow payment as above, but begun from a game, so the notice has to appear and the
  // game has to open after it.
  await payWithSlowMoney(page, sandbox.world);
  await expect(page.getByText('Maksuasi tarkistetaan').first()).toBeVisible();
  await expect(page.getByTestId('GamePage')).toBeVisible();
});
