import { expect, LONG_WAIT, logIn, test } from './journey';

test('a cold start plays the brand video and leads to the tabs', async ({ page, sandbox }) => {
  sandbox.world.settings.minimumLoadingTime = undefined;
  // The page itself notes when the video comes and goes: a look from outside may be late for it.
  await page.addInitScript(() => {
    let wasShown = false;
    new MutationObserver(() => {
      const isShown = Boolean(document.querySelector('[data-testid=LoadingScreen-video]')?.clientHeight);
      if (isShown !== wasShown) performance.mark(isShown ? 'video-comes' : 'video-goes');
      wasShown = isShown;
    }).observe(document, { subtree: true, childList: true, attributes: true });
  });
  await page.goto('/');
  await expect(page.getByText('Casino').first()).toBeVisible(LONG_WAIT);
  await expect(page.getByTestId('LoadingScreen')).toBeHidden();
  const shown = await page.evaluate(() => performance.measure('video', 'video-comes', 'video-goes').duration);
  expect(shown).toBeGreaterThan(3000);
});

test('a country that the operator does not serve gets a page of its own', async ({ page, sandbox }) => {
  sandbox.world.switches = { country_availability: false };
  await page.goto('/');
  await expect(page.getByText('not available in your country')).toBeVisible();
  await expect(page.getByTestId('LoadingScreen')).toBeHidden();

  sandbox.world.switches = {};
  await page.getByRole('button', { name: /reload/i }).click();
  await expect(page.getByText('Casino').first()).toBeVisible();
});

test('a start in airplane mode says so, and goes on by itself when the phone is back', async ({ page }) => {
  // The page itself has to come from somewhere.
  await page.addInitScript(() =>
    Object.defineProperty(navigator, 'onLine', { value: false, writable: true }),
  );
  const requests: string[] = [];
  page.on('request', (request) => requests.push(request.url()));
  await page.goto('/');
  await expect(page.getByTestId('NetworkConditionTracker-banner')).toBeVisible();
  expect(requests.filter((url) => url.includes('/config'))).toEqual([]);

  await page.evaluate(() => {
    Object.assign(navigator, { onLine: true });
    window.dispatchEvent(new Event('online'));
  });
  await expect(page.getByTestId('LoadingScreen')).toBeHidden();
  await expect(page.getByTestId('NetworkConditionTracker-banner')).toBeHidden();
  await expect(page.getByText('Casino').first()).toBeVisible();
});

test('a logout without a network ends with the network, at the operator too', async ({
  page,
  context,
  sandbox,
}) => {
  await page.clock.install();
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  await context.setOffline(true);
  await page.getByTestId('SideBarTab').click();
  await page.getByTestId('SideMenu-logout-item').click();
  await expect(page.getByTestId('LoadingScreen')).toBeVisible();
  // Longer than requests are tried again.
  await page.clock.runFor(16_000);
  expect(sandbox.world.logins.size).toBe(1);

  await context.setOffline(false);
  await expect(page.getByTestId('LoadingScreen')).toBeHidden();
  await expect(page.getByTestId('LoginTab')).toBeVisible();
  await expect.poll(() => sandbox.world.logins.size).toBe(0);
});

test('what a start has to show comes one after the other', async ({ page, sandbox }) => {
  sandbox.world.switches = {
    info_modal: { tenant: 'zevlora', enabled: true, title: 'Winter opening hours' },
  };
  await page.addInitScript(() => {
    localStorage.setItem('encrypted-storage/email', JSON.stringify('mia@example.com'));
  });
  await page.goto('/');
  const sheet = page.getByTestId('BottomSheetLoginScreen-root');
  const card = page.getByText('Winter opening hours');
  await expect(sheet).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(card).toBeHidden();
  await page.mouse.click(200, 50);
  await expect(sheet).toBeHidden();
  await expect(card).toBeVisible();
});

test('maintenance takes over a running app, and gives the player back what they had', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  sandbox.world.trouble.add({ status: 503 });
  await page.getByTestId('DepositTab').click();
  // The requests are tried again first.
  await expect(page.getByTestId('AppStatusScreen')).toBeVisible(LONG_WAIT);
  await expect(page.getByTestId('DepositTab')).toBeHidden();

  sandbox.world.trouble.clear();
  await page.getByTestId('AppStatusScreen').getByRole('button').click();
  await expect(page.getByTestId('DepositTab')).toBeVisible();
});

test('a start that hangs says so and offers to start again', async ({ page, sandbox }) => {
  sandbox.world.trouble.add({ path: '/api/userInfo', status: 404 });
  await page.goto('/');
  const reload = page.getByRole('button', { name: /reload/i });
  await expect(reload).toBeVisible(LONG_WAIT);

  sandbox.world.trouble.clear();
  await reload.click();
  await expect(page.getByText('Casino').first()).toBeVisible();
});
