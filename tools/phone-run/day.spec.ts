import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { expect, test } from '../../e2e/journey';
import { BRAND_PASCALCASE } from '../../src/constants/brand';
import { sealSettings } from '../seal';
import { BrowserDevice } from './browser-device';
import { day } from './day';
import type { Device } from './device';
import { Phone } from './phone';
import { PhoneDevice } from './phone-device';

test('a day goes on the phone as it goes in the browser', async ({ page, browser, sandbox }) => {
  const live = async (device: Device) => {
    const seen: Record<string, Awaited<ReturnType<Device['measure']>>> = {};
    for (const [title, chapter] of Object.entries(day)) {
      await test.step(title, () => chapter(device, async (screen) => {
        await device.sees(screen);
        seen[screen] = await measureAtRest(device, screen);
      }));
    }
    return seen;
  };
  if (!process.env.NOWEB) {
  await page.goto('/');
  await live(new BrowserDevice(page));
  sandbox.world.reset();
  sandbox.world.settings.minimumLoadingTime = 0;
  }
  if (process.env.NOPHONE) return;
  const phone = await Phone.start({
    bundle: join(__dirname, '../../dist/phone/index.js'),
    appConfig: JSON.stringify({ name: BRAND_PASCALCASE, extra: { build: sealSettings(sandbox.world.settings) } }),
    component: BRAND_PASCALCASE,
    browser: await browser.newContext(),
  });
  await live(new PhoneDevice(phone));
  expect(phone.faults).toEqual([]);
});

/** Once everything has come in and nothing moves. */
async function measureAtRest(device: Device, screen: string) {
  for (let last = ''; ; ) {
    const boxes = await device.measure(screen);
    if (JSON.stringify(boxes) === last) return boxes;
    last = JSON.stringify(boxes);
    await wait(700);
  }
}
