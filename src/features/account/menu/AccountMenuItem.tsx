import { StyleSheet, View } from 'react-native';
import Animated, { LinearTransition, SlideInLeft } from 'react-native-reanimated';
import { selectLegislation } from '#/core/localisation/selectors';
import { useNavigation } from '#/core/navigation/use-navigation';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { circleOut } from '#/ui/animations/easings';
import { VerificationAlert } from '#/ui/badges/VerificationAlert';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import type { MenuItem } from './menu-items';

const STAGGER = 100;

interface Props {
  menuItem: MenuItem;
  index?: number;
}

export function AccountMenuItem({ menuItem, index = 1 }: Props) {
  const navigation = useNavigation();
  const legislation = useAppSelector(selectLegislation);
  const { titleKey, description, icon, hasVerificationAlert, screen, legislationsRequired } = menuItem;
  if (legislationsRequired && !legislationsRequired.some((one) => one === legislation)) return null;

  return (
    <Animated.View
      entering={SlideInLeft.delay(index * STAGGER)
        .duration(400)
        .easing(circleOut)}
      layout={LinearTransition.springify()}
    >
      {index > 0 && <Divider width={scale(1)} style={styles.divider} />}
      <Touchable
        testID={`AccountMenu-${screen}-item`}
        onPress={() => navigation.navigate('AccountStack', { screen })}
        style={styles.item}
      >
        <View style={styles.heading}>
          <View>
            <BrandIcon name={icon} size={scale(22)} color={AppColors.textPrimary} />
            {hasVerificationAlert && <VerificationAlert />}
          </View>
          <Text style={styles.title}>{translate(titleKey)}</Text>
        </View>
        <Text style={styles.description}>{translate(description)}</Text>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  divider: { marginHorizontal: DEFAULT_HORIZONTAL_PADDING },
  item: { gap: scale(4), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingVertical: scale(16) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  title: { flexShrink: 1, fontSize: scale(17), fontWeight: '700', color: AppColors.textPrimary },
  description: { paddingLeft: scale(34), fontSize: scale(14), color: AppColors.darkGray },
});
