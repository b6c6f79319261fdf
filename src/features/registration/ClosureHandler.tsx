import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { userInstance } from '#/features/auth/entry';
import { withAnimation } from '#/ui/animations/with-animation';
import { useHeldLeave } from '#/ui/steps/use-held-leave';
import { ConfirmRegistrationExitScreen } from './ConfirmRegistrationExitScreen';
import type { AccountOpener } from './open-account';

interface Props {
  accounts: AccountOpener;
  isHeld?: boolean;
  onLeave?: () => void;
  onStay?: () => void;
  children: ReactNode;
}

/** Nobody leaves a form by a slip. Whoever does leave is not logged in by a late answer. */
export function ClosureHandler({ accounts, isHeld = true, onLeave, onStay, children }: Props) {
  const { isAsking, stay, leave } = useHeldLeave(isHeld, () => {
    userInstance().giveUpLogin();
    onLeave?.();
  });
  const dismiss = () => {
    onStay?.();
    stay();
  };
  // No step opens beneath the question.
  useEffect(() => {
    if (isAsking) accounts.turnBack();
  }, [accounts, isAsking]);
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
