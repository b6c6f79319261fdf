import type { BrowserContext, Page, Route } from '@playwright/test';
import type { Answers } from '../native/modules';
import type { View } from './view';

/** The app's side of a web view: the library's own module for what pages say and ask. */
interface Listener {
  onMessage(event: object): void;
  onShouldStartLoadWithRequest(event: object): void;
}

type Send = (view: View, type: string, payload: object) => void;

/** Shows what stands in the app's web views: real pages in a real browser, which speak to the app as on a phone. */
export class WebPages {
  private readonly pages = new Map<View['identity'], { testID: string; page: Promise<Page> }>();
  private readonly questions = new Map<number, (mayLoad: boolean) => void>();

  constructor(
    private readonly context: BrowserContext,
    private readonly send: Send,
    private readonly getListener: () => Listener,
  ) {}

  readonly answers: Answers = {
    RNCWebViewModule: {
      shouldStartLoadWithLockIdentifier: (mayLoad: boolean, id: number) => this.questions.get(id)?.(mayLoad),
    },
  };

  /** The page in the web view of this name. */
  find(testID: string): Promise<Page> | undefined {
    return [...this.pages.values()].findLast((shown) => shown.testID === testID)?.page;
  }

  open(view: View): void {
    this.pages.set(view.identity, { testID: view.props.testID, page: this.load(view) });
  }

  private async load(view: View): Promise<Page> {
    const page = await this.context.newPage();
    const { injectedJavaScriptBeforeContentLoaded: first = '', newSource: source } = view.props;
    await page.exposeFunction('tellApp', (data: string, url: string) =>
      this.getListener().onMessage(this.eventOf(view, { data, url })),
    );
    await page.addInitScript(`if (window === top) {
      window.ReactNativeWebView = { postMessage: (data) => tellApp(String(data), location.href) };
      window.open = (url) => { if (url) location.href = url; return window; };
      ${first}
    }`);
    let isFirst = true;
    await page.route('**', async (route) => {
      const request = route.request();
      if (!request.isNavigationRequest() || request.frame() !== page.mainFrame()) return route.continue();
      // The phone asks the app about each address but the first and those that forms are sent to.
      const mayLoad = isFirst || request.method() === 'POST' || (await this.ask(view, request.url()));
      isFirst = false;
      return mayLoad ? this.admit(view, route) : route.abort('aborted');
    });
    page.on('framenavigated', (frame) => {
      if (frame !== page.mainFrame()) return;
      this.send(view, 'topLoadingStart', { url: frame.url() });
    });
    page.on('load', async () => {
      const { injectedJavaScript } = view.props;
      if (injectedJavaScript) await page.evaluate(injectedJavaScript).catch(() => {});
      this.send(view, 'topLoadingFinish', { url: page.url() });
    });
    if (source.uri) await page.goto(source.uri);
    else await page.setContent(source.html);
    return page;
  }

  async close({ identity }: View): Promise<void> {
    const opening = this.pages.get(identity)?.page;
    this.pages.delete(identity);
    await (await opening)?.close();
  }

  closeAll(): void {
    for (const { page } of this.pages.values()) page.then((shown) => shown.close());
    this.pages.clear();
  }

  async command({ identity }: View, command: string, [script]: unknown[]): Promise<void> {
    const page = await this.pages.get(identity)?.page;
    if (command === 'injectJavaScript') await page?.evaluate(String(script)).catch(() => {});
  }

  private async admit(view: View, route: Route): Promise<void> {
    const response = await route.fetch({ maxRedirects: 0 });
    const { location } = response.headers();
    const mayGoOn = !location || (await this.ask(view, new URL(location, route.request().url()).href));
    return mayGoOn ? route.fulfill({ response }) : route.abort('aborted');
  }

  private ask(view: View, url: string): Promise<boolean> {
    const lockIdentifier = this.questions.size + 1;
    return new Promise((resolve) => {
      this.questions.set(lockIdentifier, resolve);
      const state = { url, lockIdentifier, isTopFrame: true };
      this.getListener().onShouldStartLoadWithRequest(this.eventOf(view, state));
    });
  }

  private readonly eventOf = ({ props }: View, nativeEvent: object) => ({
    nativeEvent,
    messagingModuleName: props.messagingModuleName,
  });
}
