import { useEffect, useLayoutEffect, useState } from 'react';
import { rememberLogin } from '#/api/pipeline/login';
import { selectPendingRegulatorySteps } from '#/core/auth/selectors';
import { usePress } from '#/core/hooks/use-press';
import { useDuty } from '#/core/navigation/duties';
import { useNavigation } from '#/core/navigation/use-navigation';
import { useAppSelector } from '#/core/store/hooks';
import { translateServed } from '#/core/translation/i18n';
import { ContentBoundary } from '#/ui/errors/ContentBoundary';
import { getTitleOptions } from '#/ui/navigation/header-options';
import { closeModal } from '#/ui/outside-pages/use-guarded-leave';
import { BrokenStep } from './BrokenStep';
import { finishStep } from './flow';
import { HeaderLogoutButton } from './LogoutButton';
import { STEP_SCREENS } from './step-screens';

/** The step that is due, and after it the next, until the list is done. Only what the player may put off can be closed. */
export function RegulatoryFlowScreen() {
  const navigation = useNavigation();
  const [first] = useAppSelector(selectPendingRegulatorySteps);
  // What a notice offers opens only when the player has asked for it.
  const [askedFor] = useState(first);
  const step = first?.representation === 'modal' || first === askedFor ? first : undefined;
  const { Screen, canBeLeft = false } = (step && STEP_SCREENS[step.stepName]) ?? {};

  useLayoutEffect(() => {
    if (!step) return;
    navigation.setOptions({
      ...getTitleOptions(translateServed(step.titleKey)),
      headerShown: Boolean(step.titleKey),
      gestureEnabled: canBeLeft,
      ...(!canBeLeft && {
        headerBackVisible: false,
        headerLeft: () => null,
        headerRight: HeaderLogoutButton,
      }),
    });
  }, [navigation, step, canBeLeft]);

  useDuty(Boolean(step) && !canBeLeft);
  useEffect(() => {
    if (!step) closeModal('CustomFlowModal');
  }, [step]);

  // One answer to a step, whichever of its buttons gives it.
  const [pass, isBusy] = usePress(async (write: () => Promise<boolean>) => {
    const isSameLogin = rememberLogin();
    const isWritten = await write();
    if (isWritten && step && isSameLogin()) finishStep(step.stepName);
  });

  if (!step) return null;
  return (
    <ContentBoundary
      name={step.stepName}
      fallback={(retry) => <BrokenStep retry={retry} canBeLeft={canBeLeft} />}
    >
      {Screen ? <Screen key={step.stepName} step={step} isBusy={isBusy} pass={pass} /> : <BrokenStep />}
    </ContentBoundary>
  );
}
