import type { Page } from '@playwright/test';
import { comeToRest, expect, test } from './journey';

/** Looks through a screen that has come to rest, all of it by default. Goes on when something is wrong with it. */
export async function expectNoFaults(page: Page, name: string, place = 'html'): Promise<void> {
  await comeToRest(page);
  const faults = await page.evaluate(findFaults, place);
  if (faults.length) await page.screenshot({ path: test.info().outputPath(`${name}.png`) });
  expect.soft(faults, name).toEqual([]);
}

/** Runs in the page: what is wider than its place, has no name, or is hard to hit. */
function findFaults(place: string): string[] {
  const wide = [...document.querySelectorAll(`${place}, ${place} *`)].filter((element) => {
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

  const pressable = document.querySelectorAll(
    `${place} :is(button, a, input, select, textarea, [tabindex="0"])`,
  );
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
