/** `npm run pictures`: takes the README's strip of phones from the running app. */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import sharp from 'sharp';
import { startSandbox } from '../sandbox/server.ts';
import { buildForBrowser, findChromium, main, root } from './steps.mjs';

const PHONE = { width: 412, height: 915 };
const SHOWN = { width: 400, height: 888 };
const GAP = 40;
const CORNER = 28;

const mask = Buffer.from(
  `<svg width="${SHOWN.width}" height="${SHOWN.height}"><rect width="100%" height="100%" rx="${CORNER}"/></svg>`,
);

/** The app as a new visitor meets it, up to the first game. */
async function takePictures(page, origin) {
  const pictures = [];
  const take = async () => {
    await page.waitForLoadState('networkidle');
    await page.waitForTimeout(2000);
    const picture = sharp(await page.screenshot()).resize(SHOWN);
    pictures.push(
      await picture
        .composite([{ input: mask, blend: 'dest-in' }])
        .png()
        .toBuffer(),
    );
  };

  await page.goto(origin);
  await page.getByTestId('LoginTab').waitFor();
  await take();

  await page.getByTestId('LoginTab').click();
  await page.getByTestId('LoginScreen-email-input').fill('mia@example.com');
  await page.getByTestId('LoginScreen-password-input').fill('Sandbox1!');
  await page.getByTestId('LoginScreen-login-btn').click();
  await page.getByTestId('UserDashboardScreen').waitFor();
  await take();

  await page.getByTestId('CasinoTab').click();
  const game = page.getByRole('button', { name: /^Foxglove Fortune/ }).first();
  await game.waitFor();
  await take();

  await game.click();
  await take();
  return pictures;
}

await main(async () => {
  const executablePath = await findChromium();
  await buildForBrowser();
  const sandbox = await startSandbox({ port: 0 });
  sandbox.world.settings.minimumLoadingTime = 0;
  const browser = await chromium.launch({ executablePath });
  const phone = { viewport: PHONE, deviceScaleFactor: 2, isMobile: true, hasTouch: true };
  const pictures = await takePictures(await browser.newPage(phone), sandbox.origin);
  await browser.close();
  await sandbox.close();

  const width = pictures.length * (SHOWN.width + GAP) - GAP;
  const strip = sharp({ create: { width, height: SHOWN.height, channels: 4, background: '#0000' } });
  const placed = pictures.map((input, place) => ({ input, top: 0, left: place * (SHOWN.width + GAP) }));
  writeFileSync(
    join(root, 'docs/phones.webp'),
    await strip.composite(placed).webp({ quality: 80 }).toBuffer(),
  );
});
