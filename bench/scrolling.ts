/*
 * Opens two pages on an emulated phone, the app's casino lobby filled from a long made-up
 * configuration and a bare HTML page with similar tiles, and measures the frames while a page is
 * swiped. An opener returns its page after it has loaded and settled; the caller passes that page
 * on to be measured, and closes it. Both pages draw their games from the sandbox's world without
 * the live ones, and both get one shared picture through the same route. What differs between two
 * measurements is thus how the tiles are built, not what they show.
 */
import type { Browser, Page } from '@playwright/test';
import sharp from 'sharp';
import type { AsWritten } from '../sandbox/content/as-written';
import type { Sandbox } from '../sandbox/server';
import type { LobbyConfig } from '../src/api/static-files/types';
import { type Frames, measureFrames } from './frames';

/**
 * 60 sections of 40 games make 2,400 tiles in the lobby, while the plain page holds 60 * 4 * 2 =
 * 480.
 */
const SECTIONS = 60;
const GAMES_IN_A_SECTION = 40;
/** Of a section's columns: the lobby draws the others once they are swiped in. */
const COLUMNS_IN_SIGHT = 4;
/**
 * Shared by the emulated phone and the swipe, which starts from the middle of it.
 */
const viewport = { width: 412, height: 915 };
const phone = { viewport, hasTouch: true, isMobile: true };

/** Drawing pictures is the sandbox's work, not the app's: every game gets the same one. */
const picture = sharp({ create: { width: 240, height: 288, channels: 3, background: '#a36' } })
  .webp()
  .toBuffer();

export async function newPhone(browser: Browser): Promise<Page> {
  const page = await browser.newPage(phone);
  // The star at the end lets addresses with a query match as well, such as those with ?blur=13.
  // The picture is encoded once, as the module loads, and each request awaits that same promise.
  await page.route('**/*.jpg*', async (route) =>
    route.fulfill({
      contentType: 'image/webp',
      body: await picture,
      headers: { 'cache-control': 'max-age=600' },
    }),
  );
  return page;
}

export async function openLongLobby(browser: Browser, { origin, world }: Sandbox): Promise<Page> {
  // Section 3 starts at game 3 * 7 = 21 and takes 40 in a row, wrapping round at the end of the
  // list, so neighbours overlap but do not begin alike. With no games left here the index would be
  // NaN, and the ids would fall back to 0.
  const games = world.games.filter(({ isLiveGame }) => !isLiveGame);
  const lobby: AsWritten<LobbyConfig> = {
    sections: Array.from({ length: SECTIONS }, (_, index) => ({
      id: index,
      name: `Section ${index}`,
      localizedName: `Section ${index}`,
      order: index,
      mobileRowCount: 2,
      games: Array.from({ length: GAMES_IN_A_SECTION }, (_, position) => ({
        id: games[(index * 7 + position) % games.length]?.id ?? 0,
      })),
    })),
  };
  const page = await newPhone(browser);
  // Has to be in place before the page is opened, or the lobby's first request would get the
  // sandbox's own answer.
  await page.route('**/lobby/casino_*', (route) => route.fulfill({ json: lobby }));
  await page.goto(`${origin}/casino`);
  // Without exact, the name would match Section 10 to Section 19 too, and waiting for more than
  // one element is an error.
  await page.getByRole('heading', { name: 'Section 1', exact: true }).waitFor();
  await page.waitForTimeout(2000);
  return page;
}

/** The tiles that the lobby shows, each no more than the game's picture and two lines, in a page of nothing else. */
export async function openPlainTiles(browser: Browser, { origin, world }: Sandbox): Promise<Page> {
  const games = world.games.filter(({ isLiveGame }) => !isLiveGame);
  // As in the app: a small blurred picture first, then the whole one over it.
  const tile = (index: number) => {
    const src = `/games/${games[index % games.length]?.slug}.jpg`;
    // This runs inside the onload attribute, which double quotes enclose, so its own strings need
    // single ones. Placed after the blurred picture and positioned absolutely like it, the whole
    // one is painted on top.
    const show = `this.after(Object.assign(new Image(), { decoding: 'async', src: '${src}' }))`;
    return `<div class="tile"><div class="picture"><img loading="lazy" decoding="async" src="${src}?blur=13" onload="${show}"></div><b>Name</b><br>Provider</div>`;
  };
  const column = (index: number) => `<div>${tile(index)}${tile(index + 1)}</div>`;
  const section = (index: number) => {
    // Section 2 starts its columns at 14, 16, 18 and 20, and a column holds two games, so it shows
    // games 14 to 21. The step of 7 is the lobby's.
    const columns = Array.from({ length: COLUMNS_IN_SIGHT }, (_, place) => column(index * 7 + place * 2));
    return `<h2>Section</h2><div class="strip">${columns.join('')}</div>`;
  };
  const page = await newPhone(browser);
  await page.route('**/plain', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<!doctype html><meta name="viewport" content="width=device-width">
        <style>.strip { display: flex; overflow-x: auto; gap: 8px }
        .picture { position: relative; width: 119px; height: 143px }
        .picture img { position: absolute; width: 100%; height: 100% }</style>
        ${Array.from({ length: SECTIONS }, (_, index) => section(index)).join('')}`,
    }),
  );
  await page.goto(`${origin}/plain`);
  await page.waitForTimeout(1000);
  return page;
}

/** Long swipes, one after the other. */
export const measureScrolling = (page: Page, distances = [9000]): Promise<Frames> =>
  measureFrames(page, async (devTools) => {
    // Awaiting the gesture keeps two swipes from overlapping. The distance is negated because a
    // positive one scrolls up; 9000 pixels at a speed of 2000 a second take about 4.5 seconds.
    for (const distance of distances) {
      await devTools.send('Input.synthesizeScrollGesture', {
        x: viewport.width / 2,
        y: viewport.height / 2,
        yDistance: -distance,
        speed: 2000,
        gestureSourceType: 'mouse',
      });
    }
  });
