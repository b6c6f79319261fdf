import { useEffect } from 'react';

/** In the browser the gallery is a page beside the app, whose code the app then need not bring. */
export function GalleryStart() {
  useEffect(() => location.replace('/gallery'), []);
  return null;
}
