import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Cashback } from '#/api/platform-layer/rewards';
import { ELEMENT_ID, ELEMENTS_CATEGORY } from '#/constants/tracking';
import { trackElement } from '#/core/events/track-element';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import { selectCashbackMaxAmount, selectDashboardCardsConfig } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { formatCurrency } from '#/core/translation/currency';
import { getTranslationsByKey, translate } from '#/core/translation/i18n';
import { FALLBACK_IMAGE } from '#/features/lobby/entry';
import { BrandIcon } from '#/icons/BrandIcon';
import { Button } from '#/ui/buttons/Button';
import { showBonusTerms } from '#/ui/cards/bonus-texts';
import { CardTemplate } from '#/ui/cards/CardTemplate';
import { CARD_TEMPLATE_SIZES, CardVariant } from '#/ui/cards/card-settings';
import { ExpiryWatcher, expiryBadge } from '#/ui/cards/expiry-badge';
import { stripHtml } from '#/ui/html/strip-html';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { getAmountSize, getCashbackAmount, getCashbackDeadline } from './cashback';
import { optimisticCashbackUpdate } from './remove-reward';
import { useCashbackActions } from './use-cashback-actions';

interface Props {
  cashback: Cashback;
  cardHeight?: number;
  style?: StyleProp<ViewStyle>;
}

/** Money that comes back to the player: how much, how long, and what there is to do for it. */
export function CashbackCard({ cashback, cardHeight, style }: Props) {
  const { optInRequired, optinAt, terms, type } = cashback;
  const isWaiting = Boolean(optInRequired && optinAt);
  const deadline = getCashbackDeadline(optInRequired ? cashback.expiresAt : cashback.claimExpiresAt);
  const isTimeShown = !optInRequired || Boolean(optinAt);
  const leave = () => optimisticCashbackUpdate(cashback);
  const pictures = useAppSelector(selectDashboardCardsConfig)?.[CardVariant.Cashback];
  const label = getTranslationsByKey(`games.splashTechType${type}`);

  const explain = () => {
    showBonusTerms(terms ?? '');
    trackElement(ELEMENTS_CATEGORY.DASHBOARD, ELEMENT_ID.CASHBACK_CARD_INFO);
  };
  return (
    <CardTemplate
      testID="CashbackCard"
      variant={CardVariant.Cashback}
      label={typeof label === 'string' ? label : undefined}
      title={cashback.title || cashback.name}
      descriptionContent={
        <>
          <Text numberOfLines={CARD_TEMPLATE_SIZES.DESCRIPTION_LINES} style={styles.text}>
            {stripHtml(cashback.content)}
          </Text>
          {deadline && !isTimeShown ? <ExpiryWatcher expiresAt={deadline} onExpired={leave} /> : null}
        </>
      }
      topContent={optInRequired ? undefined : <Status cashback={cashback} />}
      bottomContent={isWaiting ? <Status cashback={cashback} /> : <Action cashback={cashback} />}
      thumbnailProps={{
        imgSrc: pictures?.card_thumbnail_fallback?.src || FALLBACK_IMAGE,
        badgeTopRight: optInRequired && !optinAt && terms ? { onPress: explain } : undefined,
        badgeBottomLeft: isTimeShown ? expiryBadge(deadline, leave) : undefined,
      }}
      cardHeight={cardHeight}
      style={style}
    />
  );
}

function Status({ cashback }: { cashback: Cashback }) {
  const symbol = useUserCurrencySymbol();
  const max = useAppSelector(selectCashbackMaxAmount);
  const amount = formatCurrency(getCashbackAmount(cashback, max), symbol);
  return (
    <View style={styles.status}>
      <BrandIcon name="Gift" size={scale(22)} color={AppColors.secondary} />
      <Text numberOfLines={2} style={[styles.text, styles.fill]}>
        {translate('cashback.cashbackStatusInfo')}
      </Text>
      <View style={styles.pill}>
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[styles.amount, { fontSize: getAmountSize(amount) }]}
        >
          {amount}
        </Text>
      </View>
    </View>
  );
}

/** Joining comes first; what is paid out by itself needs no button. */
function Action({ cashback }: { cashback: Cashback }) {
  const { optInRequired, instantClaim, isClaimableOfferValid } = cashback;
  const { isLoading, claim, join } = useCashbackActions(cashback);
  if (!optInRequired && !instantClaim && isClaimableOfferValid) {
    return (
      <Text numberOfLines={2} style={styles.text}>
        {translate('cashback.cashbackInfoMessage')}
      </Text>
    );
  }
  return (
    <Button
      size="sm"
      title={translate(optInRequired ? 'cashback.activateCashback' : 'cashback.claimCashback')}
      loading={isLoading}
      onPress={optInRequired ? join : claim}
    />
  );
}

const styles = StyleSheet.create({
  text: { fontSize: scale(13), lineHeight: scale(17), fontWeight: '500', color: AppColors.textPrimary },
  fill: { flex: 1 },
  status: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  pill: {
    maxWidth: scale(80),
    padding: scale(8),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.card,
  },
  amount: { fontWeight: '700', color: AppColors.white },
});
