import type * as phone from './resizing';

// Without it a height cannot grow to whatever the content takes.
document.documentElement.style.setProperty('interpolate-size', 'allow-keywords');

/** The browser would squash the texts. There the place of the content grows, and what is around it follows. */
export const resize: typeof phone.resize = () => undefined;

export const unfold: typeof phone.unfold = (isOpen, duration) => ({
  height: isOpen ? 'auto' : 0,
  transitionProperty: 'height',
  transitionDuration: duration,
});
