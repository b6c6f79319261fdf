import { type ReactNode, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import Animated, { BounceIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SvgXml } from 'react-native-svg';
import { lookup } from '#/constants/table';
import { useOverlayHost } from '#/core/overlays/overlay-host';
import { formatCurrency } from '#/core/translation/currency';
import { translate } from '#/core/translation/i18n';
import { JackpotLogo } from '#/icons/pictures';
import { Button } from '#/ui/buttons/Button';
import { ImgIx } from '#/ui/images/ImgIx';
import { AppColors, alpha, JackpotColors } from '#/ui/theme/colors';
import { useOrientation } from '#/ui/theme/orientation';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { Confetti } from './Confetti';
import { useCountUpAmount } from './count-up';
import { useJackpotsNeeded } from './needs';
import { useJackpotNotices } from './use-jackpot-notices';
import { THRILLTECH_UI_SETTINGS } from './vocabulary';
import { type JackpotWinData, winOverlay } from './win-overlay';

const ENTERING_TIME = 600;
const { MEGA_IMAGE, MAJOR_IMAGE, MINOR_IMAGE, MINI_IMAGE } = THRILLTECH_UI_SETTINGS;
const POT_IMAGES = { mega: MEGA_IMAGE, major: MAJOR_IMAGE, minor: MINOR_IMAGE, mini: MINI_IMAGE };

/** Celebrates the player's own win over whatever is on the screen; one press leads back to it. */
export function JackpotWinAnimation() {
  const [winData, setWinData] = useState<JackpotWinData>();
  useOverlayHost(winOverlay, { show: setWinData, hide: () => setWinData(undefined) });
  useJackpotNotices();
  return (
    winData && <JackpotWinAnimationDisplay winData={winData} dismissAnimation={() => setWinData(undefined)} />
  );
}

interface DisplayProps {
  winData: JackpotWinData;
  dismissAnimation: () => void;
}

export function JackpotWinAnimationDisplay({ winData, dismissAnimation }: DisplayProps) {
  const isPortrait = useOrientation() === 'PORTRAIT';
  const { top, bottom } = useSafeAreaInsets();
  useJackpotsNeeded();
  const amount = useCountUpAmount(winData);
  const prize = <Prize {...winData} amount={amount} />;
  const praise = (
    <View style={styles.praise}>
      <SvgXml xml={JackpotLogo} width={scale(280)} height={scale(100)} />
      <Text accessibilityRole="header" style={[styles.text, styles.underLogo]}>
        {translate('thrillTech.congratulations')}
      </Text>
      <Text style={styles.text}>{translate('thrillTech.jackpotWin')}</Text>
    </View>
  );
  const wayOn = (
    <View style={styles.wayOn}>
      <Text style={styles.winnings}>{translate('thrillTech.winnings')}</Text>
      <Button color="accent" title={translate('brite.buttonContinuePlaying')} onPress={dismissAnimation} />
    </View>
  );

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={dismissAnimation}
    >
      {isPortrait ? (
        <View
          testID="JackpotWin"
          style={[styles.portrait, { paddingTop: top, paddingBottom: bottom || scale(22) }]}
        >
          <Entering delay={1}>{praise}</Entering>
          <Entering delay={1.3} isWide>
            {prize}
          </Entering>
          <Entering delay={1.6}>{wayOn}</Entering>
        </View>
      ) : (
        <View testID="JackpotWin" style={styles.landscape}>
          <Entering delay={1} isWide>
            {prize}
          </Entering>
          <Entering delay={1.3} isWide>
            <View style={styles.aside}>
              {praise}
              {wayOn}
            </View>
          </Entering>
        </View>
      )}
    </Modal>
  );
}

const Entering = ({ delay, isWide, children }: { delay: number; isWide?: boolean; children: ReactNode }) => (
  <Animated.View
    entering={BounceIn.duration(ENTERING_TIME).delay(ENTERING_TIME * delay)}
    style={[styles.block, isWide && styles.wide]}
  >
    {children}
  </Animated.View>
);

function Prize({ amount, currencySymbol, pot }: JackpotWinData) {
  const color = lookup(JackpotColors, pot) ?? AppColors.white;
  return (
    <View style={styles.prize}>
      <Confetti />
      <ImgIx src={lookup(POT_IMAGES, pot)} width={scale(250)} height={scale(60)} resizeMode="contain" />
      <Text style={styles.label}>{translate('thrillTech.jackpot')}</Text>
      <View style={[styles.pill, { borderColor: color }]}>
        <Text style={[styles.symbol, { color }]}>{currencySymbol}</Text>
        <Text style={[styles.amount, { color }]}>{formatCurrency(amount, '')}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  portrait: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: alpha('#000000', 0.8),
  },
  landscape: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    paddingVertical: scale(36),
    backgroundColor: alpha('#000000', 0.8),
  },
  block: { width: '100%', maxWidth: scale(300) },
  wide: { flex: 1 },
  aside: { flex: 1, justifyContent: 'center', gap: scale(15) },
  praise: { alignItems: 'center' },
  underLogo: { marginTop: scale(-10) },
  text: { fontSize: scale(18), fontWeight: '800', textAlign: 'center', color: AppColors.white },
  prize: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scale(11) },
  label: {
    paddingHorizontal: scale(11),
    paddingVertical: scale(4),
    borderRadius: scale(11),
    overflow: 'hidden',
    fontSize: scale(13),
    color: AppColors.white,
    backgroundColor: AppColors.card,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(7),
    paddingHorizontal: scale(22),
    paddingVertical: scale(7),
    borderWidth: scale(2),
    borderRadius: scale(30),
    backgroundColor: AppColors.card,
  },
  symbol: { fontSize: scale(18), fontWeight: '800' },
  amount: { fontSize: scale(30), fontWeight: '800', fontVariant: ['tabular-nums'] },
  wayOn: { gap: scale(11), paddingHorizontal: scale(15) },
  winnings: { fontSize: scale(13), textAlign: 'center', color: AppColors.white },
});
