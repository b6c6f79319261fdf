import { expect, test } from './journey';

test('a link of the website starts the app and opens its screen, its query what lies above', async ({
  page,
}) => {
  await page.goto('/live-casino?login=true');
  await expect(page.getByTestId('LoadingScreen')).toBeVisible();
  await expect(page).toHaveTitle(/live casino/i);
  await expect(page.getByTestId('LoginScreen-email-input')).toBeVisible();
});

test('a link cannot lead out of the app by itself', async ({ page, context }) => {
  await page.goto('/casino?https://other.example');
  await expect(page).toHaveTitle(/casino/i);
  await page.waitForTimeout(1000);
  await expect(page).toHaveTitle(/casino/i);
  expect(context.pages()).toHaveLength(1);
});
