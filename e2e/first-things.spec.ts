/*
 * Proves that the screens a player must deal with first stay in front, whatever tab press, link or
 * fresh start comes along. The rows of FIRST feed a loop: begin sets up the sandbox and logs the
 * player in, getThere walks on where a row needs it, and isInFront checks that the row's control
 * could really be pressed. Rows that are not offers get a second test, in which the app starts
 * anew from a link. The tests below the loop cover a question that hangs, a link kept for later
 * and a payment above a game.
 */
import type { Locator, Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/server';
import { answerBank, visitFinland } from './bank-pages';
import { expect, keepLanguage, LONG_WAIT, logIn, submitLogin, test } from './journey';

// The position lies in Toronto, so it agrees with the region that inOntario gives the visitor.
test.use({ permissions: ['camera', 'geolocation'], geolocation: { latitude: 43.7, longitude: -79.4 } });

interface First {
  /** Without one, a new player joins by bank. */
  email?: string;
  prepare?: (sandbox: Sandbox) => void;
  /** Something on the screen that a finger could press. */
  control: (page: Page) => Locator;
  /** What comes up at the next start, if it is another thing. */
  again?: (page: Page) => Locator;
  /** What brings the player before it once they are logged in. */
  getThere?: (page: Page) => Promise<void>;
  /** A start with a destination of its own leaves it to the next one. */
  isOffer?: boolean;
}

const checkPage = (page: Page) => page.frameLocator('[data-testid=OcrCheckStepScreen-page] iframe');

/**
 * The spread keeps the visitor's other fields. If there is no such player, the values land in a
 * throwaway object and nothing fails here.
 */
const inOntario = ({ world }: Sandbox) => {
  world.visitor = { ...world.visitor, country: 'CA', region: 'ON' };
  Object.assign(world.findByEmail('olivia@example.com') ?? {}, { industry: 'Other', occupation: 'Other' });
};

/** What a player has to do before anything else. */
const FIRST: Record<string, First> = {
  'new terms': { email: 'tim@example.com', control: (page) => page.getByTestId('TncAckScreen-button') },
  'a contact to prove': {
    email: 'kiri@example.com',
    control: (page) => page.getByTestId('VerificationOption-email-change-btn'),
  },
  'the steps of the regulator': {
    email: 'olivia@example.com',
    prepare: inOntario,
    control: (page) => page.getByRole('button', { name: 'Continue', exact: true }),
  },
  'a document to check': {
    email: 'olivia@example.com',
    prepare: inOntario,
    control: (page) => page.getByTestId('OcrPendingScreen').getByRole('button').first(),
    again: (page) => checkPage(page).getByText('Olivia, hold it into the light'),
    // The three steps share one button name, so the text of a step is awaited before the press.
    // Otherwise a quick second press could hit the step that is just leaving.
    async getThere(page) {
      for (const step of ['new gaming licence', 'politically exposed person?', 'Optional details']) {
        await expect(page.getByText(step)).toBeVisible();
        await page.getByRole('button', { name: 'Continue', exact: true }).click();
      }
      await expect(checkPage(page).getByText('Olivia, hold it into the light')).toBeVisible();
      // Closing the check uncovers the pending screen, whose first button is this row's control. A
      // fresh start shows the check itself, hence the other locator in again.
      await checkPage(page).locator('[data-do=close]').click();
    },
  },
  'details to confirm': {
    email: 'mia@example.com',
    prepare({ world }) {
      const mia = world.findByEmail('mia@example.com');
      if (mia) mia.isAcknowledgementDue = true;
    },
    // The press is only tried in isInFront, so it does not end the session.
    control: (page) => page.getByTestId('ConfirmDetailsScreen-root').getByRole('button', { name: 'Log out' }),
  },
  'a sign-up to finish': {
    prepare: ({ world }) => visitFinland(world),
    control: (page) => page.getByTestId('BriteMissingInfoScreen-email'),
    isOffer: true,
  },
};

/** The phone hands a running app a link, as from a mail or a push message. */
const receiveLink = (page: Page, link: string) =>
  page.evaluate((detail) => window.dispatchEvent(new CustomEvent('phone-link', { detail })), link);

const LINKS = ['/cashier', '/games/foxglove-fortune', '/promotions', '/casino'];

// With again falling back to control, only a row that shows another screen after a restart has to
// name it.
for (const [name, { email, prepare, control, again = control, getThere, isOffer }] of Object.entries(FIRST)) {
  const begin = async (page: Page, sandbox: Sandbox) => {
    // Done before the first load, so that the app starts in the changed world.
    prepare?.(sandbox);
    await keepLanguage(page);
    await page.goto('/');
    await page.getByTestId('LoginTab').click();
    if (!email) {
      const welcome = page.getByTestId('BritePreAuthScreen-root');
      await welcome.getByRole('button', { name: 'Talleta ja pelaa' }).click();
      return answerBank(page, 'pay', 'Liisa Korhonen');
    }
    const isFit = page.getByText('I confirm that I am fit to play');
    if (email.startsWith('olivia')) await isFit.click();
    await submitLogin(page, email);
  };
  const isInFront = async (page: Page, shown = control) => {
    await expect(shown(page)).toBeVisible(LONG_WAIT);
    // Long enough for what was on its way to open above.
    await page.waitForTimeout(1500);
    // Being visible is not enough, as an element beneath an overlay still counts as visible. The
    // trial waits until the control would receive the click but does not press it, so the screen
    // is still there for the next link.
    await shown(page).click({ trial: true, timeout: 15_000 });
  };

  test(`nobody gets past ${name} by a press before it or a link after it`, async ({ page, sandbox }) => {
    await begin(page, sandbox);
    // As early as a finger can reach it.
    await page.getByTestId('DepositTab').dispatchEvent('click');
    await getThere?.(page);
    await isInFront(page);
    for (const link of LINKS) {
      await receiveLink(page, sandbox.origin + link);
      await isInFront(page);
    }
    // Stricter than hidden: a cashier mounted behind the screen would fail here too.
    await expect(page.getByTestId('OstrixCashier-page')).toHaveCount(0);
  });

  if (isOffer) continue;
  test(`nobody gets past ${name} by a link that starts the app`, async ({ page, sandbox }) => {
    await begin(page, sandbox);
    await getThere?.(page);
    // Leaving before this screen is up could break off the login, and the next start would not be
    // that of a logged-in player.
    await expect(control(page)).toBeVisible(LONG_WAIT);
    await page.goto('/cashier');
    await isInFront(page, again);
    await expect(page.getByTestId('OstrixCashier-page')).toHaveCount(0);
  });
}

test('the steps of the regulator do not wait for a question about terms that hangs', async ({
  page,
  sandbox,
}) => {
  inOntario(sandbox);
  await keepLanguage(page);
  await page.goto('/');
  await page.getByTestId('LoginTab').click();
  await page.getByText('I confirm that I am fit to play').click();
  // Held after the first load and before the login, so that the start is not slowed and the login
  // meets the hanging question.
  const letGo = sandbox.world.trouble.hold({ path: '/brand/tnc' });
  await submitLogin(page, 'olivia@example.com');
  const goOn = page.getByRole('button', { name: 'Continue', exact: true });
  await expect(page.getByText('new gaming licence')).toBeVisible();
  await goOn.click();
  await expect(page.getByText('politically exposed person?')).toBeVisible();

  // The late answer leaves her at the step that she has come to.
  const askedAgain = page.waitForResponse(/getUserTags/);
  letGo();
  // The wait was set up before the release, so even a quick answer is not missed.
  await askedAgain;
  await goOn.click();
  await expect(page.getByText('Optional details')).toBeVisible();
});

test('a link that came before new terms were accepted is followed afterwards', async ({ page, sandbox }) => {
  await page.goto('/');
  await page.getByTestId('LoginTab').click();
  await submitLogin(page, 'tim@example.com');
  const accept = page.getByTestId('TncAckScreen-button');
  await expect(accept).toBeVisible();
  await receiveLink(page, `${sandbox.origin}/games/foxglove-fortune`);
  await accept.click();
  const game = page.getByTestId('GamePage').frameLocator('iframe');
  await expect(game.getByRole('button', { name: 'Spin' })).toBeVisible();
});

test('a game that ends by itself leaves the payment above it', async ({ page, sandbox }) => {
  const mia = sandbox.world.findByEmail('mia@example.com');
  // The number is a copy, while mia stays the sandbox's live player, so the poll at the end can
  // compare old and new cash.
  const before = mia?.cash ?? 0;
  await page.goto('/');
  await logIn(page, 'mia@example.com');
  await page.getByTestId('CasinoTab').click();
  await page.getByText('Foxglove Fortune').first().click();
  const game = page.getByTestId('GamePage').frameLocator('iframe');
  await expect(game.getByRole('button', { name: 'Spin' })).toBeVisible();

  await page.getByTestId('GameMenu').getByRole('button', { name: 'Deposit' }).click({ force: true });
  const cashier = page.frameLocator('[data-testid=OstrixCashier-page] iframe');
  // The pattern wants a digit after the word: "Deposit €20" matches, a plain "Deposit" does not.
  await cashier.getByRole('button', { name: /^Deposit \D*\d/ }).click();
  const bank = page.frameLocator('[data-testid=CashierExternalProvider-page] iframe');
  const pay = bank.getByRole('button', { name: 'Pay', exact: true });
  await expect(pay).toBeVisible();
  // The page goes with the press.
  await game.getByText('Lobby').evaluate((button: HTMLElement) => void setTimeout(() => button.click()));
  // The game has to be gone before the payment goes on, or the press on Pay would prove nothing
  // about its end.
  await expect(page.getByTestId('GamePage')).toHaveCount(0);
  await pay.click();
  await expect.poll(() => mia?.cash).toBeGreaterThan(before);
});
