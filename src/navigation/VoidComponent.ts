/** A screen that draws nothing: of tabs that only act, and of the time while the app loads. */
export const VoidComponent = () => null;
