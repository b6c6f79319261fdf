import { type ReactNode, useState } from 'react';
import { selectIsHeldBack } from '#/core/navigation/duties';
import { useAppSelector } from '#/core/store/hooks';
import { WaitingScreen } from '#/ui/loader/WaitingScreen';

/** Whoever presses "deposit" right after a start may still have new terms before them. Once shown, the content stays. */
export function AfterDuties({ children }: { children: ReactNode }) {
  const isHeldBack = useAppSelector(selectIsHeldBack);
  const [isAdmitted, setIsAdmitted] = useState(!isHeldBack);
  if (!isHeldBack && !isAdmitted) setIsAdmitted(true);
  return isAdmitted ? children : <WaitingScreen />;
}
