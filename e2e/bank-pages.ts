import type { Page } from '@playwright/test';
import type { BankAnswer } from '../sandbox/back-office/bank';
import type { World } from '../sandbox/world/world';

/** Where players log in, join and pay through their bank. */
export function visitFinland(world: World): void {
  world.visitor = { ...world.visitor, country: 'FI' };
}

/** The operator's page that leads to the bank. */
export const startPageOf = (page: Page) => page.frameLocator('[data-testid=Brite-Webview] iframe');
/** The bank's own page above it. */
export const bankPageOf = (page: Page) =>
  page.frameLocator('[data-testid=BriteExternalProvider-page] iframe');

/** From the choice of the bank to the answer there; whoever is logged in is known to the bank already. */
export async function answerBank(page: Page, answer: BankAnswer, customer?: string): Promise<void> {
  await startPageOf(page).getByRole('button', { name: 'Northbank' }).click();
  const bank = bankPageOf(page);
  if (customer) await bank.getByLabel('Olet').selectOption(customer);
  await bank.locator(`button[value=${answer}]`).click();
}
