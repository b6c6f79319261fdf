import { useEffect } from 'react';
import { useGetMobileAppQaConfigQuery } from '#/api/static-files/endpoints';
import { selectIsQaConfigEnabledInContext, selectMobileAppConfig } from '#/core/app-slice/selectors';
import { setMobileAppConfig } from '#/core/app-slice/slice';
import { selectAppLang } from '#/core/localisation/selectors';
import { selectIsConfigReady } from '#/core/remote-config/selectors';
import {
  useGetMobileAppGlobalConfigQuery,
  useGetMobileAppLocalConfigQuery,
} from '#/core/requests/static-files';
import { MMKVEncryptedStorage, MMKVGamesStorage } from '#/core/storage/stores';
import { useAppDispatch, useAppSelector } from '#/core/store/hooks';
import { voidFn } from '#/core/utils/timing';
import { AsyncStore } from '#/platform/async-store';
import { freshAnswer } from './fresh-answer';
import { mergeMobileAppConfig, readSwitches } from './mobile-app-config';

/** Loads the mobile app's own configuration into the store and tells what it switches. */
export function useMobileAppConfigBootstrap() {
  const dispatch = useAppDispatch();
  const lang = useAppSelector(selectAppLang);
  const skip = !useAppSelector(selectIsConfigReady);
  const hasQaLayer = useAppSelector(selectIsQaConfigEnabledInContext);
  const mobileAppConfig = useAppSelector(selectMobileAppConfig);

  const global = freshAnswer(useGetMobileAppGlobalConfigQuery(undefined, { skip }));
  const local = freshAnswer(useGetMobileAppLocalConfigQuery({ lang }, { skip }));
  const qa = freshAnswer(useGetMobileAppQaConfigQuery(undefined, { skip: skip || !hasQaLayer }));

  useEffect(() => {
    const isComplete = global && local && (qa || !hasQaLayer);
    dispatch(setMobileAppConfig(isComplete ? mergeMobileAppConfig({ global, local, qa }) : undefined));
  }, [global, local, qa, hasQaLayer]);

  const isClearingForced = Boolean(mobileAppConfig?.force_clear_storage);
  useEffect(() => {
    if (!isClearingForced) return;
    AsyncStore.clear().catch(voidFn);
    MMKVEncryptedStorage.clearAll();
    MMKVGamesStorage.clearAll();
  }, [isClearingForced]);

  return { loaded: Boolean(mobileAppConfig), mobileAppConfig, ...readSwitches(mobileAppConfig) };
}
