import { useWelcomeBanner } from '#/api/platform-layer/use-welcome-banner';
import { BannerComponentsEnum, chooseImage, type ImageListContent, readSlides } from './banners/content';
import { SlideImage } from './banners/elements';

/** Asks for the welcome and its first picture before the page is there. */
export function WelcomeAhead() {
  const [banner] = useWelcomeBanner();
  const picture = readSlides(banner)[0]?.find(({ type }) => type === BannerComponentsEnum.ImageListComponent);
  return picture ? <SlideImage src={chooseImage(picture.content as ImageListContent)} /> : null;
}
