import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { FadeInUp, FadeOutUp, LinearTransition } from 'react-native-reanimated';
import { DEFAULT_ANIMATION_DURATION } from '#/constants/animations';
import { quadOut } from '#/ui/animations/easings';
import { scale } from '#/ui/theme/sizes';
import { DropdownPanelTitle, type DropdownPanelTitleProps } from './DropdownPanelTitle';
import { resize } from './resizing';

interface Props extends Pick<DropdownPanelTitleProps, 'type' | 'title'> {
  /** Only the start: from then on the panel is the player's. */
  expanded?: boolean;
  onCollapse?: () => void;
  onExpand?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const layout = resize(new LinearTransition());
const entering = FadeInUp.duration(DEFAULT_ANIMATION_DURATION).easing(quadOut);
const exiting = FadeOutUp.duration(DEFAULT_ANIMATION_DURATION).easing(quadOut);

/** A titled panel that shows its content only while it is unfolded. */
export function DropdownPanel({
  type,
  title,
  expanded = false,
  onCollapse,
  onExpand,
  containerStyle,
  children,
}: Props) {
  const [isExpanded, setIsExpanded] = useState(expanded);
  const fold = (isOpening: boolean, report?: () => void) => () => {
    setIsExpanded(isOpening);
    report?.();
  };
  return (
    <Animated.View layout={layout} style={[styles.panel, containerStyle]}>
      <DropdownPanelTitle
        type={type}
        title={title}
        expanded={isExpanded}
        collapseHandler={fold(false, onCollapse)}
        expandHandler={fold(true, onExpand)}
      />
      {isExpanded && (
        <Animated.View entering={entering} exiting={exiting}>
          {children}
        </Animated.View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ panel: { gap: scale(12) } });
