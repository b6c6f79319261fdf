/*
 * Walks through a player's account in the browser and compares what the screens say with what the
 * sandbox's world holds. The tests share a way in: log in, open the side menu, then the account
 * menu, and from there one page after another. The first group looks at the layout of the pages
 * for two screen sizes and two homes; the others disturb single requests through the world's
 * trouble, by holding, refusing or losing an answer, and check that the app still ends up showing
 * the truth. The trouble has to be set before the click that sends the request.
 */
import type { Page } from '@playwright/test';
import { format, subYears } from 'date-fns';
import { deposit } from '../sandbox/back-office/funds';
import { expectNoFaults } from './find-faults';
import { expect, expectHeld, logIn, passRegulatorySteps, submitLogin, test } from './journey';

/**
 * Both sizes are combined with both homes below, which makes four tests.
 */
const SCREENS = [
  { width: 320, height: 640 },
  { width: 412, height: 915 },
];
/**
 * The account heading is what the menu must show, and hasPassword decides whether the password
 * page is visited. What remains of an entry is written onto the player.
 */
const HOMES = [
  { countryCode: 'NZ', language: 'en_NZ', account: 'My account', hasPassword: true },
  // There the bank says who somebody is.
  { countryCode: 'FI', language: 'fi_FI', account: 'Oma tili', hasPassword: false },
];

/**
 * Needs a player who is logged in. It returns once the menu is visible, so that the next click can
 * go straight to one of its items.
 */
async function openAccount(page: Page): Promise<void> {
  await page.getByTestId('SideBarTab').click();
  await page.getByTestId('SideMenu-myaccount-item').click();
  await expect(page.getByTestId('AccountMenuScreen-root')).toBeVisible();
}

const open = (page: Page, screen: string) => page.getByTestId(`AccountMenu-${screen}-item`).click();
/**
 * Screens beneath stay in the document with back buttons of their own; the last button belongs to
 * the one on top.
 */
const back = (page: Page) => page.getByTestId('Header-back-button').last().click();

for (const viewport of SCREENS) {
  for (const { account, hasPassword, ...home } of HOMES) {
    test(`"${account}": every page fits a screen ${viewport.width} wide`, async ({ page, sandbox }) => {
      test.slow();
      await page.setViewportSize(viewport);
      // Done before the login, so that the app starts its session with this country and language.
      Object.assign(sandbox.world.findByEmail('vera@example.com') ?? {}, home);
      /** The screens beneath are not looked at. */
      const look = async (name: string, root = `${name}Screen-root`) => {
        // The root must be visible before faults are looked for, or a screen still on its way in
        // could be judged.
        await expect(page.getByTestId(root)).toBeVisible();
        await expectNoFaults(page, name, `[data-testid=${root}]`);
      };

      await page.goto('/');
      await logIn(page, 'vera@example.com');
      await openAccount(page);
      await expect(page.getByRole('heading', { name: account })).toBeVisible();
      await look('AccountMenu');

      await open(page, 'ProfileModal');
      await expect(page.getByText('vera@example.com')).toBeVisible();
      await look('Profile');
      await back(page);

      await open(page, 'KYCVerificationModal');
      await look('Verification');
      await back(page);

      await open(page, 'BonusesModal');
      await expect(page.getByTestId('ActiveBonusesTab-list')).toContainText('Copper Fox');
      await look('Bonuses');
      await page.getByRole('tab').last().click();
      await expect(page.getByTestId('HistoryBonusesTab-list')).toContainText('€300');
      // Both bonus tabs lie under the same root, so the name given here is no more than a label
      // for the report.
      await look('Past bonuses', 'BonusesScreen-root');
      await back(page);

      await open(page, 'TransactionsCategoriesModal');
      // The index picks the tab and the name picks its list, so the names have to stand in the
      // order of the tabs on screen.
      for (const [index, tab] of ['BetsTab', 'PaymentsTab', 'SessionsTab'].entries()) {
        await page.getByRole('tab').nth(index).click();
        await expect(page.getByTestId(`${tab}-list`)).toContainText('€');
        await look(tab, `${tab}-root`);
      }
      // Counted from zero, this is the payments tab; the loop has left the sessions tab open.
      await page.getByRole('tab').nth(1).click();
      await page.getByTestId('PaymentsTab-list').getByRole('button').first().click();
      await look('PaymentTransactionDetails');
      // The first step back closes the payment's details, the second leaves the transactions for
      // the account menu.
      await back(page);
      await back(page);

      await open(page, 'SettingsMenuModal');
      await look('SettingsMenu');
      // The keys are the routes in the menu items' test ids, the values the names in the screens'
      // roots. Where there is no password, false is spread, which adds nothing, and four pages are
      // visited instead of five.
      const settings = {
        CommunicationModal: 'Communication',
        MFAMainModal: 'Mfa',
        GamblingLimitsInitialModal: 'GamblingLimitsInfo',
        GamblingPausesInfoModal: 'GamblingPausesInfo',
        ...(hasPassword && { PasswordModal: 'PasswordChange' }),
      };
      for (const [route, screen] of Object.entries(settings)) {
        await page.getByTestId(`SettingsMenu-${route}-item`).click();
        await look(screen);
        await back(page);
      }
    });
  }
}

test('payments are there at once, whatever comes in between', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const vera = world.findByEmail('vera@example.com');
  if (!vera) throw new Error('Vera is gone');
  await page.goto('/');
  await logIn(page, vera.email);
  await openAccount(page);
  await open(page, 'TransactionsCategoriesModal');

  // The first answer, still on its way, is not waited for: it may know nothing of the deposit.
  const letGo = world.trouble.hold({ path: '/fund/getTransactionHistory', times: 1 });
  const payments = page.getByTestId('PaymentsTab-list');
  await page.getByRole('tab').nth(1).click();
  // The request must be held before the deposit is made; otherwise its answer might already
  // contain the deposit, and the test would prove nothing.
  await expectHeld(world);
  // Amounts are in cents: 1234 has to appear as €12.34 while the first answer is still held back.
  deposit(world, vera, 1234);
  await expect(payments).toContainText('+ €12.34');
  // The old answer comes in after the newer payment is on screen. The second deposit then shows
  // that the list still follows the account.
  letGo();
  deposit(world, vera, 4321);
  await expect(payments).toContainText('+ €43.21');

  // A year and its thousands of bets.
  await page.getByRole('tab').first().click();
  const bets = page.getByTestId('BetsTab-list');
  await page.getByTestId('BetsTab-root').getByRole('button').first().click();
  const calendar = page.getByRole('dialog', { name: 'Choose a date' });
  const yearAgo = subYears(new Date(), 1);
  await calendar.getByRole('button', { name: format(yearAgo, 'MMMM yyyy') }).click();
  // The day has no leading zero, and exact keeps a 3 from matching 13 or 30 as well.
  await calendar.getByText(format(yearAgo, 'd'), { exact: true }).click();
  await calendar.getByRole('button', { name: 'OK' }).click();
  await expect(bets).toContainText('€');
  // Set once the first bets are there, so it hits the loading of further ones. It has no limit of
  // times and therefore lasts until it is cleared.
  world.trouble.add({ path: '/fund/getBetHistory', status: 500 });
  await bets.hover();
  await page.mouse.wheel(0, 20_000);
  // A button in the list is the sign that loading has failed. The long timeout leaves room for the
  // app's own further attempts.
  await bets.getByRole('button').last().waitFor({ timeout: 60_000 });
  // Cleared before the button is pressed, so that this try can succeed; the button must then be
  // gone.
  world.trouble.clear();
  await bets.getByRole('button').last().click();
  await expect(bets.getByRole('button')).toHaveCount(0);
});

test('a bonus is forfeited once, and a refusal is told as one', async ({ page, sandbox }) => {
  const { world } = sandbox;
  // Asks the world afresh at each call, so it counts what the sandbox holds and not what the
  // screen claims.
  const bonuses = () => world.findByEmail('vera@example.com')?.bonuses.length;
  await page.goto('/');
  await logIn(page, 'vera@example.com');
  await openAccount(page);
  await open(page, 'BonusesModal');
  const list = page.getByTestId('ActiveBonusesTab-list');
  const rubbish = list.getByRole('button', { name: 'Forfeit bonus' });
  await expect(rubbish).toHaveCount(3);
  // Takes the first bonus in the list: its button opens a question, and the text with the same
  // words confirms it.
  const forfeit = async () => {
    await rubbish.first().click();
    await page.getByText('Forfeit bonus', { exact: true }).click();
  };

  world.trouble.add({
    path: '/reward/forfeit',
    body: { status: 'Error', data: { errorCode: 70004 } },
    times: 1,
  });
  await forfeit();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // The refusal was a canned answer, so all three bonuses must still be there.
  expect(bonuses()).toBe(3);

  // The answer is lost, the bonus as well.
  world.trouble.add({ path: '/reward/forfeit', loseAnswer: true });
  // With the answers lost, the app cannot hear that the bonus is gone, yet its list has to go from
  // 3 to 2. The trouble stays on until cleared, so repeated requests go unanswered too.
  await forfeit();
  await expect(rubbish).toHaveCount(2);
  world.trouble.clear();
  await forfeit();
  await expect(rubbish).toHaveCount(1);
  // Three less the two that went through leaves one; a repeated request that took another bonus
  // would show up here.
  expect(bonuses()).toBe(1);

  // One that ends meanwhile is not offered the next time.
  await back(page);
  // Empties the player's own array in place, behind the app's back. The list has to be fetched
  // again on opening to notice it.
  world.findByEmail('vera@example.com')?.bonuses.splice(0);
  await open(page, 'BonusesModal');
  await expect(page.getByText('No active bonuses')).toBeVisible();
});

test('a password changes once, also when the answer gets lost', async ({ page, sandbox }) => {
  const { world } = sandbox;
  const vera = world.findByEmail('vera@example.com');
  await page.goto('/');
  await logIn(page, 'vera@example.com');
  await openAccount(page);
  await open(page, 'SettingsMenuModal');
  await page.getByTestId('SettingsMenu-PasswordModal-item').click();
  const input = (name: string) => page.getByTestId(`PasswordChangeScreen-${name}-input`);
  const save = page.getByTestId('PasswordChangeScreen-save-btn');

  // A wrong current password, kept through the first two attempts to save. The sandbox itself
  // turns down the first; the second gets the canned failure and must be told in other words.
  await input('currentPassword').fill('weak');
  await input('newPassword').fill('Harbour-77');
  await input('confirmPassword').fill('Harbour-78');
  // Takes the focus off the confirmation, so that the mismatch of 77 and 78 is judged as finished
  // input.
  await input('newPassword').click();
  await expect(save).toHaveAttribute('aria-disabled', 'true');
  await input('confirmPassword').fill('Harbour-77');
  await save.click();
  await expect(page.getByText('The password is not right')).toBeVisible();
  const refusal = { status: 'FAILURE', errorId: 0 };
  world.trouble.add({ path: '/updatePassword', body: refusal, times: 1 });
  await save.click();
  await expect(page.getByText('Something went wrong')).toBeVisible();

  // The change is carried out but its answer does not arrive. The app must still report success,
  // and the world must hold the new password.
  world.trouble.add({ path: '/updatePassword', loseAnswer: true });
  await input('currentPassword').fill('Sandbox1!');
  await save.click();
  await expect(page.getByText('Your password has been changed')).toBeVisible();
  await expect(input('newPassword')).toHaveValue('');
  expect(vera?.password).toBe('Harbour-77');
});

test('a language holds for all texts and over a restart', async ({ page, sandbox }) => {
  // Set before the first page load, since the app offers its choice of languages by where the
  // visitor is.
  sandbox.world.visitor = { ...sandbox.world.visitor, country: 'CA', region: 'BC' };
  await page.goto('/');
  const sheet = page.getByTestId('BottomSheetLanguageSelectionScreen-root');
  await sheet.getByText('Français (Canada)').click();
  await expect(page.getByTestId('LoginTab')).toContainText('Connexion');
  // The reload stands for a restart: the chosen language has to come back without being asked for
  // again.
  await page.reload();
  await expect(page.getByTestId('LoginTab')).toContainText('Connexion');

  // A player's own language comes first.
  Object.assign(sandbox.world.findByEmail('olivia@example.com') ?? {}, {
    industry: 'Other',
    occupation: 'Other',
  });
  await page.getByTestId('LoginTab').click();
  // Submits the form alone, because this player has further steps to pass before the lobby.
  await submitLogin(page, 'olivia@example.com');
  await passRegulatorySteps(page);
  await page.getByTestId('SideBarTab').click();
  // Logging in must not bring the visitor's language sheet up again.
  await expect(sheet).toHaveCount(0);
  await page.getByTestId('SideMenu-preferences-item').click();
  await page.getByRole('button', { name: 'Change language' }).click();
  await page.getByTestId('form-picker').selectOption('fr-ca');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByTestId('DepositTab')).toContainText('Dépôt');
  // Now the language saved in the preferences has to survive, not the one picked as a visitor.
  await page.reload();
  await expect(page.getByTestId('DepositTab')).toContainText('Dépôt');
});
