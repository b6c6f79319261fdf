import { basename } from 'node:path';
import { test as base, expect, type Page } from '@playwright/test';
import { mannerOf } from '../sandbox/manners';
import { type Sandbox, startSandbox } from '../sandbox/server';
import type { World } from '../sandbox/world/world';

export { expect };

/** For what comes only after a whole start of the app, as each login brings one, or after the app's own tries. */
export const LONG_WAIT = { timeout: 60_000 };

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
  baseURL: async ({ sandbox }, use, { file }) => {
    sandbox.world.reset();
    sandbox.world.manner = mannerOf(basename(file));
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
  await expect(page.getByTestId('DepositTab')).toBeVisible(LONG_WAIT);
}

/** Until the request that `trouble.hold` is meant for has reached the sandbox. */
export const expectHeld = ({ trouble }: World) => expect.poll(() => trouble.isHolding).toBe(true);

/** A slow bank takes its next step when the journey lets it, not after some seconds; from the moment of `isDue` on. */
export function holdSlowBank(world: World, isDue = () => true): () => void {
  const { later } = world;
  const steps: (() => void)[] = [];
  world.later = (time, step) => (isDue() ? steps.push(step) : later.call(world, time, step));
  return () => {
    world.later = later;
    for (const step of steps) step();
  };
}

/** Waits until nothing has changed or moved for half a second; some screens never rest. */
export const comeToRest = (page: Page) =>
  page.evaluate(() => {
    const PAUSE = 500;
    const PATIENCE = 1500;
    const begin = performance.now();
    let last = begin;
    const observer = new MutationObserver(() => {
      last = performance.now();
    });
    observer.observe(document, { subtree: true, childList: true, attributes: true, characterData: true });
    const isMoving = () =>
      document.getAnimations().some(({ playState, effect }) => {
        const isEndless = effect?.getComputedTiming().endTime === Number.POSITIVE_INFINITY;
        return playState === 'running' && !isEndless;
      });
    return new Promise<void>((resolve) => {
      const look = () => {
        const now = performance.now();
        if (isMoving()) last = now;
        if (now - last < PAUSE && now - begin < PATIENCE) return setTimeout(look, 50);
        observer.disconnect();
        resolve();
      };
      look();
    });
  });

/** The choice between Canada's languages would open above what a journey presses first. */
export const keepLanguage = (page: Page) =>
  page.addInitScript(() =>
    localStorage.setItem('global-app-storage/appSettings', JSON.stringify('{"showSwitcher":false}')),
  );

/** What Ontario's regulator asks of a player whose work is known already; the offer of limits is put off. */
export async function passRegulatorySteps(page: Page): Promise<void> {
  await page.context().grantPermissions(['camera']);
  const next = page.getByRole('button', { name: 'Continue', exact: true });
  for (const step of ['new gaming licence', 'politically exposed person?', 'Optional details']) {
    await expect(page.getByText(step)).toBeVisible();
    await next.click();
  }
  const check = page.frameLocator('[data-testid=OcrCheckStepScreen-page] iframe');
  await check.getByRole('button', { name: 'Take the picture' }).click();
  await check.getByRole('button', { name: 'Continue' }).click();
  await page.getByText('set your gambling limits').click();
  await page.getByRole('button', { name: 'Skip' }).click();
}

interface Fiber {
  return?: Fiber;
  memoizedProps?: { store?: { getState(): unknown }; onRefresh?: () => void };
}

/** The browser knows no pull: what it would do is done by the control itself. */
export const pullToRefresh = (page: Page) =>
  page.getByTestId('RefreshControl').evaluate((element) => {
    let fiber = Object.entries(element).find(([name]) => name.startsWith('__reactFiber'))?.[1] as
      | Fiber
      | undefined;
    while (fiber && !fiber.memoizedProps?.onRefresh) fiber = fiber.return;
    fiber?.memoizedProps?.onRefresh?.();
  });

/** All that the app holds in memory, request caches included: React knows the store that was given to it. */
export const readStore = (page: Page) =>
  page.evaluate(() => {
    for (const element of document.querySelectorAll('#root *')) {
      let fiber = Object.entries(element).find(([name]) => name.startsWith('__reactFiber'))?.[1] as
        | Fiber
        | undefined;
      while (fiber && !fiber.memoizedProps?.store) fiber = fiber.return;
      if (fiber) return JSON.stringify(fiber.memoizedProps?.store?.getState());
    }
    return undefined;
  });

/** Everywhere that something typed must not lie about: storage, what went to analytics and logs, memory. */
export const readTraces = async (page: Page) =>
  (await page.evaluate(() => JSON.stringify([localStorage, globalThis.__records]))) + (await readStore(page));
