import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Promotion } from '#/api/platform-layer/promotion-choice';
import { ELEMENT_ID, ELEMENTS_CATEGORY } from '#/constants/tracking';
import { trackElement } from '#/core/events/track-element';
import { followLink } from '#/core/navigation/follow-link';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { withEnteringAnimation } from '#/ui/animations/with-animation';
import { Button } from '#/ui/buttons/Button';
import { CardTemplate } from '#/ui/cards/CardTemplate';
import { CARD_TEMPLATE_SIZES, CardVariant } from '#/ui/cards/card-settings';
import { promotionTarget } from '#/ui/cards/promotion-target';
import { ContentBoundary } from '#/ui/errors/ContentBoundary';
import { stripHtml } from '#/ui/html/strip-html';
import { AppColors, alpha } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { getMainCta, getStatusText } from './card-texts';

const PROMOTION_CARD_SETTINGS = {
  BG_COLOR: AppColors.card,
  LABEL_COLOR: AppColors.textTertiary,
  TITLE_COLOR: AppColors.white,
};

interface Props {
  promotion: Promotion;
  style?: StyleProp<ViewStyle>;
}

/** A promotion in a list: what it is about, its main button, and the way to its page. */
export const PromotionCard = (props: Props) => (
  <ContentBoundary name={`promotion ${props.promotion.id}`}>
    <Card {...props} />
  </ContentBoundary>
);

function Card({ promotion, style }: Props) {
  const { open } = useNavigation();
  const { name, slug, id, image, caption } = promotion;
  const cta = getMainCta(promotion.ctas);
  const description = stripHtml(promotion.description);
  const openPage = () => open(promotionTarget(slug ?? id, name));

  return withEnteringAnimation(
    <CardTemplate
      testID={`PromotionCard-${slug ?? id}`}
      variant={CardVariant.Promotion}
      backgroundColor={PROMOTION_CARD_SETTINGS.BG_COLOR}
      label={caption}
      labelTextColor={PROMOTION_CARD_SETTINGS.LABEL_COLOR}
      thumbnailProps={{ imgSrc: image?.mobile || image?.desktop }}
      tagTitle={getStatusText(promotion)}
      title={stripHtml(promotion.title)}
      titleTextColor={PROMOTION_CARD_SETTINGS.TITLE_COLOR}
      descriptionContent={
        description ? (
          <Text numberOfLines={2} style={styles.description}>
            {description}
          </Text>
        ) : null
      }
      bottomContent={
        <View style={styles.buttons}>
          {cta.text ? (
            <Button
              size="sm"
              color="accent"
              title={cta.text}
              onPress={() => followCta(cta.link)}
              containerStyle={styles.button}
            />
          ) : null}
          <Button
            size="sm"
            title={translate('generic.readMore')}
            accessibilityLabel={`${translate('generic.readMore')}: ${name ?? ''}`}
            onPress={openPage}
            containerStyle={styles.button}
            buttonStyle={styles.readMore}
            titleStyle={styles.readMoreTitle}
          />
        </View>
      }
      useBackgroundBlur
      onPress={openPage}
      style={[styles.card, style]}
    />,
    { duration: 200, style: styles.animation },
  );
}

async function followCta(link: string): Promise<void> {
  const target = await followLink(link, { closesModals: true });
  if (target?.screen === 'CashierRouterModal') {
    trackElement(ELEMENTS_CATEGORY.PROMOTION, ELEMENT_ID.DEPOSIT_BUTTON);
  }
}

const styles = StyleSheet.create({
  animation: { flex: 0 },
  card: { width: '100%' },
  description: {
    fontSize: CARD_TEMPLATE_SIZES.CARD_TOP_FONT_SIZE,
    lineHeight: scale(17),
    fontWeight: '500',
    color: alpha(AppColors.white, 0.8),
  },
  buttons: { flexDirection: 'row', gap: scale(8) },
  button: { flex: 1 },
  readMore: { backgroundColor: alpha(AppColors.white, 0.1) },
  readMoreTitle: { color: AppColors.white },
});
