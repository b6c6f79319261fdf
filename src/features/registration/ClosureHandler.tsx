import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { userInstance } from '#/features/auth/entry';
import { withAnimation } from '#/ui/animations/with-animation';
import { useHeldLeave } from '#/ui/steps/use-held-leave';
import { ConfirmRegistrationExitScreen } from './ConfirmRegistrationExitScreen';

interface Props {
  onLeave?: () => void;
  onStay?: () => void;
  children: ReactNode;
}

/** Nobody leaves a form by a slip. Whoever does leave is not logged in by a late answer. */
export function ClosureHandler({ onLeave, onStay, children }: Props) {
  const { isAsking, stay, leave } = useHeldLeave(true, () => {
    userInstance().giveUpLogin();
    onLeave?.();
  });
  const dismiss = () => {
    onStay?.();
    stay();
  };
  return (
    <View style={styles.screen}>
      {children}
      {isAsking &&
        withAnimation(<ConfirmRegistrationExitScreen onClosePress={leave} onDismissPress={dismiss} />, {
          style: StyleSheet.absoluteFill,
        })}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
