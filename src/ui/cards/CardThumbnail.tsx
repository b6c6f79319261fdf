import { StyleSheet, View } from 'react-native';
import { ImgIx } from '#/ui/images/ImgIx';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import {
  CardBottomLabel,
  type CardBottomLabelProps,
  CardInfoButton,
  type CardInfoButtonProps,
} from './CardLabels';
import { CARD_TEMPLATE_SIZES } from './card-settings';

export interface CardThumbnailProps {
  /** A path under the image host; without it only the placeholder shows. */
  imgSrc?: string;
  badgeTopRight?: CardInfoButtonProps;
  badgeBottomLeft?: CardBottomLabelProps;
  badgeBottomRight?: CardBottomLabelProps;
  /** Of the card around it. */
  backgroundColor?: string;
  /** Of the info badge, in place of the card's. */
  iconBackgroundColor?: string;
}

/** The picture of a card, with badges in its corners. It fills the space it is given. */
export function CardThumbnail({
  imgSrc,
  badgeTopRight,
  badgeBottomLeft,
  badgeBottomRight,
  backgroundColor = CARD_TEMPLATE_SIZES.CARD_COLOR,
  iconBackgroundColor = backgroundColor,
}: CardThumbnailProps) {
  return (
    <View style={styles.frame}>
      <CoveringImage src={imgSrc} />
      {badgeTopRight && (
        <CardInfoButton
          {...badgeTopRight}
          style={[styles.info, { backgroundColor: iconBackgroundColor }, badgeTopRight.style]}
        />
      )}
      {badgeBottomLeft && (
        <CardBottomLabel {...badgeBottomLeft} style={[styles.left, badgeBottomLeft.style]} />
      )}
      {badgeBottomRight && (
        <CardBottomLabel {...badgeBottomRight} style={[styles.right, badgeBottomRight.style]} />
      )}
    </View>
  );
}

/** Covers its parent, whatever the picture's proportions. */
export const CoveringImage = ({ src }: { src?: string }) => (
  <ImgIx
    aria-hidden
    src={src}
    resizeMode="cover"
    thumbnailCoeff={0.08}
    thumbnailBlur={13}
    waitForThumbLoad
    containerStyle={styles.cover}
  />
);

const ROUND = CARD_TEMPLATE_SIZES.BOTTOM_LABEL_BORDER_RADIUS_ROUND;
const badge = { position: 'absolute', backgroundColor: AppColors.thumbnailBackground } as const;

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.imagePlaceholderBackground,
  },
  cover: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%', maxHeight: '100%' },
  /** Far enough inside that a finger's room around it is not cut off at the picture's edge. */
  info: { position: 'absolute', top: scale(10), right: scale(10) },
  left: {
    ...badge,
    left: scale(6),
    bottom: scale(6),
    borderTopLeftRadius: ROUND,
    borderBottomLeftRadius: ROUND,
    borderTopRightRadius: DEFAULT_BORDER_RADIUS,
    borderBottomRightRadius: DEFAULT_BORDER_RADIUS,
  },
  right: { ...badge, right: scale(6), bottom: scale(6), borderRadius: DEFAULT_BORDER_RADIUS },
});
