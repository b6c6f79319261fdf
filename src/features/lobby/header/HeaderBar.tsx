import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LEGISLATIONS } from '#/constants/legislations';
import { translate } from '#/core/translation/i18n';
import { LegislationLogo, LegislationLogoVariant, LegislationSelector } from '#/features/legislation/entry';
import { HorizontalLogo } from '#/icons/HorizontalLogo';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { HEADER_BAR_HEIGHT } from './heights';

interface Props {
  leftIcon: ReactNode;
  onPress?: () => void;
}

/** What a visitor sees above the lobby. */
export const HeaderBar = ({ leftIcon, onPress }: Props) => (
  <View style={styles.bar}>
    <Touchable accessibilityLabel={translate('navigation.home')} onPress={onPress} style={styles.logo}>
      {leftIcon}
    </Touchable>
    <LegislationSelector legislationsList={[LEGISLATIONS.ONTARIO]}>
      <LegislationLogo variant={LegislationLogoVariant.IGO} displayRemoteImg style={styles.regulator} />
    </LegislationSelector>
  </View>
);

const HEIGHT = scale(27);

export const HeaderLogo = ({ size = HEIGHT }: { size?: number }) => <HorizontalLogo size={size} />;

const styles = StyleSheet.create({
  bar: {
    height: HEADER_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(7),
    backgroundColor: AppColors.backgroundSecondary,
  },
  logo: { flex: 1, height: '100%', justifyContent: 'center' },
  regulator: { width: scale(70), height: scale(70) },
});
