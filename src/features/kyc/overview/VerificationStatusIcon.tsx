import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { KYC_STATUS, type KycStatus } from '#/constants/bonuses';
import { BrandIcon } from '#/icons/BrandIcon';
import { Skeleton } from '#/ui/skeletons/Skeleton';
import { AppColors, BrandPalette } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

const DEFAULT_SIZE = scale(40);
const FADE = 400;

const GLYPHS: Partial<Record<KycStatus, string>> = {
  [KYC_STATUS.NEW]: 'Check',
  [KYC_STATUS.VERIFIED]: 'Check',
  [KYC_STATUS.PENDING]: 'Clock',
  [KYC_STATUS.FAILED]: 'Arrow-Right',
  [KYC_STATUS.EXPIRED]: 'Arrow-Right',
  [KYC_STATUS.REQUESTED]: 'Arrow-Right',
};

const FILLS: Partial<Record<KycStatus, string>> = {
  [KYC_STATUS.VERIFIED]: BrandPalette.green,
  [KYC_STATUS.PENDING]: AppColors.gray,
};

interface Props {
  loading?: boolean;
  status?: KycStatus;
  size?: number;
  /** Of the glyph and the ring. */
  color?: string;
  /** Only the ring has the colour of the status. */
  preferOutlineIcon?: boolean;
}

/** Where the documents of one kind stand, as a round badge. */
export function VerificationStatusIcon({
  loading = false,
  status,
  size = DEFAULT_SIZE,
  color,
  preferOutlineIcon = false,
}: Props) {
  const circle = { width: size, height: size, borderRadius: size / 2 };
  const fill = (status && FILLS[status]) ?? AppColors.backgroundSecondary;
  return (
    <View style={circle}>
      {loading ? (
        <Animated.View exiting={FadeOut.duration(FADE)} style={StyleSheet.absoluteFill}>
          <Skeleton
            width={size}
            height={size}
            borderRadius={size / 2}
            highlightColor={AppColors.skeletonHighlightColor}
          />
        </Animated.View>
      ) : (
        <Animated.View
          entering={FadeIn.duration(FADE)}
          style={[
            styles.disc,
            circle,
            { borderColor: color ?? fill, backgroundColor: preferOutlineIcon ? AppColors.background : fill },
          ]}
        >
          <BrandIcon
            name={(status && GLYPHS[status]) ?? 'Cross'}
            size={Math.floor(size / 2)}
            color={color ?? AppColors.white}
          />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
});
