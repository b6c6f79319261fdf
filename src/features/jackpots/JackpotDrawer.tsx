import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SvgXml } from 'react-native-svg';
import { DEFAULT_ANIMATION_DURATION } from '#/constants/animations';
import { useCloseOnBack } from '#/core/hooks/use-close-on-back';
import { translate } from '#/core/translation/i18n';
import { JackpotLogo } from '#/icons/pictures';
import { useDrawerMotion } from '#/ui/animations/use-drawer-motion';
import { withEnteringAnimation } from '#/ui/animations/with-animation';
import { DrawerBackdrop } from '#/ui/modals/DrawerBackdrop';
import { AppColors } from '#/ui/theme/colors';
import { useOrientation } from '#/ui/theme/orientation';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { useJackpotDrawerStore } from './drawer-store';
import { StakeChoice } from './StakeChoice';
import { TermsLink } from './TermsLink';
import { ThrillTechErrorContainer } from './ThrillTechErrorContainer';
import { ThrillTechPots } from './ThrillTechPots';
import { useIsLost, useThrillTech } from './use-thrill-tech';
import { ThrillTechDisplayVariant } from './vocabulary';

/** The jackpots over a running game. Closed, it leaves every touch to the game. */
export function JackpotDrawer() {
  const { isExpanded, setIsExpanded } = useJackpotDrawerStore();
  const close = () => setIsExpanded(false);
  const { shouldRenderContent, slideStyle, shadeStyle } = useDrawerMotion(isExpanded);
  const [selected, setSelected] = useSelectedStake(isExpanded);

  useCloseOnBack(isExpanded, close);

  if (!shouldRenderContent) return null;
  return (
    <View style={[StyleSheet.absoluteFill, styles.above, !isExpanded && styles.untouchable]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.shade, shadeStyle]} />
      <Animated.View style={[styles.layer, slideStyle]}>
        <DrawerBackdrop onClose={close} />
        <View testID="JackpotDrawer" style={styles.panel}>
          {withEnteringAnimation(<Panel selected={selected} onSelect={setSelected} onDone={close} />, {
            style: styles.content,
          })}
        </View>
      </Animated.View>
    </View>
  );
}

/** The player's stake or the usual one; another choice holds while the drawer is open. */
function useSelectedStake(isExpanded: boolean) {
  const { contributionValue, defaultContributionItem } = useThrillTech();
  const initial = contributionValue || defaultContributionItem?.value;
  const [selected, setSelected] = useState(initial);
  useEffect(() => {
    if (isExpanded) return;
    const timer = setTimeout(() => setSelected(initial), DEFAULT_ANIMATION_DURATION);
    return () => clearTimeout(timer);
  }, [isExpanded, initial]);
  return [selected, setSelected] as const;
}

interface PanelProps {
  selected: number | undefined;
  onSelect: (value: number) => void;
  onDone: () => void;
}

function Panel(props: PanelProps) {
  const isPortrait = useOrientation() === 'PORTRAIT';
  const isLost = useIsLost();
  const { top, bottom, right } = useSafeAreaInsets();
  const insets = {
    paddingTop: top + scale(15),
    paddingBottom: bottom + scale(15),
    paddingLeft: scale(15),
    paddingRight: right + scale(15),
  };
  const pots = <ThrillTechPots variant={ThrillTechDisplayVariant.Game} />;
  const stakes = (
    <StakeChoice
      name="JackpotDrawer"
      {...props}
      buttonsStyle={isPortrait ? styles.buttons : styles.buttonRow}
    />
  );

  if (isPortrait) {
    return (
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.portrait, insets]}>
        <View style={[styles.column, styles.pots]}>
          <SvgXml xml={JackpotLogo} width={scale(200)} height={scale(65)} />
          <Text style={[styles.text, styles.heading]}>{translate('thrillTech.headerText')}</Text>
          {pots}
        </View>
        <View style={[styles.column, styles.stakes]}>
          <Text style={styles.text}>{translate('thrillTech.chooseOptInAmount')}</Text>
          {stakes}
          {isLost ? <ThrillTechErrorContainer /> : <TermsLink />}
        </View>
      </ScrollView>
    );
  }
  return (
    <View style={[styles.landscape, insets]}>
      <View style={styles.header}>
        <View style={styles.title}>
          <SvgXml xml={JackpotLogo} width={scale(180)} height={scale(65)} />
          <Text style={[styles.text, styles.aside]}>{translate('thrillTech.headerText')}</Text>
        </View>
        {!isLost && <TermsLink />}
      </View>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.blocks}>
        <View style={styles.column}>{pots}</View>
        <View style={styles.column}>{stakes}</View>
      </ScrollView>
      {isLost && <ThrillTechErrorContainer style={styles.floating} />}
    </View>
  );
}

const styles = StyleSheet.create({
  above: { zIndex: 10, overflow: 'hidden' },
  untouchable: { pointerEvents: 'none' },
  shade: { backgroundColor: AppColors.overlay },
  layer: { flex: 1, flexDirection: 'row' },
  panel: { maxWidth: '90%', backgroundColor: AppColors.card },
  content: { flexShrink: 1 },
  portrait: { flexGrow: 1, justifyContent: 'space-between', gap: scale(11) },
  landscape: { flex: 1, gap: scale(11) },
  blocks: { flexDirection: 'row', gap: scale(15) },
  column: { flexShrink: 1, width: scale(280), maxWidth: '100%' },
  pots: { alignItems: 'center', gap: scale(22) },
  stakes: { gap: scale(15) },
  header: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: scale(11) },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'flex-end', gap: scale(11) },
  heading: { marginTop: scale(-7), fontSize: scale(15) },
  aside: { fontSize: scale(11) },
  text: {
    flexShrink: 1,
    fontSize: scale(13),
    lineHeight: scale(18),
    textAlign: 'center',
    color: AppColors.white,
  },
  buttons: { gap: scale(5) },
  buttonRow: { flexDirection: 'row-reverse', alignItems: 'center', gap: scale(15) },
  floating: { position: 'absolute', alignSelf: 'center', bottom: scale(15), backgroundColor: AppColors.main },
});
