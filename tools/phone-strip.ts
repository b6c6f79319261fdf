/** The README's strip of phones, as a new visitor meets the app up to the first game. */
import { chromium, type Page } from '@playwright/test';
import sharp from 'sharp';
import { startSandbox } from '../sandbox/server';

const FILE = 'docs/phones.webp';
const SHOWN = { width: 400, height: 888 };
const GAP = 40;
const CORNER = 28;

const roundCorners = {
  input: Buffer.from(
    `<svg width="${SHOWN.width}" height="${SHOWN.height}"><rect width="100%" height="100%" rx="${CORNER}"/></svg>`,
  ),
  blend: 'dest-in',
} as const;

async function takePictures(page: Page, address: string): Promise<Buffer[]> {
  const pictures: Buffer[] = [];
  const take = async () => {
    // All has come to rest, and the welcome page has not begun to slide on.
    await page.waitForTimeout(3500);
    const picture = sharp(await page.screenshot()).resize(SHOWN);
    pictures.push(await picture.composite([roundCorners]).png().toBuffer());
  };

  await page.goto(address);
  await page.getByTestId('LoginTab').waitFor();
  await take();

  await page.getByTestId('LoginTab').click();
  await page.getByTestId('LoginScreen-email-input').fill('mia@example.com');
  await page.getByTestId('LoginScreen-password-input').fill('Sandbox1!');
  await page.getByTestId('LoginScreen-login-btn').click();
  await page.getByTestId('UserDashboardScreen').waitFor();
  await take();

  await page.getByTestId('CasinoTab').click();
  const game = page.getByRole('button', { name: 'Foxglove Fortune ' }).first();
  await game.waitFor();
  await take();

  await game.click();
  await take();
  return pictures;
}

async function main(): Promise<void> {
  const sandbox = await startSandbox({ port: 0 });
  sandbox.world.settings.minimumLoadingTime = 0;
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const page = await browser.newPage({
    viewport: { width: 412, height: 915 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
  });
  const pictures = await takePictures(page, sandbox.origin);
  await browser.close();
  await sandbox.close();

  const step = SHOWN.width + GAP;
  const width = pictures.length * step - GAP;
  await sharp({ create: { width, height: SHOWN.height, channels: 4, background: '#0000' } })
    .composite(pictures.map((input, place) => ({ input, top: 0, left: place * step })))
    .webp({ quality: 80 })
    .toFile(FILE);
}

main();
