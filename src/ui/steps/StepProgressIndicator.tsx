import type { LinearGradientProps } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export interface ProgressStep {
  /** `selected` marks where the player is. */
  body: { name: string; selected: boolean };
}

interface Props {
  steps: readonly ProgressStep[];
  gradientColorsContainer?: LinearGradientProps['colors'];
  gradientColorsInitiatedSteps?: LinearGradientProps['colors'];
  containerStyle?: StyleProp<ViewStyle>;
  initiatedStepsContainerStyle?: StyleProp<ViewStyle>;
  activeStepTextStyle?: StyleProp<TextStyle>;
  completedStepTextStyle?: StyleProp<TextStyle>;
}

/** The names of a flow's steps in a row; those up to the player's own stand out. */
export function StepProgressIndicator({
  steps,
  gradientColorsContainer,
  gradientColorsInitiatedSteps,
  containerStyle,
  initiatedStepsContainerStyle,
  activeStepTextStyle,
  completedStepTextStyle,
}: Props) {
  const names = steps.map(({ body }) => body);
  const reached = names.slice(0, names.findLastIndex(({ selected }) => selected) + 1);
  const toCome = names.slice(reached.length);
  if (!names.length) return null;
  return (
    <Band
      colors={gradientColorsContainer}
      style={[styles.row, styles.container, containerStyle]}
      label={reached.at(-1)?.name}
      now={reached.length}
      max={names.length}
    >
      {reached.length > 0 && (
        <Band
          colors={gradientColorsInitiatedSteps}
          style={[styles.row, styles.inner, styles.reached, initiatedStepsContainerStyle]}
        >
          {reached.map(({ name, selected }) => (
            <Name
              key={name}
              style={[
                styles.completed,
                selected ? [styles.active, activeStepTextStyle] : completedStepTextStyle,
              ]}
            >
              {name}
            </Name>
          ))}
        </Band>
      )}
      {toCome.length > 0 && (
        <View style={[styles.row, styles.inner]}>
          {toCome.map(({ name }) => (
            <Name key={name} style={styles.toCome}>
              {name}
            </Name>
          ))}
        </View>
      )}
    </Band>
  );
}

interface BandProps {
  colors?: LinearGradientProps['colors'];
  style: StyleProp<ViewStyle>;
  label?: string;
  now?: number;
  max?: number;
  children: ReactNode;
}

/** The outer one is read out as "2 of 3". */
function Band({ colors, style, label, now, max, children }: BandProps) {
  const progress = max !== undefined && {
    accessible: true,
    role: 'progressbar' as const,
    'aria-label': label,
    'aria-valuemin': 0,
    'aria-valuemax': max,
    'aria-valuenow': now,
  };
  return (
    <View {...progress} style={style}>
      {colors && <LinearGradient colors={colors} style={StyleSheet.absoluteFill} />}
      {children}
    </View>
  );
}

/** Each would shrink by itself, so large text would leave the names in as many sizes. */
const Name = ({ children, style }: { children: string; style: StyleProp<TextStyle> }) => (
  <Text numberOfLines={1} adjustsFontSizeToFit maxFontSizeMultiplier={1} style={[styles.name, style]}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  container: {
    overflow: 'hidden',
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: alpha(AppColors.white, 0.1),
  },
  inner: {
    flexGrow: 1,
    flexShrink: 1,
    justifyContent: 'space-evenly',
    gap: scale(8),
    minHeight: scale(32),
    paddingHorizontal: scale(8),
  },
  reached: { overflow: 'hidden', borderRadius: DEFAULT_BORDER_RADIUS, backgroundColor: AppColors.yellow },
  name: { flexShrink: 1, fontSize: scale(12), fontWeight: '600', textAlign: 'center' },
  active: { color: AppColors.secondary, opacity: 1 },
  completed: { color: AppColors.secondary, opacity: 0.6 },
  toCome: { color: alpha(AppColors.white, 0.6) },
});
