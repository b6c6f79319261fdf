import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useKycVerification } from '#/api/player/use-verification';
import { Alert } from '#/icons/pictures';
import { scale } from '#/ui/theme/sizes';

/** Marks the way to the documents that the operator still wants, at the corner of its parent. */
export function VerificationAlert({ style }: { style?: StyleProp<ViewStyle> }) {
  const { isKycRequested, isKycInProgress } = useKycVerification();
  if (!isKycRequested && !isKycInProgress) return null;
  return <SvgXml xml={Alert} width={scale(15)} height={scale(15)} style={[styles.corner, style]} />;
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: scale(-6), right: scale(-6) },
});
