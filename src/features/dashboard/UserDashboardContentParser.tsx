import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import type { DashboardResource } from '#/api/platform-layer/dashboard';
import { LAYOUT_TRANSITION } from '#/features/balance/entry';
import { ContentBoundary } from '#/ui/errors/ContentBoundary';
import { AppColors } from '#/ui/theme/colors';
import { SECTION_COMPONENTS } from './section-components';

interface Props {
  resources: readonly DashboardResource[];
  /** Tells where a block begins, each time that it is laid out. */
  onPositionUpdate: (type: string, offset: number) => void;
}

/** The blocks of the dashboard, one below the other as the operator has put them. */
export const UserDashboardContentParser = ({ resources, onPositionUpdate }: Props) =>
  resources.map((resource) => (
    <Animated.View
      key={`${resource.type} ${resource.id}`}
      layout={LAYOUT_TRANSITION}
      onLayout={({ nativeEvent: { layout } }) => onPositionUpdate(resource.type, layout.y)}
      style={styles.block}
    >
      <ContentBoundary name={`dashboard block ${resource.type} ${resource.id}`}>
        {deserializeElement(resource)}
      </ContentBoundary>
    </Animated.View>
  ));

function deserializeElement({ type, title, meta, children }: DashboardResource) {
  const Section = Object.hasOwn(SECTION_COMPONENTS, type) ? SECTION_COMPONENTS[type] : undefined;
  return Section && <Section title={title} meta={meta} childrenContent={children} />;
}

const styles = StyleSheet.create({ block: { backgroundColor: AppColors.background } });
