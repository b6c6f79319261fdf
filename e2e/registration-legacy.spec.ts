import type { Page } from '@playwright/test';
import { expect, test } from './journey';

const select = (page: Page, name: string, label: string) =>
  page.getByTestId(`DynamicForm-${name}`).getByTestId('form-picker').selectOption({ label });
const type = (page: Page, name: string, text: string) => page.getByTestId(`DynamicForm-${name}`).fill(text);

for (const viewport of [
  { width: 412, height: 915 },
  { width: 320, height: 640 },
]) {
  test(`a visitor joins in two steps, ${viewport.width} wide`, async ({ page, sandbox }, testInfo) => {
    await page.setViewportSize(viewport);
    let pictures = 0;
    const picture = async (name: string) => {
      await page.waitForTimeout(1000);
      await page.screenshot({ path: testInfo.outputPath(`${++pictures}-${name}.png`) });
    };
    const goOn = page.getByTestId('Signup-continue-btn').last();

    await page.goto('/');
    await page.getByTestId('SignupTab').click();
    await picture('empty');
    await type(page, 'firstName', 'N');
    await type(page, 'lastName', 'Kelly');
    await type(page, 'email', 'mia@example.com');
    await type(page, 'password', 'Shamrock-17');
    await picture('errors');
    await type(page, 'firstName', 'Niamh');
    await type(page, 'email', 'niamh@example.com');
    await picture('filled');
    await goOn.click();
    await picture('step2');
    await select(page, 'bDay', '31');
    await select(page, 'bMonth', '04');
    await select(page, 'bYear', '1990');
    await page.getByTestId('DynamicForm-address').focus();
    await picture('impossible');
    await select(page, 'bDay', '30');
    await select(page, 'gender', 'Female');
    await type(page, 'address', '1 Quay Street');
    await type(page, 'city', 'Galway');
    await type(page, 'zip', 'H91 AB12');
    await type(page, 'phone', '851234567');
    await page.getByTestId('DynamicForm-zip').focus();
    await picture('filled2');
    await goOn.click();
    await page.waitForTimeout(4000);
    await picture('after');
    expect(sandbox.world.findByEmail('niamh@example.com')).toMatchObject({ dob: '1990-04-30' });
  });
}
