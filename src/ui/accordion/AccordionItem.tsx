import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  type BaseAnimationBuilder,
  FadeInDown,
  FadeOutUp,
  LayoutAnimationConfig,
  LinearTransition,
} from 'react-native-reanimated';
import { expoOut } from '#/ui/animations/easings';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/theme/Text';
import { IconWithRotation } from './IconWithRotation';
import { resize, unfold } from './resizing';

interface AccordionSection {
  header?: ReactNode;
  content?: ReactNode;
}

type Render<Section> = (section: Section, isExpanded: boolean, index: number) => ReactNode;

/** How the sections look; an accordion hands all of it to each of its items. */
export interface AccordionItemLook<Section> {
  renderHeader?: Render<Section>;
  renderContent?: Render<Section>;
  showRightIcon?: boolean;
  DividerComponent?: ComponentType;
  sectionContainerStyle?: StyleProp<ViewStyle>;
  headerTouchableStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  layoutTransition?: BaseAnimationBuilder;
  contentEnteringAnimation?: BaseAnimationBuilder;
  contentExitingAnimation?: BaseAnimationBuilder;
  /** Of all three animations, in milliseconds. */
  duration?: number;
}

interface Props<Section> extends AccordionItemLook<Section> {
  section: Section;
  index: number;
  isExpanded: boolean;
  onToggle: (wasExpanded: boolean) => void;
}

/** A section without a renderer brings its parts itself. */
function draw(section: object, name: 'header' | 'content') {
  const part = (section as AccordionSection)[name];
  return typeof part === 'string' ? <Text>{part}</Text> : part;
}

export function AccordionItem<Section extends object>({
  section,
  index,
  isExpanded,
  onToggle,
  renderHeader,
  renderContent,
  showRightIcon = false,
  DividerComponent,
  sectionContainerStyle,
  headerTouchableStyle,
  contentContainerStyle,
  layoutTransition = LinearTransition.easing(expoOut),
  contentEnteringAnimation = FadeInDown.easing(expoOut),
  contentExitingAnimation = FadeOutUp.easing(expoOut),
  duration = 500,
}: Props<Section>) {
  const layout = resize(layoutTransition.duration(duration));
  const entering = contentEnteringAnimation.duration(duration);
  const exiting = contentExitingAnimation.duration(duration);

  return (
    <LayoutAnimationConfig skipExiting>
      <Animated.View layout={layout} entering={entering} style={[styles.clipped, sectionContainerStyle]}>
        <Touchable
          aria-expanded={isExpanded}
          onPress={() => onToggle(isExpanded)}
          style={[styles.header, headerTouchableStyle]}
        >
          {renderHeader ? renderHeader(section, isExpanded, index) : draw(section, 'header')}
          {showRightIcon && <IconWithRotation icon="Chevron-Right" isRotated={isExpanded} />}
        </Touchable>
        <LayoutAnimationConfig skipEntering skipExiting>
          <Animated.View
            layout={layout}
            style={[styles.clipped, styles.content, unfold(isExpanded, duration)]}
          >
            {isExpanded && (
              <Animated.View entering={entering} exiting={exiting} style={contentContainerStyle}>
                {renderContent ? renderContent(section, isExpanded, index) : draw(section, 'content')}
              </Animated.View>
            )}
          </Animated.View>
        </LayoutAnimationConfig>
        {DividerComponent && <DividerComponent />}
      </Animated.View>
    </LayoutAnimationConfig>
  );
}

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  header: {
    maxWidth: '100%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  content: { flexGrow: 1 },
});
