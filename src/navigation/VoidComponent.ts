/** A screen that draws nothing: of tabs that only act, and of routes whose place is taken later. */
export const VoidComponent = () => null;
