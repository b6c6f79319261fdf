import { StyleSheet, View } from 'react-native';
import type { BannerElement } from '#/api/platform-layer/promotions';
import { useWelcomeBanner } from '#/api/platform-layer/use-welcome-banner';
import { withTransition } from '#/ui/animations/with-animation';
import { ContentBoundary } from '#/ui/errors/ContentBoundary';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { TabBarOffset } from '#/ui/navigation/TabBarOffset';
import { BannerComponentsEnum, hasContent, readSlides, type TickerContent } from './banners/content';
import { Carousel } from './Carousel';
import { PromoBannerOld } from './PromoBannerOld';
import { PromoBannerSkeleton } from './PromoBannerSkeleton';
import { Ticker } from './ticker/Ticker';

export function PromoBanners() {
  const [banner, { isLoading }] = useWelcomeBanner();
  const elements = readSlides(banner);
  const slides = elements.filter(hasContent);
  if (!slides.length && !isLoading) return <PromoBannerOld />;
  return (
    <View style={styles.frame}>
      <LinearGradient style={StyleSheet.absoluteFill} />
      {withTransition(
        <PromoBannerSkeleton />,
        <View style={styles.content}>
          <Carousel slides={slides} />
          <BannerTicker elements={elements.flat()} />
        </View>,
        !slides.length || isLoading,
      )}
      <TabBarOffset />
    </View>
  );
}

/** One for all slides, from the first that brings one. */
function BannerTicker({ elements }: { elements: readonly BannerElement[] }) {
  const element = elements.find(({ type }) => type === BannerComponentsEnum.TickerComponent);
  return element ? (
    <ContentBoundary name={element.type}>
      <Ticker {...(element.content as TickerContent)} />
    </ContentBoundary>
  ) : null;
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: { flex: 1 },
});
