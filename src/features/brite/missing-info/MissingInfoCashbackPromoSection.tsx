/*
 * Draws a cashback promotion as a card: a picture at the back, a colour gradient over it, and on
 * top a small label and a call to action. The picture comes from the remote configuration and the
 * texts from the translations, so the card takes no props.
 */
import { StyleSheet, View } from 'react-native';
import { selectBriteMissingDetailsCashbackConfig } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { FALLBACK_IMAGE } from '#/features/lobby/entry';
import { ImgIx } from '#/ui/images/ImgIx';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

/** Keeps the texts readable on any picture. */
const OVERLAY_CARD = [AppColors.yellow, alpha(AppColors.yellow, 0)] as const;
/**
 * Shared by the card and its picture, so that the picture fills the card exactly.
 */
const CARD_HEIGHT = scale(140);

export function MissingInfoCashbackPromoSection() {
  // Missing at any level gives undefined. The fallback below is chosen with || and not ??, so an
  // empty address is replaced too.
  const picture = useAppSelector(selectBriteMissingDetailsCashbackConfig)?.backgroundImg?.src;
  return (
    <View style={styles.card}>
      <ImgIx
        src={picture || FALLBACK_IMAGE}
        height={CARD_HEIGHT}
        resizeMode="cover"
        containerStyle={StyleSheet.absoluteFill}
        aria-hidden
      />
      <LinearGradient colors={OVERLAY_CARD} locations={[0.45, 1]} style={styles.content}>
        <View style={styles.chip}>
          <Text style={styles.label}>{translate('brite.postRegisterCardTitle')}</Text>
        </View>
        <Text numberOfLines={3} adjustsFontSizeToFit style={styles.callToAction}>
          {translate('brite.postRegisterCardDescription')}
        </Text>
      </LinearGradient>
    </View>
  );
}

/**
 * The hidden overflow clips the picture to the rounded corners, as it lies absolutely in the card.
 * Within the content, space-between puts the label at the top and the call to action at the
 * bottom, and flex-start keeps the label as wide as its text. The call to action stops at 54% of
 * the width, which leaves the rest of the picture uncovered.
 */
const styles = StyleSheet.create({
  card: { height: CARD_HEIGHT, borderRadius: DEFAULT_BORDER_RADIUS, overflow: 'hidden' },
  content: {
    flex: 1,
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    paddingHorizontal: scale(18),
    paddingVertical: scale(20),
  },
  chip: {
    paddingHorizontal: scale(8),
    paddingVertical: scale(4),
    borderRadius: DEFAULT_BORDER_RADIUS / 2,
    backgroundColor: AppColors.secondary,
  },
  label: { fontSize: scale(12), fontWeight: '600', color: AppColors.white },
  callToAction: {
    maxWidth: '54%',
    fontSize: scale(16),
    lineHeight: scale(20),
    fontWeight: '700',
    color: AppColors.textPrimary,
  },
});
