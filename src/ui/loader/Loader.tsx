import { type ActivityIndicatorProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { ActivityIndicator } from '#/ui/buttons/ActivityIndicator';
import { FlexView } from '#/ui/layout/FlexView';
import { useMountTimeLogger } from './use-mount-time-logger';

interface Props {
  /** Covers its parent and lets it show through. */
  absolute?: boolean;
  flex?: number;
  size?: ActivityIndicatorProps['size'];
  /** For a dark background. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export function Loader({ absolute = false, flex = 1, size = 'large', color, style }: Props) {
  useMountTimeLogger(20, 'Loading screen is shown for more than 20 seconds');
  return (
    <FlexView
      testID="Loader-root"
      flex={flex}
      alignItems="center"
      justifyContent="center"
      style={[absolute && StyleSheet.absoluteFill, style]}
    >
      <ActivityIndicator
        accessibilityLabel={translate('labels.loading', 'Loading')}
        size={size}
        color={color}
      />
    </FlexView>
  );
}
