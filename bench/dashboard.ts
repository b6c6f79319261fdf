import type { Browser, Page } from '@playwright/test';
import { fillInLogin, logIn } from '../e2e/journey';
import type { Sandbox } from '../sandbox/server';
import type { Player } from '../sandbox/world/players';
import { OstrixSocketEvents } from '../src/api/sockets/platform-layer/events';
import { newPhone } from './scrolling';

const PLAYER = 'mia@example.com';
const BLOCKS = 12;
const SLOW_PHONE = 4;

/** A player's home with something in each block. */
export async function openDashboard(
  browser: Browser,
  { origin, world }: Sandbox,
  prepare: (page: Page) => Promise<void> = async () => {},
): Promise<Page> {
  findPlayer(world).lastPlayed = ['foxglove-fortune', 'midnight-orchard', 'moss-king'];
  const page = await newPhone(browser);
  await prepare(page);
  await page.goto(origin);
  await logIn(page, PLAYER);
  await page.getByTestId('CashbackCard').first().waitFor();
  await page.waitForTimeout(2000);
  return page;
}

const findPlayer = (world: Sandbox['world']): Player => {
  const player = world.findByEmail(PLAYER);
  if (!player) throw new Error(`The sandbox has no ${PLAYER}`);
  return player;
};

/** As many cards with the same pictures and as many words, in a page of nothing else. */
export async function openPlainCards(browser: Browser, { origin }: Sandbox): Promise<Page> {
  const page = await newPhone(browser);
  const card = `<div class="card"><img decoding="async" src="/promotions/orchard-race.jpg"><b>Name</b>
    <p>A point for each unit you wager in any game. The highest ranks share the pot.</p><button>Join</button></div>`;
  const block = `<h2>Block</h2><div class="strip">${card.repeat(3)}</div>`;
  await page.route('**/plain', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<!doctype html><meta name="viewport" content="width=device-width">
        <style>.strip { display: flex; overflow-x: auto; gap: 8px }
        .card { flex: none; width: 372px; height: 250px; background: #fc3; border-radius: 8px }
        .card img { width: 100%; height: 120px; object-fit: cover }</style>
        ${block.repeat(BLOCKS)}`,
    }),
  );
  await page.goto(`${origin}/plain`);
  await page.waitForTimeout(1000);
  return page;
}

/** From the press on its tab until all of it that is in sight is there. */
export async function timeToHome(browser: Browser, sandbox: Sandbox): Promise<number> {
  const page = await openDashboard(browser, sandbox);
  await page.goto(`${sandbox.origin}/casino`);
  await page.getByTestId('CasinoTab').click();
  await page.waitForTimeout(2000);
  return timeToFullPicture(page, () => press(page, 'HomeTab'));
}

/** From the press that logs a player in until all of their home that is in sight is there. */
export async function timeToFirstHome(browser: Browser, { origin }: Sandbox): Promise<number> {
  const page = await newPhone(browser);
  await page.goto(origin);
  await page.getByTestId('LoginTab').click();
  await fillInLogin(page, PLAYER);
  return timeToFullPicture(page, () => press(page, 'LoginScreen-login-btn'));
}

export async function timeToPlainCards(browser: Browser, sandbox: Sandbox): Promise<number> {
  const page = await openPlainCards(browser, sandbox);
  return timeToFullPicture(page, async () => {
    const start = Date.now();
    await page.reload({ waitUntil: 'commit' });
    return start;
  });
}

/** The moment of the press itself: Playwright's own click first waits until nothing moves, slowed like the page. */
const press = (page: Page, testId: string): Promise<number> =>
  page.getByTestId(testId).evaluate((button: HTMLElement) => {
    const moment = Date.now();
    button.click();
    return moment;
  });

/** Milliseconds on a phone four times slower than this machine. */
async function timeToFullPicture(page: Page, open: () => Promise<number>): Promise<number> {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOW_PHONE });
  const start = await open();
  const end = await page.waitForFunction(() => {
    const card = document.querySelector('[data-testid=CashbackCard], .card');
    const pictures = [...document.images].filter((image) => {
      const { top, right, bottom, left, width } = image.getBoundingClientRect();
      return width > 0 && right > 0 && left < innerWidth && bottom > 0 && top < innerHeight;
    });
    if (!card?.checkVisibility() || pictures.some(({ complete }) => !complete)) return false;
    // What is there is seen a frame later, after all that its sizes set going.
    return new Promise((resolve) => {
      requestAnimationFrame(() => requestAnimationFrame(() => resolve(Date.now())));
    });
  });
  const time = Number(await end.jsonValue()) - start;
  await page.close();
  return time;
}

/** One part of an hour in which the operator's players are busy. */
const TURNS = 180;
const TURN_TIME = 20_000;

function sendNews({ jackpots, events }: Sandbox['world'], player: Player, turn: number): void {
  const push = (event: string, payload: object) => events.emit('push', event, payload, player);
  for (let bet = 0; bet < 6; bet += 1) jackpots.grow(1);
  if (turn % 30 === 0) jackpots.win('mini', String(200_000 + turn));
  if (turn % 15 === 0) push(OstrixSocketEvents.PlayerRewardStatusChanged, {});
  push(OstrixSocketEvents.RaffleOptInActivity, { args: { raffle: 201, participating: 1300 + turn } });
  push(OstrixSocketEvents.TournamentRankChange, {
    tournament: { id: 301 },
    user: { userId: String(800_001 + (turn % 12)), initials: 'TS' },
    props: { points: 5000 + turn, before: 2, after: 1 },
  });
  player.cash += 100;
  events.emit('balance', player, 'CASINO_WIN');
}

/**
 * Megabytes that the page's scripts hold at the start, in the middle and at the end of an hour of live updates. The
 * clock jumps, over which the sockets break and come back once a minute.
 */
export async function measureHeapOfAnHour(browser: Browser, sandbox: Sandbox): Promise<number[]> {
  const page = await openDashboard(browser, sandbox, (newPage) => newPage.clock.install());
  const devTools = await page.context().newCDPSession(page);
  const heap: number[] = [];
  for (let turn = 0; turn <= TURNS; turn += 1) {
    if (turn % (TURNS / 2) === 0) {
      await devTools.send('HeapProfiler.collectGarbage');
      const { usedSize } = await devTools.send('Runtime.getHeapUsage');
      heap.push(usedSize / 1024 ** 2);
    }
    sendNews(sandbox.world, findPlayer(sandbox.world), turn);
    await page.clock.fastForward(TURN_TIME);
    await page.waitForTimeout(200);
  }
  await page.close();
  return heap;
}
