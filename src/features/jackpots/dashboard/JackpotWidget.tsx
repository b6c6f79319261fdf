import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { JackpotLogo } from '#/icons/pictures';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { ImgIx } from '#/ui/images/ImgIx';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { OptInModalDisplayCTA } from '../OptInModalDisplayCTA';
import { TermsLink } from '../TermsLink';
import { ThrillTechErrorContainer } from '../ThrillTechErrorContainer';
import { ThrillTechPots } from '../ThrillTechPots';
import { useIsLost } from '../use-thrill-tech';
import {
  THRILLTECH_UI_SETTINGS,
  ThrillTechOptInCTAVariant,
  ThrillTechWinnersDisplayVariant,
} from '../vocabulary';
import { JackpotWinners } from './JackpotWinners';
import { useLastWinners } from './winners';

/** The jackpot as a card: its pots, or who has won lately. */
export function JackpotWidget() {
  const [showsWinners, setShowsWinners] = useState(false);
  const isLost = useIsLost();
  const cta = <OptInModalDisplayCTA variant={ThrillTechOptInCTAVariant.Widget} />;
  return (
    <View style={styles.card}>
      <View style={StyleSheet.absoluteFill}>
        <ImgIx
          src={THRILLTECH_UI_SETTINGS.BACKGROUND_IMAGE}
          width={scale(350)}
          height={scale(600)}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
      </View>
      {showsWinners ? (
        <>
          <WinnersTitle onBack={() => setShowsWinners(false)} />
          <View style={styles.winners}>
            <JackpotWinners variant={ThrillTechWinnersDisplayVariant.Widget} />
          </View>
        </>
      ) : (
        <>
          <View style={styles.top}>
            <SvgXml xml={JackpotLogo} width={scale(250)} height={scale(80)} />
            <Text style={styles.heading}>{translate('thrillTech.headerText')}</Text>
          </View>
          <View style={styles.middle}>
            <ThrillTechPots />
          </View>
          {cta}
        </>
      )}
      <View style={styles.bottom}>
        {isLost ? (
          <ThrillTechErrorContainer style={styles.notice} />
        ) : (
          <>
            {showsWinners ? cta : <WinnersButton onPress={() => setShowsWinners(true)} />}
            <TermsLink />
          </>
        )}
      </View>
    </View>
  );
}

const WinnersTitle = ({ onBack }: { onBack: () => void }) => (
  <View style={styles.title}>
    <Touchable
      accessibilityLabel={translate('labels.back')}
      hitSlop={scale(12)}
      onPress={onBack}
      style={styles.back}
    >
      <BrandIcon name="Arrow-Left" color={AppColors.white} />
    </Touchable>
    <Text accessibilityRole="header" style={styles.titleLabel}>
      {translate('thrillTech.recentWinners')}
    </Text>
  </View>
);

function WinnersButton({ onPress }: { onPress: () => void }) {
  const hasWinners = Boolean(useLastWinners()?.length);
  const color = alpha(AppColors.white, hasWinners ? 1 : 0.5);
  return (
    <Button
      type="clear"
      title={translate('thrillTech.recentWinners')}
      icon={<BrandIcon name="Trophy" color={color} />}
      titleStyle={{ color }}
      disabledTitleStyle={{ color }}
      buttonStyle={styles.winnersButton}
      disabledStyle={styles.clear}
      disabled={!hasWinners}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    // Its buttons do not shrink with the screen, and a long or large text makes it grow.
    minHeight: Math.max(480, scale(480)),
    gap: scale(15),
    padding: scale(15),
    overflow: 'hidden',
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.card,
  },
  top: { alignItems: 'center' },
  heading: { marginTop: scale(-15), fontSize: scale(15), textAlign: 'center', color: AppColors.white },
  middle: { flexGrow: 1, justifyContent: 'center' },
  winners: { flex: 1, maxHeight: scale(320), overflow: 'hidden' },
  title: { justifyContent: 'center', marginVertical: scale(7) },
  back: { position: 'absolute', left: 0, zIndex: 1 },
  titleLabel: { fontSize: scale(18), textAlign: 'center', color: AppColors.white },
  bottom: { minHeight: scale(76), justifyContent: 'flex-end' },
  notice: { marginVertical: 'auto' },
  winnersButton: { minHeight: 44 },
  clear: { backgroundColor: 'transparent' },
});
