import { StyleSheet, View } from 'react-native';
import type { AnnouncedProps } from './Announced';

/**
 * A screen reader tells what changes in a region that it already knows, so this one is there before its notice. An
 * error interrupts what is being read.
 */
export const Announced = ({ notice, children }: AnnouncedProps) => (
  <View
    {...(notice?.type === 'ERROR' ? { role: 'alert', 'aria-live': 'assertive' } : { 'aria-live': 'polite' })}
    style={styles.region}
  >
    {children}
  </View>
);

// A leaving notice moves into the element by which it is placed. That must not be this one, or it is read again.
const styles = StyleSheet.create({ region: { position: 'static' } });
