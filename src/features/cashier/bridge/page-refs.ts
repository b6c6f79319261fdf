import { createRef } from 'react';
import type { OpenPage } from '#/ui/outside-pages/page-messages';

/** The cashier page on screen, full or slim, for the screens that report to it. */
export const cashierWebViewRef = createRef<OpenPage>();

/** The page that draws the deposit button of the game screen. */
export const cashierButtonWebViewRef = createRef<OpenPage>();
