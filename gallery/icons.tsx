import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { BrandIcon } from '#/icons/BrandIcon';
import { EvilIcons } from '#/icons/EvilIcons';
import { FeatherIcon } from '#/icons/FeatherIcon';
import { SVGS } from '#/icons/svgs';
import selection from '#/icons/zevlora.glyphs.json';
import { AppColors } from '#/ui/theme/colors';

export const title = 'Icons and pictures';
export const group = 'Foundations';
export const caption = 'The glyphs of the icon font and the drawn illustrations';

const glyphs = selection.icons.map(({ properties }) => properties.name);
const LIGHT_PICTURES = /^(Burst|Diamond|Dock|GcbLogo|GiftCardWhite|JackpotLogo|Star|Timer|Undock|.*Yellow)$/;

export function Example() {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {glyphs.map((name) => (
        <View key={name} style={[styles.cell, styles.dark]}>
          <BrandIcon name={name} color={AppColors.primary} />
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
      <View style={[styles.cell, styles.dark]}>
        <FeatherIcon name="cloud-off" size={22} color={AppColors.primary} />
        <Text style={styles.name}>FeatherIcon</Text>
      </View>
      <View style={[styles.cell, styles.dark]}>
        <EvilIcons name="location" size={30} color={AppColors.primary} />
        <Text style={styles.name}>EvilIcons</Text>
      </View>
      {Object.entries(SVGS).map(([name, xml = null]) => (
        <View key={name} style={[styles.cell, styles.picture, LIGHT_PICTURES.test(name) && styles.dark]}>
          <SvgXml xml={xml} {...(name === 'BottomWaves' && { width: 150, height: 44 })} style={styles.svg} />
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, padding: 8 },
  cell: {
    width: 92,
    height: 64,
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 8,
    backgroundColor: AppColors.white,
  },
  picture: { width: 148, height: 170 },
  dark: { backgroundColor: AppColors.black },
  svg: { maxWidth: '100%' },
  name: { color: AppColors.gray, fontSize: 9 },
});
