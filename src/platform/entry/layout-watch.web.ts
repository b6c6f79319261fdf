/**
 * A phone keeps the sizes of a page that another covers. A browser lays a hidden page out at no size and tells each part
 * of it; its lists would draw themselves anew for a screen of no height.
 */
export function keepSizesOfHiddenPages(): void {
  const Observer = window.ResizeObserver;
  const isShown = ({ target }: ResizeObserverEntry) => target.getClientRects().length > 0;
  // The first that is made is the framework's, for all `onLayout` of the app. Others may want to hear of hiding.
  window.ResizeObserver = class extends Observer {
    constructor(tell: ResizeObserverCallback) {
      window.ResizeObserver = Observer;
      super((entries, observer) => {
        const shown = entries.filter(isShown);
        if (shown.length > 0) tell(shown, observer);
      });
    }
  };
}
