/** A browser sends its own, and loads a picture with others only by a cross-origin request. */
export const getImageHeaders = () => undefined;
