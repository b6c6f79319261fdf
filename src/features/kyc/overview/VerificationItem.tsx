import { View } from 'react-native';
import Animated, { css, SlideInLeft } from 'react-native-reanimated';
import { KYC_STATUS, type KycStatus } from '#/constants/bonuses';
import { lookup } from '#/constants/table';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { circleOut } from '#/ui/animations/easings';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_BORDER_WIDTH, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { KYC_CATEGORIES, type KYCMethod, StatusTranslationKeyMap } from '../vocabulary';
import { VerificationStatusIcon } from './VerificationStatusIcon';

const STAGGER = 80;

const RING_COLORS: Partial<Record<KycStatus, string>> = {
  [KYC_STATUS.FAILED]: AppColors.error,
  [KYC_STATUS.VERIFIED]: AppColors.backgroundSecondary,
};

interface Props {
  method: KYCMethod;
  status: KycStatus;
  /** The kind's place among all, shown or not. */
  index: number;
  isLoading: boolean;
}

export function VerificationItem({ method, status, index, isLoading }: Props) {
  const navigation = useNavigation();
  const { titleKey, icon } = KYC_CATEGORIES[method];
  const borderColor = isLoading ? AppColors.lightGray : (RING_COLORS[status] ?? AppColors.border);
  return (
    <Animated.View
      entering={SlideInLeft.delay(index * STAGGER)
        .duration(400)
        .easing(circleOut)}
    >
      <Touchable
        testID={`VerificationItem-${method}`}
        aria-busy={isLoading}
        onPress={() => {
          if (isLoading) return;
          navigation.navigate('AccountStack', { screen: 'KYCUploadingModal', params: { method } });
        }}
      >
        <Animated.View style={[styles.item, { borderColor }]}>
          <BrandIcon name={icon} size={scale(21)} color={AppColors.textPrimary} />
          <View style={styles.texts}>
            <Text style={styles.title}>{translate(titleKey)}</Text>
            <Text style={styles.status}>
              {isLoading ? '...' : translate(lookup(StatusTranslationKeyMap, status))}
            </Text>
          </View>
          <VerificationStatusIcon loading={isLoading} status={status} />
        </Animated.View>
      </Touchable>
    </Animated.View>
  );
}

const styles = css.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(14),
    padding: scale(14),
    borderWidth: DEFAULT_BORDER_WIDTH,
    borderRadius: DEFAULT_BORDER_RADIUS,
    transitionProperty: 'borderColor',
    transitionDuration: 300,
    transitionTimingFunction: 'ease-in-out',
  },
  texts: { flex: 1, gap: scale(2) },
  title: { fontSize: scale(15), fontWeight: '700', color: AppColors.textPrimary },
  status: { fontSize: scale(13), color: AppColors.darkGray },
});
