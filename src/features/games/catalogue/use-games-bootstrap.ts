import { useEffect, useEffectEvent, useState } from 'react';
import type { GameRecord } from '#/api/platform-layer/games';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { AppError } from '#/core/errors/app-error';
import {
  selectAppLang,
  selectIsUserLocalisationReady,
  selectLegislation,
  selectLocalisationParams,
  selectMarket,
} from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { selectUserProfile } from '#/core/player/selectors';
import { selectCountryByIp, selectCountryByIpRegion } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { nextTick } from '#/core/utils/timing';
import { dropStaleCatalogues, getCatalogueKey, keepCatalogue, restoreCatalogue } from './catalogue-cache';
import { useGamesDownload } from './games-download';
import { setGames } from './games-state';
import { filterGamesRestrictions, processGamesLocalisation } from './prepare-catalogue';

interface Inputs {
  countryByIp?: string;
  regionOfAction?: string;
  countryOfRegistration?: string;
  legislation: string;
  locale: string;
}

/** Keeps the catalogue right for the player; true while the published one is theirs. The start waits for it. */
export function useGamesBootstrap(): boolean {
  const { games, etag, isLoading, isError, refetch } = useGamesDownload();
  const inputs = useInputs();
  const key = inputs && getCatalogueKey(etag, ...keyParts(inputs));
  const [publishedKey, setPublishedKey] = useState<string>();

  const download = useEffectEvent(refetch);
  useEffect(() => {
    if (!inputs || !key || etag === undefined || isLoading || isError) return;
    let isCurrent = true;
    const publish = (catalogue: GameRecord[]) => {
      // A slow run for the player's last country or licence must not offer what is barred in this one.
      if (!isCurrent) return;
      setGames(catalogue);
      setPublishedKey(key);
    };

    const known = etag ? restoreCatalogue(key) : undefined;
    if (known) publish(known);
    else if (games) {
      prepare(games, inputs)
        .then((catalogue) => {
          if (etag) {
            dropStaleCatalogues(etag);
            nextTick(() => keepCatalogue(key, catalogue));
          }
          publish(catalogue);
        })
        .catch((failure) =>
          getLogger().error(new AppError('Failed to process games', 'GamesBootstrapError', failure)),
        );
    } else download();

    return () => {
      isCurrent = false;
    };
  }, [inputs, key, etag, games, isLoading, isError]);

  return key !== undefined && publishedKey === key && !isLoading;
}

const keyParts = ({ countryByIp, regionOfAction, countryOfRegistration, legislation, locale }: Inputs) => [
  countryByIp,
  regionOfAction,
  countryOfRegistration,
  legislation,
  locale,
];

async function prepare(games: GameRecord[], { legislation, locale, ...facts }: Inputs) {
  const allowed = await filterGamesRestrictions(games, facts, legislation, facts.countryByIp);
  return processGamesLocalisation(allowed, locale);
}

/** Nothing while the player, their market or their licence is not settled. */
function useInputs(): Inputs | undefined {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const profile = useAppSelector(selectUserProfile);
  const isLocalised = useAppSelector(selectIsUserLocalisationReady);
  const legislation = useAppSelector(selectLegislation);
  const market = useAppSelector(selectMarket);
  const lang = useAppSelector(selectAppLang);
  const locale = useAppSelector(selectLocalisationParams).psLocale;
  // The rules write countries and regions in capitals.
  const countryByIp = useAppSelector(selectCountryByIp)?.toUpperCase();
  const region = useAppSelector(selectCountryByIpRegion)?.toUpperCase();
  const regionOfAction = countryByIp && region ? `${countryByIp}:${region}` : undefined;
  const countryOfRegistration = profile?.countryCode;
  const isSettled = isLoggedIn === Boolean(profile) && isLocalised && lang !== 'unknown';

  useEffect(() => {
    if (!countryByIp || !isSettled) return;
    getLogger().debug('[Games Bootstrap config]', {
      countryByIP: countryByIp,
      lang,
      market,
      countryCode: countryOfRegistration,
      regionOfAction,
      license: legislation,
      localisation: locale,
    });
  }, [isSettled, countryByIp, lang, market, countryOfRegistration, regionOfAction, legislation, locale]);

  return isSettled ? { countryByIp, regionOfAction, countryOfRegistration, legislation, locale } : undefined;
}
