import type { Page } from '@playwright/test';
import { expect, test } from './journey';

const pageOf = (page: Page) => page.frameLocator('[data-testid=IdentityPage-page] iframe');

const SCREENS = [
  { width: 412, height: 915 },
  { width: 320, height: 640 },
];

test.beforeEach(({ sandbox }) => {
  sandbox.world.visitor = { ...sandbox.world.visitor, country: 'CA', region: 'ON' };
});

for (const viewport of SCREENS) {
  test(`somebody in Ontario joins and is offered the first deposit, ${viewport.width} wide`, async ({
    page,
    sandbox,
  }, testInfo) => {
    await page.setViewportSize(viewport);
    const form = pageOf(page);
    const fill = async (answers: Record<string, string>) => {
      for (const [label, answer] of Object.entries(answers))
        await form.getByLabel(label, { exact: true }).fill(answer);
    };
    const choose = (label: string, option: string) => form.getByLabel(label).selectOption(option);
    const goOn = () => form.getByRole('button', { name: 'Continue' }).click();
    let pictures = 0;
    const picture = async (name: string) => {
      await page.waitForTimeout(1000);
      await page.screenshot({ path: testInfo.outputPath(`${++pictures}-${name}.png`) });
    };

    await page.goto('/');
    await page.getByTestId('SignupTab').click();
    await expect(form.getByRole('heading', { name: 'Your login' })).toBeVisible();
    await fill({
      'E-mail': 'olivia@example.com',
      Password: 'Maple-leaf1',
      'Password once more': 'Maple-leaf1',
    });
    await goOn();
    await expect(form.getByText('This email address already has an account')).toBeVisible();
    await picture('taken');
    await fill({ 'E-mail': 'liam@example.com' });
    await goOn();
    await fill({ 'First name': 'Liam', 'Last name': 'Roy', Day: '7', Month: '3', Year: '1991' });
    await choose('Gender', 'Male');
    await picture('about');
    await goOn();
    await fill({
      'Street and number': '5 King Street',
      'Postal code': 'M5H 1A1',
      City: 'Toronto',
      'Mobile number (+1)': '4165550123',
    });
    await picture('address');
    await goOn();
    await choose('Industry', 'Education');
    await fill({ Occupation: 'Teacher', Employer: 'City College' });
    await form.getByLabel('I accept the terms').check();
    await picture('work');
    await form.getByRole('button', { name: 'Create account' }).click();
    await picture('after');
    await page.waitForTimeout(3000);
    await picture('after2');
    expect(sandbox.world.findByEmail('liam@example.com')).toMatchObject({
      firstName: 'Liam',
      dob: '1991-03-07',
    });
  });
}
