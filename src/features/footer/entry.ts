import { lazyScreen } from '#/ui/navigation/lazy-screen';

/** At the end of a long page: its code may come later than the page. */
export const Footer = lazyScreen(async () => (await import('./Footer')).Footer);
