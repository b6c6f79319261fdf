import { expect, test } from './journey';

test('a cold start plays the brand video and leads to the tabs', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByTestId('LoadingScreen-video')).toBeVisible();
  await expect(page.getByTestId('LoadingScreen')).toBeHidden();
  await expect(page.getByText('Casino').first()).toBeVisible();
});

test('a country that the operator does not serve gets a page of its own', async ({ page, sandbox }) => {
  sandbox.world.switches = { country_availability: false };
  await page.goto('/');
  await expect(page.getByText('not available in your country')).toBeVisible();
  await expect(page.getByTestId('LoadingScreen')).toBeHidden();
});

test('a start that hangs says so and offers to start again', async ({ page, sandbox }) => {
  sandbox.world.trouble.add({ path: '/api/userInfo', status: 404 });
  await page.goto('/');
  const reload = page.getByRole('button', { name: /reload/i });
  await expect(reload).toBeVisible();

  sandbox.world.trouble.clear();
  await reload.click();
  await expect(page.getByText('Casino').first()).toBeVisible();
});
