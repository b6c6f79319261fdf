import type { Page } from '@playwright/test';
import { reviewDocuments } from '../sandbox/back-office/documents';
import type { World } from '../sandbox/world/world';
import { expect, expectHeld, logIn, test } from './journey';

/** Asked for proof of who she is; her proof of address was refused. She reads English. */
function getPlayer({ players }: World) {
  const player = players.find(({ email }) => email === 'eva@example.com');
  if (!player) throw new Error('Eva is gone');
  return Object.assign(player, { countryCode: 'NZ', language: 'en_NZ' });
}

const paper = (name: string, text: string) => ({
  name,
  mimeType: 'application/pdf',
  buffer: Buffer.from(`%PDF-1.4 ${text}`),
});

/** A wide picture in a file that is too large to be sent as it is. */
async function takePicture(page: Page) {
  const picture = await page.evaluate(() =>
    Object.assign(document.createElement('canvas'), { width: 2400, height: 200 }).toDataURL('image/jpeg'),
  );
  // Nobody reads on after a picture's end. As many bytes of real picture keep a busy browser for longer than a test waits.
  const padding = Buffer.alloc(1_500_000);
  return {
    name: 'passport.jpg',
    mimeType: 'image/jpeg',
    buffer: Buffer.concat([Buffer.from(picture.split(',')[1] ?? '', 'base64'), padding]),
  };
}

async function pick(page: Page, source: string, files: ReturnType<typeof paper>[]) {
  await page.getByRole('button', { name: 'Choose files' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: source }).click();
  await (await chooser).setFiles(files);
  await expect(page.getByTestId('KYCActionSheet')).toBeHidden();
}

async function openVerification(page: Page) {
  await page.getByTestId('SideBarTab').click();
  await page.getByTestId('SideMenu-myaccount-item').click();
  await page.getByTestId('AccountMenu-KYCVerificationModal-item').click();
}

const submit = (page: Page) => page.getByRole('button', { name: 'Send documents' }).click();

test.beforeEach(async ({ page, sandbox }) => {
  getPlayer(sandbox.world);
  await page.goto('/');
  await logIn(page, 'eva@example.com');
  await openVerification(page);
});

test('a player sends two documents, hears that they were refused and why, and sends a better one', async ({
  page,
  sandbox,
}) => {
  const player = getPlayer(sandbox.world);
  const identity = page.getByTestId('VerificationItem-identity');
  await expect(identity.getByText('Needed')).toBeVisible();
  await identity.click();

  // Two papers of one name are two papers.
  await pick(page, 'Choose a file', [paper('scan.pdf', 'front'), paper('scan.pdf', 'back')]);
  await expect(page.getByTestId('FileContainer')).toHaveCount(2);
  await submit(page);
  await expect(page.getByText("We're reviewing your documents")).toBeVisible();
  expect(player.papers.map(({ content }) => content.toString())).toEqual(['%PDF-1.4 front', '%PDF-1.4 back']);

  reviewDocuments(sandbox.world, player, 'identity', 'Scanned document');
  await expect(page.getByText("We can't accept scans.")).toBeVisible();
  await page.getByRole('button', { name: 'Upload again' }).click();
  const picture = await takePicture(page);
  await pick(page, 'Choose a picture', [picture]);
  await submit(page);
  await expect(page.getByText("We're reviewing your documents")).toBeVisible();
  const sent = player.papers.at(-1);
  expect(sent?.type).toBe('image/jpeg');
  expect(sent?.content.length).toBeLessThan(picture.buffer.length);

  await page.getByRole('button', { name: 'Back to verification' }).click();
  await expect(identity.getByText('In review')).toBeVisible();
  reviewDocuments(sandbox.world, player, 'identity');
  await expect(identity.getByText('Verified')).toBeVisible();
});

test('a player who gives up an upload has sent nothing, and one who stays has lost nothing', async ({
  page,
  sandbox,
}) => {
  const player = getPlayer(sandbox.world);
  await page.getByTestId('VerificationItem-identity').click();
  await pick(page, 'Choose a file', [paper('scan.pdf', 'front')]);

  await page.getByTestId('Header-back-button').last().click();
  const dialog = page.getByText('Leave verification?');
  await expect(dialog).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(dialog).toBeHidden();
  await expect(page.getByTestId('FileContainer')).toHaveCount(1);

  const letGo = sandbox.world.trouble.hold({ path: '/uploadKYCVerificationDocuments', status: 500 });
  await submit(page);
  await expectHeld(sandbox.world);
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByRole('button', { name: 'Cancel' })).toBeHidden();
  await expect(page.getByTestId('FileContainer').getByText('scan.pdf')).toBeVisible();

  letGo();
  await page.getByTestId('Header-back-button').last().click();
  await page.getByRole('button', { name: 'Quit' }).click();
  await expect(page.getByTestId('VerificationItem-identity').getByText('Needed')).toBeVisible();
  expect(player.papers).toEqual([]);
});

test('nobody reads that nothing is needed while that is not known', async ({ page, sandbox }) => {
  sandbox.world.trouble.add({ path: '/getUserKYCVerificationDetails', status: 400 });
  await page.reload();
  await openVerification(page);
  const screen = page.getByTestId('VerificationScreen-root');
  await expect(screen.getByText('Something went wrong')).toBeVisible();
  await expect(screen.getByText("We don't need any documents")).toBeHidden();
  sandbox.world.trouble.clear();
  await screen.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId('VerificationItem-identity').getByText('Needed')).toBeVisible();
});

test('a session that ends takes the player out of the form without a question', async ({ page, sandbox }) => {
  await page.getByTestId('VerificationItem-identity').click();
  await pick(page, 'Choose a file', [paper('scan.pdf', 'front')]);
  sandbox.world.endSession(getPlayer(sandbox.world));
  await expect(page.getByTestId('KYCUploadingScreen-root')).toBeHidden();
  await expect(page.getByText('Leave verification?')).toBeHidden();
});
