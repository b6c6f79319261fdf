import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** An address, or the text of a page that the app has written itself. */
export type WebViewSource = { uri: string; headers?: Record<string, string> } | { html: string };

export interface LoadRequest {
  url: string;
  /** False for a frame inside the page, as far as the platform tells them apart. */
  isTopFrame: boolean;
}

export interface PageMessage {
  data: string;
  /** Scheme, host and port of the page that sent it; empty for a page without an address. */
  origin: string;
}

/** Fit for a log: of the address only the website is named, because the rest may hold a token or a bank's signature. */
export interface PageFailure {
  url: string;
  /** The phone's own words; none for a page that has ended after it was there. */
  description?: string;
  /** Only for such a page: whether that was its own fault, or the phone needed the memory. */
  hasCrashed?: boolean;
  statusCode?: number;
}

export interface WebViewHandle {
  /** Runs a script in the page. */
  injectJavaScript(script: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: WebViewSource;
  /** Given to the source's own host only. */
  basicAuth?: { username: string; password: string };
  /** Runs in the page itself, not in its frames, before anything of the page does. */
  scriptBeforeContent?: string;
  /** Runs in the page itself once it has loaded. */
  scriptAfterLoad?: string;
  /**
   * Asked before the page goes anywhere, not for the source. False keeps it where it is. The address that a form is
   * posted to is asked about as its answer arrives, and false stops that.
   */
  shouldLoad?(request: LoadRequest): boolean;
  /** What the page posts to the app through `window.ReactNativeWebView`. */
  onMessage?(message: PageMessage): void;
  /** Also for a page that could not be loaded, but then after `onFailure`. */
  onLoadEnd?(): void;
  /** A page that `shouldLoad` refused has taken the place of the one before; it is stopped, but that one is gone. */
  onReplaced?(): void;
  /** The page could not be loaded, the server refused it, or the phone has ended it. */
  onFailure?(failure: PageFailure): void;
  /**
   * Sound waits for the player's first touch, as in the phone's own browser. So it is for games, which are made for that
   * and would else be heard wherever the player happens to be. Elsewhere media start by themselves: a check of identity
   * shows the camera's picture at once.
   */
  mediaNeedsAction?: boolean;
  /** The page may ask where the phone is. */
  sharesLocation?: boolean;
  /** Origins whose pages may use the camera and the microphone; no other page may. */
  capturesFor?: string[];
  /** Cookies of other sites, which payment pages keep their session in. */
  thirdPartyCookies?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
