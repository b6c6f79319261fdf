import { useEffect, useState } from 'react';
import { BuildEnv } from '#/core/config/build-env';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { voidFn } from '#/core/utils/timing';
import { AsyncStore } from '#/platform/async-store';

const VERSION_KEY = 'app_version';

/** What an earlier version kept in the asynchronous store is not read by this one. True when that is settled. */
export function useAfterAppUpdateRoutine(): boolean {
  const [isFinished, setIsFinished] = useState(false);
  useEffect(() => {
    forgetEarlierVersion().finally(() => setIsFinished(true));
  }, []);
  return isFinished;
}

async function forgetEarlierVersion(): Promise<void> {
  const lastVersion = await AsyncStore.getItem(VERSION_KEY).catch(voidFn);
  if (lastVersion === BuildEnv.appVersion) return;
  await AsyncStore.clear().catch((failure) =>
    getLogger().error(new AppError('Could not clear storage', 'Storage', failure)),
  );
  AsyncStore.setItem(VERSION_KEY, BuildEnv.appVersion).catch(voidFn);
}
