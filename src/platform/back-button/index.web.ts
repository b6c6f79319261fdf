let handlers: readonly (() => boolean)[] = [];

/**
 * The Escape key stands for the phone's back button. A dialog of the browser build listens at the document and keeps
 * the key to itself, so that this hears only of what nobody in front has taken.
 */
const onKeyUp = ({ key }: KeyboardEvent) => {
  if (key === 'Escape') handlers.toReversed().some((handle) => handle());
};

export function onBackButton(handler: () => boolean): () => void {
  if (!handlers.length) window.addEventListener('keyup', onKeyUp);
  handlers = [...handlers, handler];
  return () => {
    handlers = handlers.filter((other) => other !== handler);
    if (!handlers.length) window.removeEventListener('keyup', onKeyUp);
  };
}
