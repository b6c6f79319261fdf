import type { Locator, Page } from '@playwright/test';
import type { Device } from './device';
import type { Box } from './screen/view';

/** The browser build of the app, in the same hands as the phone's. */
export class BrowserDevice implements Device {
  constructor(private readonly page: Page) {
    // What the phone does in screens of its own is done at once there.
    let photos = 0;
    page.on('filechooser', async (chooser) => {
      photos += 1;
      const buffer = await page.screenshot();
      await chooser.setFiles({ name: `photo-${photos}.png`, mimeType: 'image/png', buffer });
    });
    page.addLocatorHandler(page.locator('dialog[open]'), async (dialog) => {
      const answer = dialog.locator('.answers button').last();
      await ((await answer.count())
        ? answer.click()
        : dialog.evaluate((open: HTMLDialogElement) => open.close()));
    });
  }

  press = (what: string) => this.find(what).click();

  pressTwiceAtOnce = (what: string) =>
    this.find(what).evaluate((element: HTMLElement) => {
      element.click();
      element.click();
    });

  type = (field: string, text: string) => this.find(field).fill(text);

  sees = (what: string) => this.find(what).waitFor();

  pageIn = async (webView: string) => this.page.frameLocator(`[data-testid="${webView}"] iframe`);

  /** Not by a locator: waiting for one closes the dialogs that come meanwhile, and the messenger is one. */
  seesChat = async () =>
    void (await this.page.waitForFunction(() => document.querySelector('[title=Messenger]')));

  /** The browser build takes the Escape key for what lies over a screen; a screen has its own way back. */
  async goBack(): Promise<void> {
    const button = this.page.getByTestId('Header-back-button').filter({ visible: true });
    if (await button.count()) await button.last().click();
    else await this.page.keyboard.press('Escape');
  }

  async leaveAndReturn(): Promise<void> {
    for (const state of ['hidden', 'visible']) {
      await this.page.evaluate((visibilityState) => {
        Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }, state);
    }
  }

  returnByMessage = (data: Record<string, string>) =>
    this.page.evaluate((detail) => void window.dispatchEvent(new CustomEvent('push-opened', { detail })), {
      messageId: '1',
      data,
    });

  startAgain = async () => void (await this.page.reload());

  measure = (screen: string): Promise<Record<string, Box>> =>
    this.find(screen).evaluate((root) => {
      const parts = [root, ...root.querySelectorAll('[data-testid]')].toReversed();
      return Object.fromEntries(
        parts.map((part) => {
          const { x, y, width, height } = part.getBoundingClientRect();
          return [part.getAttribute('data-testid') ?? '', { x, y, width, height }];
        }),
      );
    });

  private find(what: string): Locator {
    const { page } = this;
    return page
      .getByTestId(what)
      .or(page.locator(`[aria-label="${what}"]`))
      .or(page.getByText(what, { exact: true }))
      .filter({ visible: true })
      .last();
  }
}
