import { useEffect, useState } from 'react';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { selectIsNavigationContainerReady } from '#/core/app-slice/selectors';
import { BuildEnv } from '#/core/config/build-env';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { navigationRef } from '#/core/navigation/root-navigation';
import { selectUserProfile } from '#/core/player/selectors';
import { ClientId } from '#/core/storage/client-id';
import { useAppSelector } from '#/core/store/hooks';
import { sessionRecording } from '#/platform/session-recording';
import { MSClarityNavigationTracker } from '../navigation-trackers';
import { quietly } from '../quietly';
import { msClarityContext } from './context';

/** Records the session with Microsoft Clarity where build, flag and project allow it. */
export function useMSClarity(): void {
  const isWanted = Boolean(useFeatureFlags()?.ms_clarity) && BuildEnv.modulesSupport.msClarity;
  const ecrExternalID = useAppSelector(selectUserProfile)?.ecrExternalID;
  const isNavigationReady = useAppSelector(selectIsNavigationContainerReady);
  const [isStarted, setIsStarted] = useState(false);

  useEffect(() => {
    const projectId = BuildEnv.appConfig.msClarityProjectId?.android;
    if (isStarted || !isWanted || !projectId) return;
    start(projectId);
    setIsStarted(true);
  }, [isWanted, isStarted]);

  useEffect(() => {
    if (isStarted && ecrExternalID) quietly(() => sessionRecording.setTag('ecrExternalId', ecrExternalID));
  }, [isStarted, ecrExternalID]);

  useEffect(() => {
    if (isStarted && isNavigationReady) MSClarityNavigationTracker.register(navigationRef);
  }, [isStarted, isNavigationReady]);
}

function start(projectId: string): void {
  try {
    sessionRecording.start(projectId);
    getLogger().debug('[Clarity] initialized, screen recording started.');
    msClarityContext.initialized = true;
    quietly(() => sessionRecording.setUserId(ClientId.get()));
  } catch (failure) {
    getLogger().error(new AppError('[Clarity] Cannot start screen recording', 'MSClarityError', failure));
  }
}
