import { StyleSheet, View } from 'react-native';
import type { DashboardSectionProps } from '#/api/platform-layer/dashboard';
import { useHallOfFame } from '#/api/platform-layer/use-gamification';
import { ELEMENT_ID, ELEMENTS_CATEGORY } from '#/constants/tracking';
import { translate } from '#/core/translation/i18n';
import { dispatchTrackingSiteEventElementPresented } from '#/tracking/dispatchers/site-events';
import { withTransition } from '#/ui/animations/with-animation';
import { InView } from '#/ui/layout/in-view';
import { DashboardComponentTitle } from '#/ui/sections/DashboardComponentTitle';
import { DashboardDivider } from '#/ui/sections/DashboardDivider';
import { FetchingOverlay } from '#/ui/sections/FetchingOverlay';
import { SECTION_INSET } from '#/ui/sections/section-sizes';
import { scale } from '#/ui/theme/sizes';
import { HallOfFameWidget } from './HallOfFameWidget';
import { HallOfFameWidgetSkeleton } from './HallOfFameWidgetSkeleton';
import { HallOfFameWidgetVariant } from './widget-settings';

/** The running hall of fame that the operator has put on the dashboard. */
export function UserDashboardHallOfFame({ title, meta }: DashboardSectionProps) {
  const { data = [], isLoading, isFetching } = useHallOfFame();
  const listed = meta?.hallOfFame?.[0]?.id;
  const hallOfFame = data.find(({ id }) => id === listed);
  if (!isFetching && !hallOfFame) return null;

  const shape = { winCount: meta?.winCount, variant: HallOfFameWidgetVariant.Dashboard };
  return (
    <FetchingOverlay isFetching={isFetching && !isLoading}>
      <DashboardComponentTitle title={title || translate('navigation.hallOfFame')} />
      <View style={styles.body}>
        {withTransition(
          <HallOfFameWidgetSkeleton {...shape} />,
          <InView onSeen={reportSeen}>
            <HallOfFameWidget {...shape} hallOfFame={hallOfFame} />
          </InView>,
          isLoading,
        )}
      </View>
      <DashboardDivider />
    </FetchingOverlay>
  );
}

const reportSeen = () => {
  const meta = { elementId: ELEMENT_ID.HOF_WIDGET, source: ELEMENTS_CATEGORY.DASHBOARD };
  dispatchTrackingSiteEventElementPresented({ meta });
};

const styles = StyleSheet.create({ body: { paddingHorizontal: SECTION_INSET, paddingBottom: scale(18) } });
