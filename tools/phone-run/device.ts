import type { FrameLocator, Page } from '@playwright/test';
import type { Box } from './screen/view';

/** What a player can do with the app, wherever it runs. Things go by their testID or by what is written on them. */
export interface Device {
  press(what: string): Promise<void>;
  /** As touches arrive that have piled up while the phone was busy: nothing is drawn between them. */
  pressTwiceAtOnce(what: string): Promise<void>;
  type(field: string, text: string): Promise<void>;
  sees(what: string): Promise<void>;
  /** The page that stands in a web view. */
  pageIn(webView: string): Promise<Pick<Page | FrameLocator, 'getByRole' | 'getByText' | 'getByLabel'>>;
  /** The chat service brings its own screen. */
  seesChat(): Promise<void>;
  goBack(): Promise<void>;
  leaveAndReturn(): Promise<void>;
  /** Comes back by a push message, with what the sender has put into it. */
  returnByMessage(data: Record<string, string>): Promise<void>;
  /** The phone has ended the app without a word to it; the player opens it again. */
  startAgain(): Promise<void>;
  /** Where the parts of a screen are, the screen itself included. */
  measure(screen: string): Promise<Record<string, Box>>;
}
