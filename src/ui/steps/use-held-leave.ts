import {
  type NavigationAction,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  usePreventRemove,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';

/**
 * Holds back whatever would close the screen or the flow it stands for, until the player has said that they mean it:
 * while `isAsking` the screen asks them, and `leave` or `stay` is their answer. Back at the question means to stay.
 */
export function useHeldLeave(isHeld: boolean, onLeave?: () => void) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const [action, setAction] = useState<NavigationAction>();
  const [isLeaving, setIsLeaving] = useState(false);
  usePreventRemove(isHeld && !isLeaving, ({ data }) => {
    Keyboard.dismiss();
    setAction(action ? undefined : data.action);
  });

  // Only now is nothing held back any more.
  const go = useEffectEvent(() => {
    setIsLeaving(false);
    if (action) navigation.dispatch(action);
  });
  useEffect(() => {
    if (isLeaving) go();
  }, [isLeaving]);

  return {
    isAsking: action !== undefined,
    stay: () => setAction(undefined),
    leave() {
      if (isLeaving || !action) return;
      onLeave?.();
      setIsLeaving(true);
    },
  };
}
