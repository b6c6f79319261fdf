import { useEffect, useEffectEvent } from 'react';
import { checkActionBlockByLegislation } from '#/constants/legislation-config';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { selectIsLoggedIn, selectUserInfo } from '#/core/auth/selectors';
import { AppError } from '#/core/errors/app-error';
import { useUserCurrency } from '#/core/hooks/use-currency';
import { useReconnect } from '#/core/hooks/use-reconnect';
import { getLogger } from '#/core/logger/logger';
import { selectUserProfile } from '#/core/player/selectors';
import {
  selectLegislationByIp,
  selectThrillTechConfig,
  selectThrillTechRemoteConfig,
} from '#/core/remote-config/selectors';
import { useSignalValue } from '#/core/signals';
import { useAppDispatch, useAppSelector } from '#/core/store/hooks';
import { resetThrillTech } from '#/core/store/thrill-tech';
import { getThrillTechConnect } from './connect';
import { createEngineEventHandler } from './engine-events';
import { jackpotNeedsSignal } from './needs';

/** Keeps the jackpots up to date while somebody logged in can see them; runs once, at the root of the app. */
export function useThrillTechEngine(): void {
  const dispatch = useAppDispatch();
  const isNeeded = useSignalValue(jackpotNeedsSignal) > 0;
  const isAllowed = useIsAllowed();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const { enabled, jackpots = {} } = useAppSelector(selectThrillTechConfig) ?? {};
  const {
    host,
    operatorId,
    brandId,
    sources,
    protocol = 'https',
  } = useAppSelector(selectThrillTechRemoteConfig) ?? {};
  const token = useAppSelector(selectUserInfo)?.pragmaticSessionId;
  const { ecrExternalID: id, countryCode: country } = useAppSelector(selectUserProfile) ?? {};
  const currency = useUserCurrency();
  const isAvailable = Boolean(
    isLoggedIn && isAllowed && enabled && host && operatorId && brandId && sources && currency,
  );
  const isReady = isNeeded && isAvailable;

  /** A running engine keeps the configuration that it began with. */
  const start = useEffectEvent(() => {
    if (!host || !operatorId || !brandId) return undefined;
    const config = { host, operatorId, brandId, sources, protocol, enabled };
    const settings = Object.entries(jackpots).map(([jackpotId, setting]) => ({
      id: jackpotId,
      fallbackCurrency: setting.contributionCurrency,
      potsSequence: setting.potsSequence?.split(',').map((pot) => pot.trim()) ?? [],
    }));
    const events = createEngineEventHandler();
    getThrillTechConnect().initialize(config, settings);
    getThrillTechConnect().getEngine()?.setEventCallback(events.handle);
    getLogger().debug('[ThrillTech]: Engine initialized', { config, settings });
    return events.stop;
  });

  useEffect(() => {
    if (!isReady) return;
    const stopEvents = start();
    return () => {
      stopEvents?.();
      getThrillTechConnect().rest();
    };
  }, [isReady]);

  useEffect(() => {
    const engine = isReady ? getThrillTechConnect().getEngine() : undefined;
    if (!engine || !id || !token || !currency || !country) return;
    const playerContext = { id, token, currency, country };
    engine.setPlayerContext(playerContext);
    engine
      .startSession()
      .catch((failure) =>
        getLogger().error(
          new AppError('[ThrillTech]: Failed to start session', 'useThrillTechEngine', failure),
        ),
      );
    getLogger().debug('[ThrillTech]: Session started', { playerContext });
    return () => {
      engine.endSession();
      getLogger().debug('[ThrillTech]: Session ended');
    };
  }, [isReady, id, token, currency, country]);

  // What was known of the jackpots belongs to one player, and outlasts the pauses in which nobody looks at them.
  useEffect(() => {
    if (!isAvailable) return;
    return () => void dispatch(resetThrillTech());
  }, [isAvailable, id, token, currency, country]);

  useReconnect(() => getThrillTechConnect().getEngine()?.retrySession());
}

function useIsAllowed(): boolean {
  const flags = useFeatureFlags();
  const legislation = useAppSelector(selectLegislationByIp) ?? '';
  const jurisdiction = useAppSelector(selectUserInfo)?.userJurisdiction ?? '';
  if (!flags?.thrill_tech) return false;
  return !flags.thrill_tech_legislation_check || !checkActionBlockByLegislation(legislation, jurisdiction);
}
