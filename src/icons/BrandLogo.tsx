import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SvgXml } from 'react-native-svg';
import { scale } from '#/ui/theme/sizes';
import { LogoHorizontalBlack } from './pictures';

/** The dark logo at the head of a full-screen page. */
export function BrandLogo() {
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ paddingTop: top, alignItems: 'center' }}>
      <SvgXml xml={LogoHorizontalBlack} width={scale(250)} height={scale(90)} />
    </View>
  );
}
