/*
 * Draws one bonus as a choice: label, title and picture inside the pressable row, and a link to
 * the terms beneath it. The texts come from getBonusTexts, and without a label or terms that part
 * is left out. The tile is told whether it is selected and hands its bonus back when pressed. The
 * terms go in as the footer, outside the row, so reading them does not select the bonus.
 */
import { StyleSheet, View } from 'react-native';
import type { Bonus } from '#/api/platform-layer/bonus';
import { translate } from '#/core/translation/i18n';
import { getBonusTexts, showBonusTerms } from '#/ui/cards/bonus-texts';
import { ImgIx } from '#/ui/images/ImgIx';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, moderateScale, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { ChoiceTile } from './ChoiceTile';

/**
 * The size is set here and not taken from the image, so the tiles look alike; "cover" crops what
 * does not fit.
 */
const THUMBNAIL = { width: moderateScale(80, 0.3), height: moderateScale(98, 0.3) };

interface Props {
  /**
   * An empty image counts as none, and the fallback is shown in its place.
   */
  bonus: Bonus;
  isSelected: boolean;
  /**
   * Gets the whole bonus back, so a list can give the same function to its tiles.
   */
  onSelectBonus: (bonus: Bonus) => void;
  /** For a bonus without a picture of its own. */
  fallbackImage?: string;
}

export function BonusTile({ bonus, isSelected, onSelectBonus, fallbackImage }: Props) {
  // An empty label has to drop the pill as well, whose padding and background would otherwise show
  // as a coloured spot.
  const { label, title, terms } = getBonusTexts(bonus);

  return (
    <ChoiceTile
      isChecked={isSelected}
      onPress={() => onSelectBonus(bonus)}
      footer={
        terms ? (
          <Text accessibilityRole="link" onPress={() => showBonusTerms(terms)} style={styles.terms}>
            {translate('generic.termsAndConditions')}
          </Text>
        ) : null
      }
    >
      <View style={styles.column}>
        {label !== '' && (
          <View style={styles.pill}>
            <Text numberOfLines={1} style={styles.label}>
              {label}
            </Text>
          </View>
        )}
        <Text numberOfLines={2} style={styles.text}>
          {title}
        </Text>
      </View>
      <ImgIx
        src={bonus.image || fallbackImage}
        {...THUMBNAIL}
        resizeMode="cover"
        thumbnailCoeff={0.08}
        waitForThumbLoad
        containerStyle={styles.picture}
      />
    </ChoiceTile>
  );
}

/**
 * The 48 before the terms is the sum of measures in ChoiceTile: 12 of padding, 20 of radio button
 * and 16 of gap. Change one there and this has to follow. The negative top margin draws the link
 * up into the row's bottom padding of 12.
 */
const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'flex-start',
    justifyContent: 'center',
    gap: scale(6),
  },
  pill: {
    maxWidth: '100%',
    paddingVertical: scale(3),
    paddingHorizontal: scale(8),
    borderRadius: scale(10),
    backgroundColor: AppColors.secondary,
  },
  label: { fontSize: scale(11), fontWeight: '600', color: AppColors.textSecondary },
  text: { fontSize: scale(13), lineHeight: scale(16), fontWeight: '500', color: AppColors.textPrimary },
  terms: {
    alignSelf: 'flex-start',
    paddingVertical: scale(6),
    // In line with the texts above.
    marginLeft: scale(48),
    marginTop: scale(-10),
    marginBottom: scale(6),
    fontSize: scale(11),
    fontWeight: '500',
    textDecorationLine: 'underline',
    color: AppColors.textPrimary,
  },
  picture: { borderRadius: DEFAULT_BORDER_RADIUS, overflow: 'hidden' },
});
