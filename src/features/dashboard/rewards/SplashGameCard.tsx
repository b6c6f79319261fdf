import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { SplashGame } from '#/api/platform-layer/gamification-records';
import { usePromotions } from '#/api/platform-layer/use-promotions';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { translate, translateServed } from '#/core/translation/i18n';
import { FALLBACK_IMAGE } from '#/features/lobby/entry';
import { Button } from '#/ui/buttons/Button';
import { CardTemplate } from '#/ui/cards/CardTemplate';
import { CARD_TEMPLATE_SIZES, CardVariant } from '#/ui/cards/card-settings';
import { expiryBadge } from '#/ui/cards/expiry-badge';
import { promotionTarget } from '#/ui/cards/promotion-target';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { optimisticSplashGameUpdate } from './remove-reward';

interface Props {
  splashGame: SplashGame;
  cardHeight?: number;
  style?: StyleProp<ViewStyle>;
}

/** A short game of the operator's that the player may play for a prize. */
export function SplashGameCard({ splashGame, cardHeight, style }: Props) {
  const { id, name, type, description, thumbnail, participants = 0 } = splashGame;
  const promotion = usePromotions().data?.find((one) => one.id === splashGame.promotion);
  return (
    <CardTemplate
      testID="SplashGameCard"
      variant={CardVariant.SplashGame}
      label={type && translateServed(`games.splashTechType${type}`)}
      thumbnailProps={{
        imgSrc: thumbnail || FALLBACK_IMAGE,
        badgeTopRight: promotion && {
          onPress: () => RootNavigation.open(promotionTarget(promotion.id, promotion.name)),
        },
        badgeBottomLeft: expiryBadge(splashGame.expiresAt, () => optimisticSplashGameUpdate(id)),
        badgeBottomRight: { text: `${participants} ${translate('labels.players')}` },
      }}
      title={name}
      descriptionContent={
        description ? (
          <Text numberOfLines={CARD_TEMPLATE_SIZES.DESCRIPTION_LINES} style={styles.description}>
            {description}
          </Text>
        ) : null
      }
      bottomContent={
        <Button
          size="sm"
          title={translate('generic.playNow')}
          onPress={() => RootNavigation.navigate('SplashGameModal', { id, title: name })}
        />
      }
      cardHeight={cardHeight}
      style={style}
    />
  );
}

const styles = StyleSheet.create({
  description: {
    fontSize: CARD_TEMPLATE_SIZES.CARD_TOP_FONT_SIZE,
    lineHeight: scale(17),
    fontWeight: '500',
    color: AppColors.textPrimary,
  },
});
