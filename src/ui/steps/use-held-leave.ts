import { type NavigationAction, usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { useNavigation } from '#/core/navigation/use-navigation';

/**
 * Holds back whatever would close the screen or the flow it stands for, each time, until the player has said that they
 * mean it: `ask` puts the question, and calls what it is given for a yes.
 */
export function useLeaveQuestion(
  isHeld: boolean,
  ask: (leave: () => void) => void,
  onLeave?: () => void,
): void {
  const navigation = useNavigation();
  const [action, setAction] = useState<NavigationAction>();
  usePreventRemove(isHeld && !action, ({ data }) => {
    Keyboard.dismiss();
    ask(() => setAction(data.action));
  });

  const go = useEffectEvent((allowed: NavigationAction) => {
    setAction(undefined);
    onLeave?.();
    navigation.dispatch(allowed);
  });
  // Only now is nothing held back any more.
  useEffect(() => {
    if (action) go(action);
  }, [action]);
}

/** For a screen that draws the question itself, while `isAsking`. Back at the question means to stay. */
export function useHeldLeave(isHeld: boolean, onLeave?: () => void) {
  const [question, setQuestion] = useState<{ leave: () => void }>();
  useLeaveQuestion(isHeld, (leave) => setQuestion(question ? undefined : { leave }), onLeave);
  return {
    isAsking: question !== undefined,
    stay: () => setQuestion(undefined),
    leave: () => question?.leave(),
  };
}
