/*
 * Walks players through correcting and proving an address, and through confirming their details,
 * while searching the screens on the way for faults. The verification tests log in as Kiri, who is
 * asked for proof after the login; the others set `isAcknowledgementDue` on a player beforehand,
 * which brings up the details form. What the page claims is compared with the player in the
 * sandbox world, such as the codes sent or the city saved.
 */
import { VERIFICATION_CODE } from '../sandbox/back-office/verification';
import { expectNoFaults } from './find-faults';
import { expect, logIn, submitLogin, test } from './journey';

const SCREENS = [
  { width: 320, height: 640 },
  { width: 412, height: 915 },
];

// The loop declares one test for each size. The width in the title keeps the titles apart, as
// Playwright refuses two tests of the same title in one file.
for (const viewport of SCREENS) {
  test(`a player corrects an address and proves it, on a screen ${viewport.width} wide`, async ({
    page,
    sandbox,
  }) => {
    await page.setViewportSize(viewport);
    // The player is looked up once, before the address changes, so the later checks do not depend
    // on the address under which Kiri can be found.
    const player = sandbox.world.findByEmail('kiri@example.com');
    // Waiting for the root first keeps the fault check from running on a screen that is not drawn
    // yet.
    const look = async (name: string, root: string) => {
      await expect(page.getByTestId(`${root}-root`)).toBeVisible();
      await expectNoFaults(page, name, `[data-testid=${root}-root]`);
    };
    const back = () => page.getByTestId('Header-back-button').last().click();

    await page.goto('/');
    await page.getByTestId('LoginTab').click();
    await submitLogin(page, 'kiri@example.com');
    await look('choice', 'ProfileVerificationMethodSelectionScreen');

    // There is no way past it, but one to stay and one out.
    await back();
    await expect(page.getByText('Leave verification?')).toBeVisible();
    await page.getByRole('button', { name: 'Cancel' }).click();

    await page.getByTestId('VerificationOption-email-change-btn').click();
    const email = page.getByTestId('ProfileVerificationEditScreen-email');
    await expect(email).toHaveValue('kiri@example.com');
    const save = page.getByTestId('ProfileVerificationEditScreen-save-btn');
    // This address belongs to another player, and leaving the field brings up the message about it
    // without a press on save.
    await email.fill('mia@example.com');
    await email.blur();
    await expect(page.getByText('already', { exact: false })).toBeVisible();
    await look('taken', 'ProfileVerificationEditScreen');
    await email.fill('kiri.webb@example.com');
    await save.click();

    const codeScreen = page.getByTestId('ProfileVerificationScreen-root');
    await expect(codeScreen).toContainText('kiri.webb@example.com');
    // The list holds one entry, so no code went to the old address or to the one that was taken.
    expect(player?.codesSentTo).toEqual(['kiri.webb@example.com']);
    // The phone may end the app while the player reads the mail: the code in it stays good.
    await page.reload();
    await page.getByTestId('VerificationOption-email-verify-btn').click();
    const code = page.getByTestId('CodeForm-code');
    await code.pressSequentially('9999');
    await page.getByTestId('CodeForm-verify-btn').click();
    await expect(page.getByText('The code is not right')).toBeVisible();
    await look('wrong code', 'ProfileVerificationScreen');

    await code.focus();
    // `pressSequentially` types at the cursor and clears nothing, so the right code gets through
    // only if the refused 9999 no longer stands in the field.
    await code.pressSequentially(VERIFICATION_CODE);
    // The code is used up all the same.
    sandbox.world.trouble.add({ path: 'verifyChannel', loseAnswer: true, times: 1 });
    await page.getByTestId('CodeForm-verify-btn').click();
    await expect(page.getByText("You're verified!")).toBeVisible();
    await expect(page.getByTestId('DepositTab')).toBeVisible();
    await expect(codeScreen).toBeHidden();
    // Still one code after the reload, the wrong attempt and the lost answer: none of them may
    // make the app ask for another.
    expect(player?.codesSentTo).toHaveLength(1);
  });
}

test('whoever will not verify logs out, and the next player is asked nothing', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('LoginTab').click();
  await submitLogin(page, 'kiri@example.com');
  await page.getByTestId('VerificationOption-sms-change-btn').click();
  const phone = page.getByTestId('ProfileVerificationEditScreen-phone');
  // The field holds the number without its country code, which the next screen puts in front as
  // +64.
  await expect(phone).toHaveValue('211234567');
  await phone.fill('211234999');
  await page.getByTestId('ProfileVerificationEditScreen-save-btn').click();
  await expect(page.getByTestId('ProfileVerificationScreen-root')).toContainText('+64 211234999');
  await page.getByTestId('Header-close-button').last().click();
  await page.getByRole('button', { name: 'Quit' }).click();

  // The login comes by itself, and would lie over its tab.
  await expect(page.getByTestId('BottomSheetLoginScreen-root')).toBeVisible();
  await submitLogin(page, 'mia@example.com');
  await expect(page.getByTestId('DepositTab')).toBeVisible();
  await expect(page.getByTestId('ProfileVerificationMethodSelectionScreen-root')).toBeHidden();
});

for (const viewport of SCREENS) {
  test(`a player looks through their details, on a screen ${viewport.width} wide`, async ({
    page,
    sandbox,
  }) => {
    await page.setViewportSize(viewport);
    const player = sandbox.world.findByEmail('mia@example.com');
    // The flag has to be set before the login, because the form is expected right after it.
    if (player) player.isAcknowledgementDue = true;
    // Here `root` is the whole test id; the helper of the same name in the verification test adds
    // `-root` itself.
    const look = (name: string, root: string) => expectNoFaults(page, name, `[data-testid=${root}]`);

    await page.goto('/');
    await logIn(page, 'mia@example.com');
    const form = page.getByTestId('ConfirmDetailsScreen-root');
    await expect(form).toBeVisible();
    await look('details', 'ConfirmDetailsScreen-root');

    const confirm = page.getByTestId('ConfirmDetailsScreen-confirm-btn');
    const city = page.getByTestId('DynamicForm-city');
    // An empty city must block the confirmation, and filling it in must open it again, as the
    // later click needs an enabled button.
    await city.fill('');
    await expect(confirm).toBeDisabled();
    await city.fill('Cork');
    // The form may be longer than the screen, so its lower end is brought into sight and checked
    // separately.
    await confirm.scrollIntoViewIfNeeded();
    await look('end of details', 'ConfirmDetailsScreen-root');

    // Only the first attempt to save fails. The flag must still be true after it, since a failed
    // save does not count as a confirmation.
    sandbox.world.trouble.add({ path: 'updateUserProfile', status: 500, times: 1 });
    await confirm.click();
    await expect(page.getByText("We couldn't save your details")).toBeVisible();
    expect(player?.isAcknowledgementDue).toBe(true);
    await look('failure', 'DetailsSubmittedView-root');
    await page.getByRole('button', { name: 'Try again' }).click();
    // The typed city has to survive the failure, so that the player can confirm again without
    // filling in the form anew.
    await expect(city).toHaveValue('Cork');
    await confirm.click();
    await expect(page.getByText('Thank you!')).toBeVisible();
    expect(player).toMatchObject({ city: 'Cork', isAcknowledgementDue: false });
    await look('thanks', 'DetailsSubmittedView-root');
    await page.getByRole('button', { name: 'Close' }).last().click();
    await expect(page.getByTestId('DepositTab')).toBeVisible();
  });
}

test('logging out is no way past the look through the details', async ({ page, sandbox }) => {
  const player = sandbox.world.findByEmail('mia@example.com');
  if (player) player.isAcknowledgementDue = true;
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  const form = page.getByTestId('ConfirmDetailsScreen-root');
  await form.getByRole('button', { name: 'Log out' }).click();
  await expect(form).toBeHidden();
  // The form was left unanswered, so the flag is still set and the same player must meet the form
  // again after the next login.
  await submitLogin(page, 'mia@example.com');
  await expect(form).toBeVisible();
});

test('players of a province that is closed to new ones can still confirm it', async ({ page, sandbox }) => {
  const player = sandbox.world.findByEmail('chloe@example.com');
  if (player) player.isAcknowledgementDue = true;
  await page.goto('/');
  await logIn(page, 'chloe@example.com');
  // The stored province has to be selected in the form even though new players cannot choose it;
  // otherwise this player would have nothing valid to confirm.
  await expect(page.getByTestId('DynamicForm-province').getByRole('combobox')).toHaveValue('QC');
});
