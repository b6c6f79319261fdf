import { test as base, expect, type Page } from '@playwright/test';
import { type Sandbox, startSandbox } from '../sandbox/server';

export { expect };

/** A journey with an operator of its own: `sandbox.world` is the other side of the screen. */
export const test = base.extend<object, { sandbox: Sandbox }>({
  sandbox: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixture's needs from the pattern.
    async ({}, use) => {
      const sandbox = await startSandbox({ port: 0 });
      await use(sandbox);
      await sandbox.close();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ sandbox }, use) => {
    sandbox.world.reset();
    // Most journeys begin after the brand video.
    sandbox.world.settings.minimumLoadingTime = 0;
    await use(sandbox.origin);
  },
});

export async function fillInLogin(page: Page, email: string, password = 'Sandbox1!'): Promise<void> {
  await page.getByTestId('LoginScreen-email-input').fill(email);
  await page.getByTestId('LoginScreen-password-input').fill(password);
}

export async function submitLogin(page: Page, email: string, password?: string): Promise<void> {
  await fillInLogin(page, email, password);
  await page.getByTestId('LoginScreen-login-btn').click();
}

export async function logIn(page: Page, email: string, password?: string): Promise<void> {
  await page.getByTestId('LoginTab').click();
  await submitLogin(page, email, password);
  await expect(page.getByTestId('DepositTab')).toBeVisible();
}
