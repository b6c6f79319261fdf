import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Bonus } from '#/api/platform-layer/bonus';
import { usePromotions } from '#/api/platform-layer/use-promotions';
import { ELEMENT_ID, ELEMENTS_CATEGORY } from '#/constants/tracking';
import { trackElement } from '#/core/events/track-element';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { translate } from '#/core/translation/i18n';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { getBonusTexts, showBonusTerms } from './bonus-texts';
import { CardTemplate } from './CardTemplate';
import { CardVariant, CARD_TEMPLATE_SIZES as SIZES } from './card-settings';
import { promotionTarget } from './promotion-target';

interface Props {
  bonus: Bonus;
  cardHeight?: number;
  /** The way to claim the bonus, where there is one. */
  bottomContent?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A reward of the player's, with the way to its terms and to the promotion that it belongs to. */
export function BonusCard({ bonus, cardHeight, bottomContent, style }: Props) {
  const { label, title, terms } = getBonusTexts(bonus);
  const promotion = usePromotions().data?.find(({ id }) => id === bonus.promotion);

  const explain = () => {
    if (promotion) {
      RootNavigation.open(promotionTarget(promotion.id, promotion.name));
    } else if (terms) {
      showBonusTerms(terms);
    }
    trackElement(ELEMENTS_CATEGORY.DASHBOARD, ELEMENT_ID.REWARD_CARD_INFO);
  };

  return (
    <CardTemplate
      testID="BonusCard-root"
      variant={CardVariant.Bonus}
      label={label}
      thumbnailProps={{
        imgSrc: bonus.image,
        badgeTopRight: promotion || terms ? { testID: 'RewardInfoButton', onPress: explain } : undefined,
      }}
      title={title}
      descriptionContent={
        <>
          <View style={styles.description}>
            <RenderHTML html={bonus.snippet.description} baseStyle={styles.text} tagsStyles={TAGS} />
          </View>
          {promotion && terms ? (
            <Text
              accessibilityRole="link"
              onPress={() => showBonusTerms(terms)}
              style={[styles.text, styles.terms]}
            >
              {translate('generic.termsAndConditions')}
            </Text>
          ) : null}
        </>
      }
      bottomContent={bottomContent}
      dividerColor={AppColors.dividerDark}
      cardHeight={cardHeight}
      style={style}
    />
  );
}

const LINE_HEIGHT = SIZES.CARD_TOP_LINE_HEIGHT - scale(1);

const styles = StyleSheet.create({
  /** Whole lines, as many as fit between a title of two lines and the way to the terms. */
  description: { flexShrink: 1, overflow: 'hidden', maxHeight: 7 * LINE_HEIGHT },
  text: {
    fontSize: SIZES.CARD_TOP_FONT_SIZE - scale(2),
    lineHeight: LINE_HEIGHT,
    fontWeight: '500',
    color: AppColors.textPrimary,
  },
  terms: { flexShrink: 0, textDecorationLine: 'underline' },
});

const paragraph = { ...StyleSheet.flatten(styles.text), marginBottom: 0 };
const list = { ...paragraph, marginLeft: scale(4) };
const TAGS = { p: paragraph, li: paragraph, ol: list, ul: list };
