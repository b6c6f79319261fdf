import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Switch,
  type SwitchProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { ActivityIndicator } from '#/ui/buttons/ActivityIndicator';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { ErrorHelperText } from './ErrorHelperText';

interface Props extends Omit<SwitchProps, 'onChange' | 'onValueChange'> {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  description?: string;
  /** While the change is being saved. */
  loading?: boolean;
  helperText?: string;
  containerStyle?: StyleProp<ViewStyle>;
  onChange?: (value: boolean) => void;
  /** Of the track while the switch is on. */
  color?: string;
}

/** A labelled switch; a press anywhere in its row toggles it. */
export function FormSwitch({
  title,
  titleStyle,
  description,
  loading = false,
  helperText,
  containerStyle,
  value = false,
  onChange,
  disabled = false,
  color = AppColors.black,
  ...props
}: Props) {
  return (
    <>
      <Pressable
        // The switch in it is what a keyboard or a screen reader reaches.
        accessible={false}
        tabIndex={-1}
        disabled={disabled || loading}
        onPress={() => onChange?.(!value)}
        style={({ pressed }) => [
          styles.row,
          containerStyle,
          helperText ? styles.withError : undefined,
          pressed && styles.pressed,
          disabled && styles.disabled,
        ]}
      >
        <View style={styles.texts}>
          <Text style={[styles.title, titleStyle]}>{title}</Text>
          {description ? <Text style={styles.description}>{description}</Text> : null}
        </View>
        {loading ? (
          <ActivityIndicator />
        ) : (
          <View style={styles.control}>
            <Switch
              accessibilityLabel={title}
              thumbColor={AppColors.white}
              trackColor={{ true: color, false: AppColors.labelInactive }}
              {...activeThumb}
              {...props}
              value={value}
              disabled={disabled}
              onValueChange={onChange}
            />
          </View>
        )}
      </Pressable>
      {helperText ? <ErrorHelperText helperText={helperText} style={styles.error} /> : null}
    </>
  );
}

/** Only the browser's switch tells the two thumbs apart. */
const activeThumb = { activeThumbColor: AppColors.white };

const styles = StyleSheet.create({
  row: {
    width: '100%',
    minHeight: scale(53),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(12),
    paddingVertical: scale(17),
  },
  withError: { borderWidth: 1, borderColor: AppColors.red },
  pressed: { opacity: 0.7 },
  disabled: { opacity: 0.5 },
  texts: { flexShrink: 1 },
  title: { fontSize: scale(15), lineHeight: scale(22), fontWeight: '600', color: AppColors.textPrimary },
  description: {
    maxWidth: scale(220),
    marginTop: scale(4),
    fontSize: scale(12),
    lineHeight: scale(18),
    color: AppColors.textPrimary,
  },
  // Keeps the switch as far from the row's end as a finger needs.
  control: { minWidth: 44, alignItems: 'center', pointerEvents: 'none' },
  error: { paddingLeft: scale(17), paddingRight: scale(37), fontSize: scale(12) },
});
