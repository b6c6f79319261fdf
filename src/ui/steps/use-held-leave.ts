import {
  type NavigationAction,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  usePreventRemove,
} from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';

/**
 * Holds back whatever would close the screen or the flow it stands for, until the player has said that they mean it:
 * while `isAsking` the screen asks them, and `leave` or `stay` is their answer.
 */
export function useHeldLeave(isHeld: boolean, onLeave?: () => void) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const [action, setAction] = useState<NavigationAction>();
  usePreventRemove(isHeld && !action, ({ data }) => {
    Keyboard.dismiss();
    setAction(data.action);
  });

  return {
    isAsking: action !== undefined,
    stay: () => setAction(undefined),
    leave() {
      if (!action) return;
      onLeave?.();
      navigation.dispatch(action);
    },
  };
}
