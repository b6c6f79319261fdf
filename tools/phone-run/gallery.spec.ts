/*
 * Runs the bundle three times over one storage: the first start shows the login, the second the
 * gallery, the third the login again, and no fault may be recorded on the way.
 */
import { join } from 'node:path';
import { expect, test } from '../../e2e/journey';
import { Phone } from './phone';
import { PhoneDevice } from './phone-device';

test('a developer starts into the gallery once', async ({ sandbox, baseURL: _ }) => {
  const bundle = join(__dirname, '../../dist/phone/index.js');
  const settings = { ...sandbox.world.settings, predefinedEnv: 'staging' };
  const device = new PhoneDevice(await Phone.start({ bundle, settings }));
  await device.sees('LoginTab');
  device.phone.storage.plain.get('global-app-storage')?.set('app_variant', 'storybook');

  await device.startAgain();
  await device.press('Animations');
  await device.sees('Fades in and out');
  await device.goBack();
  await device.sees('To the app');

  // The test stores nothing in between, so the gallery must not outlast one start.
  await device.startAgain();
  await device.sees('LoginTab');
  expect(device.phone.faults).toEqual([]);
  device.phone.turnOff();
});
