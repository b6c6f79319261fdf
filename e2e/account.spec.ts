import type { Page } from '@playwright/test';
import { findFaults } from './find-faults';
import { expect, logIn, test } from './journey';

const SCREENS = [
  { width: 320, height: 640 },
  { width: 412, height: 915 },
];
const HOMES = [
  { countryCode: 'NZ', language: 'en_NZ', account: 'My account' },
  { countryCode: 'FI', language: 'fi_FI', account: 'Oma tili' },
];

async function openAccount(page: Page): Promise<void> {
  await page.getByTestId('SideBarTab').click();
  await page.getByTestId('SideMenu-myaccount-item').click();
  await expect(page.getByTestId('AccountMenuScreen-root')).toBeVisible();
}

const open = (page: Page, screen: string) => page.getByTestId(`AccountMenu-${screen}-item`).click();
const back = (page: Page) => page.getByTestId('Header-back-button').last().click();

for (const viewport of SCREENS) {
  for (const { account, ...home } of HOMES) {
    test(`"${account}": every page fits a screen ${viewport.width} wide`, async ({ page, sandbox }, info) => {
      test.slow();
      await page.setViewportSize(viewport);
      Object.assign(sandbox.world.findByEmail('vera@example.com') ?? {}, home);
      /** The screens beneath are not looked at. */
      const look = async (name: string, root = `${name}Screen-root`) => {
        await expect(page.getByTestId(root)).toBeVisible();
        // What moves in has arrived by then.
        await page.waitForTimeout(1200);
        await page.screenshot({ path: info.outputPath(`${name}.png`) });
        expect.soft(await page.evaluate(findFaults, `[data-testid=${root}]`), name).toEqual([]);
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

      await open(page, 'BonusesModal');
      await expect(page.getByTestId('ActiveBonusesTab-list')).toContainText('Copper Fox');
      await look('Bonuses');
      await page.getByRole('tab').last().click();
      await expect(page.getByTestId('HistoryBonusesTab-list')).toContainText('€300');
      await look('Past bonuses', 'BonusesScreen-root');
      await back(page);

      await open(page, 'TransactionsCategoriesModal');
      for (const [index, tab] of ['BetsTab', 'PaymentsTab', 'SessionsTab'].entries()) {
        await page.getByRole('tab').nth(index).click();
        await expect(page.getByTestId(`${tab}-list`)).toContainText('€');
        await look(tab, `${tab}-root`);
      }
      await page.getByRole('tab').nth(1).click();
      await page.getByTestId('PaymentsTab-list').getByRole('button').first().click();
      await look('PaymentTransactionDetails');
      await back(page);
      await back(page);

      await open(page, 'SettingsMenuModal');
      await look('SettingsMenu');
      const settings = {
        CommunicationModal: 'Communication',
        MFAMainModal: 'Mfa',
        PasswordModal: 'PasswordChange',
      };
      for (const [route, screen] of Object.entries(settings)) {
        await page.getByTestId(`SettingsMenu-${route}-item`).click();
        await look(screen);
        await back(page);
      }
    });
  }
}
