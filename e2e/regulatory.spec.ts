/*
 * Takes a player in Ontario from login through the steps that stand before the first game: licence
 * notice, personal questions, document check and limits. What each step writes is read from the
 * player's record in sandbox.world, while troubles are switched on and off between steps to break
 * single requests. The steps build on each other, so their order in the long test cannot be
 * changed. A second test covers a step that could not be written and a change of player.
 */
import type { Page } from '@playwright/test';
import { expect, keepLanguage, submitLogin, test } from './journey';

// Granted beforehand, so that no browser prompt gets in the way; the coordinates lie in Toronto.
test.use({ permissions: ['camera', 'geolocation'], geolocation: { latitude: 43.7, longitude: -79.4 } });

const goOn = (page: Page) => page.getByRole('button', { name: 'Continue', exact: true }).click();
const choose = (page: Page, option: string) => page.getByRole('radio', { name: option, exact: true }).click();
/**
 * Page locators do not look into iframes. The check has a Continue button of its own, which has to
 * be reached through this frame and not with goOn.
 */
const checkPage = (page: Page) => page.frameLocator('[data-testid=OcrCheckStepScreen-page] iframe');

/**
 * Here submitLogin does not finish the login: the player must also confirm being fit to play and
 * press the button.
 */
async function logIn(page: Page) {
  await keepLanguage(page);
  await page.goto('/');
  await page.getByTestId('LoginTab').click();
  await submitLogin(page, 'olivia@example.com');
  await page.getByText('I confirm that I am fit to play').click();
  await page.getByTestId('LoginScreen-login-btn').click();
}

test.beforeEach(({ sandbox }) => {
  // Set before the page opens; the other properties of the visitor are kept.
  sandbox.world.visitor = { ...sandbox.world.visitor, country: 'CA', region: 'ON' };
});

for (const viewport of [
  { width: 412, height: 915 },
  { width: 320, height: 640 },
]) {
  test(`a player in Ontario goes through the steps to the first game, ${viewport.width} wide`, async ({
    page,
    sandbox,
  }) => {
    await page.setViewportSize(viewport);
    // This is the world's own record, so the later checks see new tags, answers and limits without
    // looking her up again.
    const olivia = sandbox.world.findByEmail('olivia@example.com');
    await logIn(page);
    // The login loads the switches anew.
    sandbox.world.switches = { info_modal: { tenant: 'zevlora', enabled: true, title: 'Opening hours' } };

    await expect(page.getByText('We now hold a new gaming licence')).toBeVisible();
    await goOn(page);

    await expect(page.getByText('politically exposed person?')).toBeVisible();
    // The next question is on screen, so the step before it must have been written by now.
    expect(olivia?.tags).toContain('FE/NewLicenseStepPass');
    await choose(page, 'Yes');
    await goOn(page);
    // The follow-up question is answered with a button and not a radio, so choose would not find
    // it.
    await page.getByRole('button', { name: 'No', exact: true }).click();
    await goOn(page);

    await expect(page.getByText('Which industry')).toBeVisible();
    await choose(page, 'Education');
    // Saving the industry still works; reading the profile afterwards is what fails. Trying again
    // must therefore lead straight to the occupations.
    sandbox.world.trouble.add({ path: '/getUserProfile', status: 400 });
    await goOn(page);
    // The occupations are those of an industry that the profile does not say yet.
    await expect(page.getByTestId('BrokenStep')).toContainText('Chat with us');
    sandbox.world.trouble.clear();
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByText('What is your occupation?')).toBeVisible();
    expect(olivia?.industry).toBe('Education');
    await choose(page, 'Manager');
    await goOn(page);

    await expect(page.getByText('Optional details')).toBeVisible();
    const add = page.getByRole('button', { name: 'Add' });
    // Three details can be added and each click takes its button away, leaving 2, 1 and then 0.
    // Waiting for the count keeps the next click off a button that is about to go.
    for (const left of [2, 1, 0]) {
      await add.first().click();
      await expect(add).toHaveCount(left);
    }
    await page.getByPlaceholder('Company name').fill('City College');
    await goOn(page);

    await expect(checkPage(page).getByText('Olivia, hold it into the light')).toBeVisible();
    expect(olivia).toMatchObject({ occupation: 'Manager', employer: { employerName: 'City College' } });
    await checkPage(page).getByLabel('What the check will say').selectOption('rejected');
    await checkPage(page).getByRole('button', { name: 'Take the picture' }).click();
    await checkPage(page).getByRole('button', { name: 'Continue' }).click();
    await expect(page.getByTestId('OcrPendingScreen')).toBeVisible();
    // The notice switched on after the login turns up here and has to be closed before the button
    // beneath can be used.
    await expect(page.getByText('Opening hours')).toBeVisible();
    await page.keyboard.press('Escape');
    await page.getByRole('button', { name: 'Verify now' }).click();
    await checkPage(page).getByLabel('What the check will say').selectOption('needs-review');
    await checkPage(page).getByRole('button', { name: 'Take the picture' }).click();
    const leave = checkPage(page).getByRole('button', { name: 'Continue' });
    // The picture has been taken once this button shows, so the trouble below hits the reading of
    // the verdict.
    await expect(leave).toBeVisible();
    // Nobody has to photograph again because the verdict could not be read.
    sandbox.world.trouble.add({ path: '/getUserTags', status: 400 });
    await leave.click();
    await expect(page.getByTestId('OcrPendingScreen')).toBeVisible();
    sandbox.world.trouble.clear();
    // This time the button leads to the verdict already given, and not back to the camera.
    await page.getByRole('button', { name: 'Verify now' }).click();
    await expect(page.getByText("We're reviewing your details")).toBeVisible();
    await page.getByRole('button', { name: 'Close', exact: true }).click();

    await page.getByText('set your gambling limits').click();
    await expect(page.getByTestId('SetLimits-deposit-daily')).toHaveValue('100000');
    // An amount of 5 keeps the button disabled, while 50 is accepted and stored as a deposit limit
    // over one day.
    await page.getByTestId('SetLimits-deposit-daily').fill('5');
    await expect(page.getByRole('button', { name: 'Set limits' })).toBeDisabled();
    await page.getByTestId('SetLimits-deposit-daily').fill('50');
    await page.getByRole('button', { name: 'Set limits' }).click();
    await expect(page.getByTestId('SetLimitsStepScreen-root')).toHaveCount(0);
    expect(olivia?.limits).toContainEqual(expect.objectContaining({ type: 'DEPOSIT', days: 1, value: 50 }));
    expect(olivia?.tags).toContain('FE/LimitsStepPass');
    await page.getByTestId('CasinoTab').click();
    await page.getByText('Foxglove Fortune').first().click();
    const game = page.frameLocator('[data-testid="GamePage"] iframe');
    await game.getByRole('button', { name: 'Spin' }).click();
    // A spin may win or lose, so both texts will do.
    await expect(game.getByRole('status')).toHaveText(/You win|Try again/);
  });
}

test('what is not written is asked again, and whoever logs out takes the steps along', async ({
  page,
  sandbox,
}) => {
  await logIn(page);
  const licence = page.getByText('We now hold a new gaming licence');
  await expect(licence).toBeVisible();
  // The request itself is answered, but the body says that nothing was written. The page must read
  // the body and keep the step open.
  sandbox.world.trouble.add({ path: '/addUserTags', body: { status: 'FAILURE' } });
  await goOn(page);
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(licence).toBeVisible();
  sandbox.world.trouble.clear();

  await page.getByRole('button', { name: 'Log out' }).click();
  await expect(page.getByTestId('LoginTab')).toBeVisible();
  await expect(licence).toHaveCount(0);
  await expect(page.getByTestId('BottomSheetLoginScreen-root')).toBeVisible();
  await submitLogin(page, 'mia@example.com');
  await page.getByText('I confirm that I am fit to play').click();
  await page.getByTestId('LoginScreen-login-btn').click();
  // Either place will do. Both may be there at once, and first keeps the locator from matching two
  // elements.
  await expect(page.getByTestId('Lobby-home').or(page.getByTestId('DepositTab')).first()).toBeVisible();
  await expect(licence).toHaveCount(0);
});
