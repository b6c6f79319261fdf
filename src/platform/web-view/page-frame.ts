import { originOf } from './page-address';
import type { WebViewProps } from './types';

interface PageWindow extends Window {
  ReactNativeWebView: { postMessage(data: unknown): void };
}

/**
 * Does for a page of this origin what a phone's web view does: the app's scripts run before the page's own, and
 * nothing loads that the filter refuses. A browser lets nobody into pages of other origins, so those just show.
 */
export class PageFrame {
  private frame = document.createElement('iframe');
  private loading = new AbortController();

  constructor(
    private readonly container: HTMLElement,
    /** Read each time, because a screen renews its handlers with every drawing. */
    private readonly getProps: () => WebViewProps,
  ) {}

  open(): void {
    const { source } = this.getProps();
    if ('html' in source) this.write(source.html);
    else this.load(source.uri);
  }

  close(): void {
    this.loading.abort();
    this.frame.remove();
  }

  run(script: string): void {
    const page = this.frame.contentDocument;
    if (!page) return;
    const element = page.createElement('script');
    element.textContent = script;
    page.documentElement.append(element);
    element.remove();
  }

  private async load(url: string, form?: FormData): Promise<void> {
    this.loading.abort();
    this.loading = new AbortController();
    const { signal } = this.loading;
    if (originOf(new URL(url, location.href).href) !== location.origin) {
      const frame = this.replaceFrame((blank) => {
        blank.src = url;
      });
      frame.onload = () => this.finishElsewhere(frame);
      return;
    }

    const { source, basicAuth } = this.getProps();
    try {
      const answer = await fetch(url, {
        signal,
        headers: {
          ...('headers' in source && source.headers),
          ...(basicAuth && { Authorization: `Basic ${btoa(`${basicAuth.username}:${basicAuth.password}`)}` }),
        },
        ...(form && { method: 'POST', body: new URLSearchParams(form as unknown as Record<string, string>) }),
      });
      // On its way a page asks again wherever a server sends it.
      const { redirected, url: address } = answer;
      if (redirected && this.getProps().shouldLoad?.({ url: address, isTopFrame: true }) === false) return;
      const text = await answer.text();
      if (!answer.ok) this.getProps().onFailure?.({ url: originOf(url), statusCode: answer.status });
      if (!signal.aborted) this.write(text, address);
    } catch (failure) {
      if (signal.aborted) return;
      this.getProps().onFailure?.({ url: originOf(url), description: String(failure) });
      this.getProps().onLoadEnd?.();
    }
  }

  /** A page of another origin goes where it likes; only when it comes back to this one can it be seen. */
  private finishElsewhere(frame: HTMLIFrameElement): void {
    const address = frame.contentDocument?.location.href;
    if (address && address !== 'about:blank') {
      if (this.getProps().shouldLoad?.({ url: address, isTopFrame: true }) ?? true) this.load(address);
    } else this.finish();
  }

  /** Each page gets a frame of its own, because a window keeps the variables of the page before. */
  private write(text: string, address?: string): void {
    const frame = this.replaceFrame((blank) => {
      blank.srcdoc = ' ';
    });
    // A document that is written while its frame still reports the blank one never reports itself.
    frame.onload = () => setTimeout(() => this.fill(frame, text, address));
  }

  private fill(frame: HTMLIFrameElement, text: string, address: string | undefined): void {
    const page = frame.contentWindow as PageWindow | null;
    if (!page) return;
    frame.onload = () => this.finish();
    page.document.open();
    if (address) page.history.replaceState(null, '', address);
    page.ReactNativeWebView = {
      postMessage: (data) =>
        this.getProps().onMessage?.({ data: String(data), origin: address ? originOf(address) : '' }),
    };
    this.watchNavigation(page);
    const { scriptBeforeContent = '' } = this.getProps();
    page.document.write(
      text.replace(/^(\s*<!doctype[^>]*>)?/i, (start) => `${start}<script>${scriptBeforeContent}</script>`),
    );
    page.document.close();
  }

  private finish(): void {
    const { scriptAfterLoad, onLoadEnd } = this.getProps();
    this.frame.title = this.frame.contentDocument?.title || this.frame.title;
    if (scriptAfterLoad) this.run(scriptAfterLoad);
    onLoadEnd?.();
  }

  private watchNavigation(page: PageWindow): void {
    page.navigation.addEventListener('navigate', (event) => {
      const { destination, downloadRequest, formData, cancelable } = event;
      if (!cancelable || destination.sameDocument || downloadRequest !== null) return;
      event.preventDefault();
      const { url } = destination;
      if (this.getProps().shouldLoad?.({ url, isTopFrame: true }) ?? true)
        this.load(url, formData ?? undefined);
    });
    // What would open a window opens here.
    page.open = (url) => {
      if (url) page.location.href = String(url);
      return page;
    };
    page.addEventListener(
      'click',
      ({ target }) => (target as Element).closest?.('a[target]')?.removeAttribute('target'),
      true,
    );
  }

  private replaceFrame(fill: (frame: HTMLIFrameElement) => void): HTMLIFrameElement {
    const frame = document.createElement('iframe');
    frame.title = document.title;
    Object.assign(frame.style, { width: '100%', height: '100%', border: 'none' });
    const capture = this.getProps().capturesFor?.join(' ') || "'none'";
    frame.allow = `autoplay; fullscreen; camera ${capture}; microphone ${capture}; geolocation; clipboard-write`;
    frame.onload = () => this.finish();
    fill(frame);
    this.container.replaceChildren(frame);
    this.frame = frame;
    return frame;
  }
}
