import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SvgXml } from 'react-native-svg';
import { scale } from '#/ui/theme/sizes';
import { LogoHorizontalBlack } from './pictures';

export const BRAND_LOGO_HEIGHT = scale(90);

/** The dark logo at the head of a full-screen page. */
export function BrandLogo() {
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ paddingTop: top, alignItems: 'center' }}>
      <SvgXml xml={LogoHorizontalBlack} width={scale(250)} height={BRAND_LOGO_HEIGHT} />
    </View>
  );
}
