import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

/** Room for a page with fields of its own, which the keyboard never covers. */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView automaticOffset behavior="padding" style={styles.room}>
    {children}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ room: { flex: 1 } });
