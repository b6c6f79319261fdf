import { useWelcomeBanner } from '#/api/platform-layer/use-welcome-banner';
import { useIsBriteAuthFlow } from '#/core/remote-config/brite-auth-flow';
import { BankBox } from './BankBox';
import { BannersContentParser } from './banners/BannersContentParser';
import { readSlides } from './banners/content';

/** Asks for the welcome and draws its first slide once before the page is there. */
export function WelcomeAhead() {
  const [banner] = useWelcomeBanner();
  const { isBriteAuthFlow } = useIsBriteAuthFlow();
  const [slide] = readSlides(banner);
  if (!slide) return null;
  return (
    <>
      <BannersContentParser componentsData={slide} />
      {isBriteAuthFlow && <BankBox elements={slide} />}
    </>
  );
}
