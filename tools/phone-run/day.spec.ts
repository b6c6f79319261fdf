import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { expect, test } from '../../e2e/journey';
import { BrowserDevice } from './browser-device';
import { day } from './day';
import type { Device } from './device';
import { findLeaks, findMisplaced, type Places } from './findings';
import { Phone } from './phone';
import { PhoneDevice } from './phone-device';

/** What moves money or holds for a week goes out once, however often it is pressed. */
const ONCE = ['/cashier/initiateCashout', '/ecr/rg/setRGDepositLimit'];

test('a day with the app is the same on the phone as in the browser', async ({ page, browser, sandbox }) => {
  await page.goto('/');
  const inBrowser = await live(new BrowserDevice(page), 'Browser');

  sandbox.world.reset();
  const device = new PhoneDevice(
    await Phone.start({
      bundle: join(__dirname, '../../dist/phone/index.js'),
      settings: sandbox.world.settings,
      browser: await browser.newContext(),
    }),
  );
  const onPhone = await live(device, 'Phone');
  const { phone } = device;

  expect.soft(phone.faults, 'errors, and calls that the phone refuses').toEqual([]);
  expect.soft(findMisplaced(onPhone, inBrowser), 'parts that lie elsewhere').toEqual([]);
  const players = ['nora@example.com', 'mia@example.com', 'eva@example.com', 'aino@example.com'].map(
    (email) => sandbox.world.findByEmail(email),
  );
  const secrets = players.flatMap((player) =>
    player ? [player.email, player.password, player.lastName] : [],
  );
  expect.soft(findLeaks(phone, secrets), 'secrets in the open').toEqual([]);
  for (const path of ONCE) expect.soft(phone.countRequests(path), `requests to ${path}`).toBe(1);
  const reports = phone.modules.calls.filter(({ module }) => module === 'NativeRNFBTurboFunctions');
  expect.soft(JSON.stringify(reports), 'what the sender of a message hears').toContain('"clicked"');
  phone.turnOff();
});

async function live(device: Device, name: string): Promise<Places> {
  const places: Places = {};
  const look = async (screen: string) => {
    await device.sees(screen);
    places[screen] = await measureAtRest(device, screen);
  };
  for (const [title, chapter] of Object.entries(day)) {
    await test.step(`${name}: ${title}`, () => chapter(device, look));
  }
  return places;
}

/** Once everything has come in and nothing moves. */
async function measureAtRest(device: Device, screen: string) {
  for (let last = ''; ; ) {
    const boxes = await device.measure(screen);
    if (JSON.stringify(boxes) === last) return boxes;
    last = JSON.stringify(boxes);
    await wait(500);
  }
}
