/** Milliseconds. Notices and requests that wait for an animation keep to them, too. */
export const DEFAULT_ANIMATION_DURATION = 300;
export const GAME_DRAWER_ANIMATION_DURATION = 500;
export const LOADING_SCREEN_EXITING_ANIMATION_DELAY = 200;
