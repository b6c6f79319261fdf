import { useEffect } from 'react';
import { useGetAppConfigQuery } from '#/api/static-files/endpoints';
import { AppError } from '#/core/errors/app-error';
import { selectAppLang } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { type AppConfig, appConfig as appConfigShape } from '#/core/remote-config/app-config';
import {
  selectAppConfig,
  selectIsConfigReady,
  selectIsRemoteConfigLoading,
} from '#/core/remote-config/selectors';
import { setAppConfig } from '#/core/remote-config/slice';
import { useGetAppConfigGlobalQuery } from '#/core/requests/static-files';
import { readServed } from '#/core/served/read-served';
import type { Layer } from '#/core/served/shapes';
import { useAppDispatch, useAppSelector } from '#/core/store/hooks';
import { Toast } from '#/core/toast';
import { freshAnswer } from './fresh-answer';
import { mergeConfigs } from './merge-configs';

/** Loads the app configuration into the store: the global file with the one of the language over it. */
export function useAppConfig() {
  const dispatch = useAppDispatch();
  const lang = useAppSelector(selectAppLang);
  const isConfigReady = useAppSelector(selectIsConfigReady);
  const isConfigLoading = useAppSelector(selectIsRemoteConfigLoading);
  const appConfig = useAppSelector(selectAppConfig);

  const options = { skip: !isConfigReady || isConfigLoading };
  const globalQuery = useGetAppConfigGlobalQuery(undefined, options);
  const localQuery = useGetAppConfigQuery({ lang }, options);
  const global = freshAnswer(globalQuery);
  const local = freshAnswer(localQuery);

  useEffect(() => {
    dispatch(setAppConfig(global && local ? merge(global, local) : null));
  }, [global, local]);

  const isError = globalQuery.isError || localQuery.isError;
  useEffect(() => {
    if (isError) Toast.error({ message: 'S3 AppConfig loading error' });
  }, [isError]);

  return { loaded: Boolean(appConfig), appConfig };
}

function merge(global: Layer, local: Layer): AppConfig {
  try {
    return readServed(appConfigShape, mergeConfigs(global, local), 'the app configuration');
  } catch (failure) {
    getLogger().error(new AppError('Error merging global and local app configs', 'useAppConfig', failure));
    return {};
  }
}
