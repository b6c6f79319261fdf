import type { LinearGradientProps } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { AppColors } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { CardLabel } from './CardLabels';
import { CardThumbnail, type CardThumbnailProps, CoveringImage } from './CardThumbnail';
import { CardVariant, CARD_TEMPLATE_SIZES as SIZES } from './card-settings';
import { useDashboardCardsConfig } from './use-dashboard-cards-config';

interface Props {
  variant?: CardVariant;
  backgroundColor?: string;
  cardHeight?: number;
  gradientColors?: LinearGradientProps['colors'] | null;
  label?: string;
  labelTextColor?: string;
  thumbnailProps?: Omit<CardThumbnailProps, 'backgroundColor'>;
  /** Stands above the title. */
  tagTitle?: string;
  title?: string;
  titleTextColor?: string;
  /** Takes the place of all texts. */
  topContent?: ReactNode;
  descriptionContent?: ReactNode;
  /** The buttons. */
  bottomContent?: ReactNode;
  dividerColor?: string;
  /** Leaves out the operator's background picture. */
  useBackgroundColor?: boolean;
  useBackgroundBlur?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The one layout of promotion, reward and raffle cards: a picture and texts above, buttons below. */
export function CardTemplate({
  variant = CardVariant.Promotion,
  backgroundColor = SIZES.CARD_COLOR,
  cardHeight = SIZES.CARD_HEIGHT,
  gradientColors,
  label,
  labelTextColor,
  thumbnailProps,
  tagTitle,
  title,
  titleTextColor,
  topContent,
  descriptionContent,
  bottomContent,
  dividerColor = AppColors.divider,
  useBackgroundColor = false,
  useBackgroundBlur = false,
  onPress,
  style,
  testID,
}: Props) {
  const pictures = useDashboardCardsConfig()?.[variant];
  const hasTexts = Boolean(descriptionContent || bottomContent || title || topContent || tagTitle);

  const content = (
    <>
      {gradientColors && (
        <LinearGradient
          colors={gradientColors}
          start={{ x: 0.5, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      )}
      {!useBackgroundColor && <CoveringImage src={pictures?.card_background_image?.src} />}
      <View
        style={[
          styles.column,
          { height: cardHeight, maxHeight: cardHeight, paddingBottom: hasTexts ? SIZES.BOTTOM_PADDING : 0 },
        ]}
      >
        <View style={styles.top}>
          <CardThumbnail
            {...thumbnailProps}
            imgSrc={thumbnailProps?.imgSrc || pictures?.card_thumbnail_fallback?.src}
            backgroundColor={backgroundColor}
          />
          <View style={styles.texts}>
            {topContent ?? (
              <View style={styles.textColumn}>
                {tagTitle ? (
                  <Text numberOfLines={1} style={styles.tagTitle}>
                    {tagTitle}
                  </Text>
                ) : null}
                {title ? (
                  <Text
                    accessibilityRole="header"
                    numberOfLines={2}
                    style={[styles.title, titleTextColor ? { color: titleTextColor } : undefined]}
                  >
                    {title}
                  </Text>
                ) : null}
                {descriptionContent ? <View style={styles.description}>{descriptionContent}</View> : null}
              </View>
            )}
          </View>
        </View>
        {bottomContent ? (
          <View style={styles.bottom}>
            <Divider color={dividerColor} />
            <View style={[styles.actions, useBackgroundBlur && styles.closeActions]}>{bottomContent}</View>
          </View>
        ) : null}
      </View>
      {label ? (
        <CardLabel text={label} textColor={labelTextColor} style={[styles.label, { backgroundColor }]} />
      ) : null}
    </>
  );

  const card = [styles.card, { backgroundColor }, style];
  // To a screen reader a card with buttons is no button itself: it would hide them.
  const role = bottomContent ? ({ accessible: false, accessibilityRole: 'none' } as const) : undefined;
  return onPress ? (
    <Touchable {...role} testID={testID} onPress={onPress} style={card}>
      {content}
    </Touchable>
  ) : (
    <View testID={testID} style={card}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: DEFAULT_BORDER_RADIUS },
  column: {
    justifyContent: 'space-between',
    paddingTop: SIZES.TOP_PADDING,
    paddingHorizontal: SIZES.HORIZONTAL_PADDING,
  },
  top: { flexGrow: 1, flexShrink: 1, flexBasis: SIZES.CARD_TOP_HEIGHT },
  texts: {
    maxHeight: SIZES.CARD_TOP_TEXT_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    overflow: 'hidden',
    paddingTop: SIZES.TOP_PADDING,
    marginHorizontal: SIZES.HORIZONTAL_OFFSET,
  },
  /** Where the texts do not fit, the description gives way, never the title. */
  textColumn: {
    flex: 1,
    maxHeight: SIZES.CARD_TOP_TEXT_HEIGHT - SIZES.TOP_PADDING,
    gap: SIZES.CARD_TOP_ROW_GAP,
  },
  tagTitle: {
    flexShrink: 0,
    fontSize: SIZES.CARD_TOP_FONT_SIZE - scale(2),
    lineHeight: SIZES.CARD_TOP_LINE_HEIGHT,
    fontWeight: '700',
    color: AppColors.textTertiary,
  },
  title: {
    flexShrink: 0,
    fontSize: SIZES.CARD_TITLE_FONT_SIZE,
    lineHeight: SIZES.CARD_TITLE_LINE_HEIGHT,
    fontWeight: '800',
    color: AppColors.textPrimary,
  },
  description: { flexShrink: 1, overflow: 'hidden', paddingTop: SIZES.TOP_PADDING / 4 },
  bottom: {
    height: SIZES.CARD_BOTTOM_HEIGHT,
    paddingTop: SIZES.TOP_PADDING,
    marginHorizontal: SIZES.HORIZONTAL_OFFSET,
  },
  actions: { flex: 1, justifyContent: 'center', paddingTop: SIZES.TOP_PADDING },
  closeActions: { paddingTop: 0, backgroundColor: 'transparent' },
  label: { position: 'absolute', top: 0, left: 0 },
});
