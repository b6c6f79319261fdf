import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LEGISLATIONS } from '#/constants/legislations';
import { LegislationLogo, LegislationLogoVariant, LegislationSelector } from '#/features/legislation/entry';
import { BRAND_LOGO_HEIGHT } from '#/icons/BrandLogo';
import { SystemBars } from '#/platform/system-bars';
import { scale } from '#/ui/theme/sizes';
import { PromoBanners } from './PromoBanners';

/** The first thing a visitor sees: the market's welcome. */
export function HomeScreen() {
  const underBrand = { top: useSafeAreaInsets().top + BRAND_LOGO_HEIGHT };
  return (
    <View testID="HomeScreen" style={styles.screen}>
      <LegislationSelector legislationsList={licencesWithLogos}>
        <LegislationLogo
          variant={LegislationLogoVariant.IGO}
          style={[styles.logo, styles.right, underBrand]}
        />
        <LegislationLogo
          variant={LegislationLogoVariant.OCSE}
          style={[styles.logo, styles.left, underBrand]}
        />
      </LegislationSelector>
      <PromoBanners />
      <SystemBars style={bars} />
    </View>
  );
}

const licencesWithLogos = [LEGISLATIONS.ONTARIO];
const bars = { statusBar: 'dark', navigationBar: 'light' } as const;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  logo: { position: 'absolute', zIndex: 20, width: scale(44), height: scale(44) },
  right: { right: scale(25) },
  left: { left: scale(25) },
});
