import { readdirSync } from 'node:fs';
import { expect, test } from './journey';

const pages = readdirSync('gallery').flatMap((file) => file.match(/^(?!index)([a-z-]+)\.tsx$/)?.[1] ?? []);

/** What some pages show only when asked. */
const overlays: Record<string, string> = {
  inputs: 'What is a deposit limit?',
  modals: 'Dialog with buttons in a row',
  pickers: 'Country',
  toast: 'With a cross',
};

for (const width of [320, 412]) {
  test(`every component fits a screen ${width} wide and a finger`, async ({ page }, info) => {
    test.slow();
    const errors: string[] = [];
    page.on('pageerror', ({ message }) => errors.push(message));
    const check = async (name: string) => {
      // What moves in has arrived by then.
      await page.waitForTimeout(700);
      await page.screenshot({ path: info.outputPath(`${name}.png`) });
      expect.soft(await page.evaluate(findFaults), name).toEqual([]);
    };
    await page.setViewportSize({ width, height: 915 });
    await page.goto('/gallery');

    for (const name of pages) {
      await page.evaluate((hash) => location.assign(hash), `#${name}`);
      await check(name);
      const overlay = overlays[name];
      if (!overlay) continue;
      await page.getByRole('button', { name: overlay }).first().click();
      await check(`${name}, ${overlay}`);
      await page.goto('/gallery');
    }
    expect(errors).toEqual([]);
  });
}

/** Runs in the page: what is wider than its place, has no name, or is hard to hit. */
function findFaults(): string[] {
  const wide = [...document.querySelectorAll('html, body *')].filter((element) => {
    const { overflowX, overflowY } = getComputedStyle(element);
    const isPage = element === document.documentElement || (overflowX === 'hidden' && overflowY === 'auto');
    return isPage && element.scrollWidth > element.clientWidth;
  });

  const getName = (element: Element) => {
    const copy = element.cloneNode(true) as Element;
    for (const hidden of copy.querySelectorAll('[aria-hidden=true]')) hidden.remove();
    return element.getAttribute('aria-label') || copy.textContent?.trim();
  };

  /** Half of the 44 units that a finger needs, less what rounding takes. */
  const REACH = 21;
  const findFault = (element: Element) => {
    element.scrollIntoView({ block: 'center', inline: 'center' });
    const { left, top, width, height } = element.getBoundingClientRect();
    const isHit = (right: number, down: number) => {
      const [x, y] = [left + width / 2 + right, top + height / 2 + down];
      if (x < 0 || x >= innerWidth || y < 0 || y >= innerHeight) return true;
      const hit = document.elementFromPoint(x, y);
      // A switch is pressed through the row around it.
      return element.contains(hit) || Boolean(hit?.contains(element) && hit.hasAttribute('tabindex'));
    };
    const isCovered = !isHit(0, 0);
    if (isCovered) return;
    if (!getName(element)) return 'has no name';
    if (![-REACH, REACH].every((reach) => isHit(reach, 0) && isHit(0, reach))) return 'is too small';
  };

  const pressable = document.querySelectorAll('button, a, input, select, textarea, [tabindex="0"]');
  const faults = [...pressable].flatMap((element) => {
    const isInText = getComputedStyle(element).display === 'inline';
    const isDisabled = element.closest('[aria-disabled=true], :disabled');
    const fault = !isInText && !isDisabled && findFault(element);
    return fault ? [[fault, element] as const] : [];
  });
  return [...wide.map((element) => ['is wider than its place', element] as const), ...faults].map(
    ([fault, element]) =>
      `${fault}: ${element.outerHTML.replace(/ (class|style)="[^"]*"/g, '').slice(0, 160)}`,
  );
}

test('a long text appears without the page standing still', async ({ page }) => {
  await page.goto('/gallery');
  await expect(page.getByText('HTML of 200 paragraphs')).toBeVisible();
  const longestPause = await page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        let last = performance.now();
        let longest = 0;
        const look = (now: number) => {
          longest = Math.max(longest, now - last);
          last = now;
          const isDrawn = document.querySelector('[role=heading]:last-child')?.textContent === 'The end';
          if (isDrawn) resolve(longest);
          else requestAnimationFrame(look);
        };
        location.assign('#long-html');
        requestAnimationFrame(look);
      }),
  );
  expect(longestPause).toBeLessThan(1000);
});
