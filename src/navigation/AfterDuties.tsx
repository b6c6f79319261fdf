import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { selectIsHeldBack, selectOwesRegulator } from '#/core/navigation/duties';
import { useNavigation } from '#/core/navigation/use-navigation';
import { useAppSelector } from '#/core/store/hooks';
import { WaitingScreen } from '#/ui/loader/WaitingScreen';

/** The steps of the regulator open within that time; whoever is not before them then has put them off. */
const STEPS_OPEN_WITHIN = 1000;

/**
 * Whoever presses "deposit" right after a start may still have new terms before them. Once shown, the content stays;
 * whoever puts the check of their documents off is not kept waiting for it here.
 */
export function AfterDuties({ children }: { children: ReactNode }) {
  const isHeldBack = useAppSelector(selectIsHeldBack);
  const [isAdmitted, setIsAdmitted] = useState(!isHeldBack);
  if (!isHeldBack && !isAdmitted) setIsAdmitted(true);

  const { goBack } = useNavigation();
  const leave = useEffectEvent(goBack);
  const isInFront = useIsFocused();
  const owesRegulator = useAppSelector(selectOwesRegulator);
  const isPutOff = owesRegulator && isInFront && !isAdmitted;
  useEffect(() => {
    if (!isPutOff) return;
    const timer = setTimeout(() => leave(), STEPS_OPEN_WITHIN);
    return () => clearTimeout(timer);
  }, [isPutOff]);
  return isAdmitted ? children : <WaitingScreen />;
}
