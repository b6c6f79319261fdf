import { useEffect } from 'react';
import { lazyScreen } from '#/ui/navigation/lazy-screen';
import { isLoadingSignal } from './loading-progress';

const Gallery = lazyScreen(async () => (await import('../../gallery/PhoneGallery')).PhoneGallery);

/** The gallery of components in place of the app. */
export function GalleryStart() {
  useEffect(() => {
    isLoadingSignal.value = false;
  }, []);
  return <Gallery />;
}
