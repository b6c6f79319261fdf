import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { askAfterEnd } from '#/api/platform-layer/ended';
import type { Raffle } from '#/api/platform-layer/gamification-records';
import { usePromotions } from '#/api/platform-layer/use-promotions';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { useRaffleConfig } from '#/core/static-config/hooks';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { CardTemplate } from '#/ui/cards/CardTemplate';
import { CARD_TEMPLATE_SIZES, CardVariant } from '#/ui/cards/card-settings';
import { expiryBadge } from '#/ui/cards/expiry-badge';
import { promotionTarget } from '#/ui/cards/promotion-target';
import { AppColors, BrandPalette } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { getActiveBoosters, getBoosterOperator } from './boosters';
import { RaffleProgress } from './RaffleProgress';
import { useRaffleOptIn } from './use-raffle-opt-in';

interface Props {
  raffle: Raffle;
  style?: StyleProp<ViewStyle>;
  /** Where the raffle's own promotion is being read. */
  hideReadMoreComponents?: boolean;
}

/** A prize draw: what it is, what counts more at the moment, and the way in or the player's own tickets. */
export function RaffleCard({ raffle, style, hideReadMoreComponents = false }: Props) {
  const defaultImage = useRaffleConfig().data?.default_image?.src;
  const promotion = usePromotions().data?.find(({ id }) => id === raffle.promotion);
  const [joinRaffle, { isLoading }] = useRaffleOptIn(raffle);
  const activeBoosters = getActiveBoosters(raffle);

  const readMore =
    promotion && !hideReadMoreComponents
      ? () => RootNavigation.open(promotionTarget(promotion.id, promotion.name))
      : undefined;

  async function join() {
    const outcome = await joinRaffle();
    if (outcome === 'failed') {
      Toast.error({ message: translate('errors.rafflesClaimFailed', { name: raffle.name }) });
    } else if (outcome === 'unknown') {
      Toast.error({ message: translate('errors.optInOutcomeUnknown', { name: raffle.name }) });
    }
  }

  const takesPart = raffle.hasOptedIn || raffle.isOptInRequired === false;
  return (
    <CardTemplate
      testID="RaffleCard-root"
      variant={CardVariant.Raffle}
      backgroundColor={AppColors.primary}
      dividerColor={AppColors.dividerDark}
      label={translate('labels.luckyDraw')}
      title={raffle.name}
      thumbnailProps={{
        imgSrc: raffle.thumbnail || defaultImage,
        badgeTopRight: readMore && { onPress: readMore },
        badgeBottomLeft: expiryBadge(raffle.expiresAt, () => askAfterEnd('RAFFLES')),
        badgeBottomRight: { text: `${raffle.optedInPlayers ?? 0} ${translate('labels.players')}` },
      }}
      descriptionContent={<Boosters title={raffle.name} boosters={activeBoosters} />}
      bottomContent={
        takesPart ? (
          <RaffleProgress raffle={raffle} activeBoosters={activeBoosters} />
        ) : (
          <View style={styles.buttons}>
            <Button
              size="sm"
              color="primary"
              testID="RaffleJoinDraw-btn"
              title={translate('generic.joinDraw')}
              loading={isLoading}
              onPress={join}
              containerStyle={styles.button}
              buttonStyle={styles.closeLabel}
              titleStyle={styles.buttonText}
            />
            {readMore ? (
              <Button
                size="sm"
                color="secondary"
                testID="RaffleReadMore-btn"
                title={translate('generic.readMore')}
                onPress={readMore}
                containerStyle={styles.button}
                buttonStyle={styles.closeLabel}
                titleStyle={styles.buttonText}
              />
            ) : null}
          </View>
        )
      }
      style={style}
    />
  );
}

function Boosters({ title, boosters }: { title: string; boosters: ReturnType<typeof getActiveBoosters> }) {
  if (!boosters.length) return <Text style={styles.text}>{translate('raffles.noGameBoosters')}</Text>;
  const explain = () => RootNavigation.navigate('RaffleInfoModal', { title, boosters });
  return (
    <View style={styles.boosters}>
      <Text style={styles.text}>{translate('raffles.gameBoostersTitle')}</Text>
      <Touchable accessibilityLabel={translate('raffles.booster.modal.header')} hitSlop={9} onPress={explain}>
        <BrandIcon name="Question" size={scale(26)} color={BrandPalette.black} />
      </Touchable>
      {boosters.map((booster, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a booster has no other identity.
        <Touchable key={position} hitSlop={9} onPress={explain} style={styles.chip}>
          <Text style={styles.chipText}>{getBoosterOperator(booster).operator}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  text: {
    fontSize: CARD_TEMPLATE_SIZES.CARD_TOP_FONT_SIZE,
    lineHeight: CARD_TEMPLATE_SIZES.CARD_TOP_LINE_HEIGHT,
    fontWeight: '500',
  },
  boosters: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: scale(6) },
  chip: {
    justifyContent: 'center',
    minHeight: scale(24),
    paddingHorizontal: scale(8),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: BrandPalette.black,
  },
  chipText: { fontSize: scale(12), fontWeight: '700', color: AppColors.textTertiary },
  buttons: { flexDirection: 'row', gap: scale(8) },
  button: { flex: 1 },
  /** Two buttons share a narrow card. */
  closeLabel: { paddingHorizontal: scale(4) },
  buttonText: { fontSize: scale(13) },
});
