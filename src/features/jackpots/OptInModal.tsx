import { useEffect, useEffectEvent, useState } from 'react';
import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { DEFAULT_ANIMATION_DURATION } from '#/constants/animations';
import { createOverlay, useOverlayHost } from '#/core/overlays/overlay-host';
import { translate } from '#/core/translation/i18n';
import { nextTick } from '#/core/utils/timing';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { ImgIx } from '#/ui/images/ImgIx';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { useJackpotsNeeded } from './needs';
import { StakeChoice } from './StakeChoice';
import { openTerms, TermsLink } from './TermsLink';
import { useThrillTech } from './use-thrill-tech';
import { THRILLTECH_UI_SETTINGS } from './vocabulary';

interface Handle {
  show(): void;
  hide(): void;
}

const overlay = createOverlay<Handle>((covered) => {
  for (const host of covered) host.hide();
});

const show = () => overlay.current()?.show();
const hide = () => overlay.current()?.hide();

/** Where a player joins the jackpot, changes the stake or leaves; raised from anywhere. */
export const OptInModal = Object.assign(OptInModalHost, { show, hide });

function OptInModalHost() {
  const [isVisible, setIsVisible] = useState(false);
  useOverlayHost(overlay, { show: () => setIsVisible(true), hide: () => setIsVisible(false) });
  return isVisible && <OptInModalDisplay hideModal={() => setIsVisible(false)} />;
}

export function OptInModalDisplay({ hideModal }: { hideModal: () => void }) {
  const { contributionValue, defaultContributionItem, isConnected } = useThrillTech();
  const [selected, setSelected] = useState(contributionValue || defaultContributionItem?.value);
  useJackpotsNeeded();
  const close = useEffectEvent(hideModal);
  useEffect(() => {
    if (!isConnected) close();
  }, [isConnected]);

  function leaveForTerms(): void {
    hideModal();
    nextTick(openTerms, DEFAULT_ANIMATION_DURATION);
  }

  return (
    <Modal
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={hideModal}
    >
      <View style={styles.dimmer}>
        <View accessibilityViewIsModal testID="OptInModal" style={styles.card}>
          <View style={StyleSheet.absoluteFill}>
            <ImgIx
              src={THRILLTECH_UI_SETTINGS.BACKGROUND_IMAGE}
              width={scale(350)}
              height={scale(500)}
              resizeMode="cover"
            />
          </View>
          <ScrollView contentContainerStyle={styles.content}>
            <View style={styles.header}>
              <Text accessibilityRole="header" style={styles.title}>
                {translate('thrillTech.optIn')}
              </Text>
              <Touchable
                accessibilityLabel={translate('labels.close')}
                hitSlop={scale(11)}
                onPress={hideModal}
                style={styles.close}
              >
                <BrandIcon name="Cross" color={AppColors.white} />
              </Touchable>
            </View>
            <View>
              <Text style={styles.title}>{translate('thrillTech.selectStake')}</Text>
              <Text style={styles.subline}>{translate('thrillTech.chooseOptInAmount')}</Text>
            </View>
            <View style={styles.stakes}>
              <StakeChoice
                name="OptInModalDisplay"
                selected={selected}
                onSelect={setSelected}
                onDone={hideModal}
                buttonsStyle={styles.buttons}
              />
              <TermsLink onPress={leaveForTerms} />
            </View>
          </ScrollView>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  dimmer: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: scale(15),
    backgroundColor: AppColors.overlay,
  },
  card: {
    height: '60%',
    minHeight: Math.min(scale(440), 560),
    maxHeight: '100%',
    overflow: 'hidden',
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.card,
  },
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: scale(15),
    paddingHorizontal: scale(15),
    paddingVertical: scale(22),
  },
  header: { justifyContent: 'center' },
  close: { position: 'absolute', right: 0 },
  title: { fontSize: scale(18), fontWeight: '800', textAlign: 'center', color: AppColors.white },
  subline: { fontSize: scale(14), lineHeight: scale(20), textAlign: 'center', color: AppColors.white },
  stakes: { gap: scale(7) },
  buttons: { marginTop: scale(8) },
});
