import { useWelcomeBanner } from '#/api/platform-layer/use-welcome-banner';
import { BannersContentParser } from './banners/BannersContentParser';
import { readSlides } from './banners/content';

/** Asks for the welcome and draws its first slide once before the page is there. */
export function WelcomeAhead() {
  const [banner] = useWelcomeBanner();
  const [slide] = readSlides(banner);
  return slide ? <BannersContentParser componentsData={slide} /> : null;
}
