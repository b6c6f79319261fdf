import { useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { withFeatureFlagCheck } from '#/core/app-slice/feature-flags';
import { useNavigation } from '#/core/navigation/use-navigation';
import { useAppSelector } from '#/core/store/hooks';
import { selectIsUIVisible } from '#/core/store/thrill-tech';
import { useIsChosen } from '#/ui/navigation/layouts';
import { DashboardComponentTitle } from '#/ui/sections/DashboardComponentTitle';
import { DashboardDivider } from '#/ui/sections/DashboardDivider';
import { scale } from '#/ui/theme/sizes';
import { useJackpotsNeeded } from '../needs';
import { OptInModalDisplayCTA } from '../OptInModalDisplayCTA';
import { ThrillTechOptInCTAVariant, ThrillTechWinnersDisplayVariant } from '../vocabulary';
import { JackpotWidget } from './JackpotWidget';
import { JackpotWinners } from './JackpotWinners';
import { useLastWinners } from './winners';

interface SectionProps {
  title?: string;
}

/** Draws the section only for players whom the jackpot service lets take part. */
export const withJackpotVisibilityCheck = <Props extends object>(
  Section: ComponentType<Props>,
  { hideIfEmpty = false } = {},
) =>
  function JackpotVisibilityCheck(props: Props) {
    const isUIVisible = useAppSelector(selectIsUIVisible);
    const hasWinners = Boolean(useLastWinners()?.length);
    // The home stays mounted behind the other tabs.
    useJackpotsNeeded(useIsChosen({ navigation: useNavigation(), route: useRoute() }));
    return isUIVisible && (hasWinners || !hideIfEmpty) ? <Section {...props} /> : null;
  };

const JackpotWidgetSection = ({ title }: SectionProps) => (
  <>
    {title ? <DashboardComponentTitle title={title} /> : null}
    <View style={styles.widget}>
      <JackpotWidget />
    </View>
    <DashboardDivider />
  </>
);

const WinnersFeedSection = ({ title = '' }: SectionProps) => (
  <>
    <DashboardComponentTitle title={title}>
      <OptInModalDisplayCTA variant={ThrillTechOptInCTAVariant.WinnersFeed} />
    </DashboardComponentTitle>
    <View style={styles.feed}>
      <JackpotWinners variant={ThrillTechWinnersDisplayVariant.Feed} />
    </View>
    <DashboardDivider />
  </>
);

export const UserDashboardJackpotWidget = withFeatureFlagCheck(
  withJackpotVisibilityCheck(JackpotWidgetSection),
  'thrill_tech',
);

export const UserDashboardJackpotWinnersFeed = withFeatureFlagCheck(
  withJackpotVisibilityCheck(WinnersFeedSection, { hideIfEmpty: true }),
  'thrill_tech',
);

const styles = StyleSheet.create({
  widget: { marginHorizontal: scale(20), marginBottom: scale(18) },
  feed: { marginLeft: scale(20), marginVertical: scale(15) },
});
