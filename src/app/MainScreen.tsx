import { useEffect } from 'react';
import type { AppStatus } from '#/core/app-slice/types';
import { voidFn } from '#/core/utils/timing';
import { AppVersionChecker } from '#/features/app-update/entry';
import { LiveSpinsWithFeatureFlag } from '#/features/games/entry';
import { InfoScreenWatcher } from '#/features/info-screen/InfoScreenWatcher';
import { MainStackNavigator } from '#/navigation/MainStackNavigator';
import { DrawerLayout } from '#/navigation/side-bar/DrawerLayout';
import { lockPortrait } from '#/platform/orientation';
import { SystemBars } from '#/platform/system-bars';
import { LoadingOverlayHost } from '#/ui/modals/LoadingOverlay';
import { modalOverlays } from '#/ui/modals/modal-overlays';
import { SuccessPopupHost } from '#/ui/modals/SuccessPopup';

const lightBars = { statusBar: 'light', navigationBar: 'light' } as const;
const shownBars = { statusBar: false, navigationBar: false };

/** The navigation tree, and above it what can appear over every screen. */
export function MainScreen({ appStatus }: { appStatus: AppStatus }) {
  useEffect(() => {
    lockPortrait().catch(voidFn);
  }, []);

  return (
    <>
      <DrawerLayout>
        <MainStackNavigator appStatus={appStatus} />
      </DrawerLayout>
      <SuccessPopupHost />
      <LoadingOverlayHost />
      <LiveSpinsWithFeatureFlag />
      {[...modalOverlays].map(([name, Host]) => (
        <Host key={name} />
      ))}
      <AppVersionChecker />
      <InfoScreenWatcher />
      <SystemBars style={lightBars} hidden={shownBars} />
    </>
  );
}
