/*
 * Turns a game's slug into something a web view can open, or into an error to show. The effect
 * waits for the slug, the licence and the language, then requestLaunch settles the country, asks
 * the layer for a session and converts the answer. A refusal or an unusable answer comes back as a
 * value in the same state as a success, and a counter lets the screen ask again.
 */
import { useEffect, useState } from 'react';
import { gamesApi } from '#/api/platform-layer/games';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import { selectUserProfile } from '#/core/player/selectors';
import type { ApiErrorResult } from '#/core/requests/caches';
import { coreBackOfficeApi } from '#/core/requests/core-endpoints';
import { useAppDispatch, useAppSelector } from '#/core/store/hooks';
import { type AppDispatch, getState } from '#/core/store/store';
import { waitShortly } from '#/core/utils/timing';
import type { WebViewSource } from '#/platform/web-view/types';
import {
  BaseError,
  GameLoadError,
  genericGameLoadError,
  getGameFetchingErrorMessage,
  MissingGameError,
} from './game-errors';
import { getLaunchSource } from './launch-source';

/**
 * An answer holds either a source or an error; queryError comes only beside an error, when the
 * request itself failed.
 */
interface Launch {
  source?: WebViewSource;
  error?: BaseError;
  /** Why the layer refused to launch the game. */
  queryError?: ApiErrorResult;
}

/** Asks for a new session of the game each time a screen opens it, and when it has to open it again. */
export function useGameLaunchSource(
  slug: string,
  lobbyName?: string,
): Launch & { isFetching: boolean; relaunch(): void } {
  const dispatch = useAppDispatch();
  const lang = useAppSelector(selectAppLang);
  const license = useAppSelector(selectLegislation);
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  // While this is false nothing is requested, and isFetching is false too.
  const isReady = Boolean(slug && license && lang !== 'unknown');
  const [launch, setLaunch] = useState<Launch>();
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!isReady) return;
    // Belongs to one run of the effect. If the slug changes from one game to another, the cleanup
    // turns it off, so a late answer for the first cannot replace the second.
    let isCurrent = true;
    setLaunch(undefined);
    requestLaunch(dispatch, { slug, lang, license: license ?? '' }, isLoggedIn, lobbyName).then(
      (answer) => isCurrent && setLaunch(answer),
    );
    return () => {
      isCurrent = false;
    };
  }, [isReady, slug, lang, license, isLoggedIn, lobbyName, attempt]);

  // Clearing the launch reports fetching at once, and the new count reruns the effect. Two calls
  // within one render both turn 0 into 1, so they cause one new request.
  function relaunch(): void {
    setLaunch(undefined);
    setAttempt(attempt + 1);
  }

  return { ...launch, isFetching: isReady && !launch, relaunch };
}

/**
 * Skips the cached answer and leaves no subscription behind, so a session is not reused from the
 * cache.
 */
const AFRESH = { forceRefetch: true, subscribe: false } as const;

/**
 * A known country limits the wait: if the fresh profile is not there in time, the known one
 * serves. Without one the request is awaited to its end.
 */
async function findCountry(dispatch: AppDispatch): Promise<string | undefined> {
  const known = selectUserProfile(getState())?.countryCode;
  const request = dispatch(coreBackOfficeApi.endpoints.userProfile.initiate(undefined, AFRESH));
  const answer = await (known ? waitShortly(request) : request);
  return answer ? answer.data?.countryCode : known;
}

async function requestLaunch(
  dispatch: AppDispatch,
  game: { slug: string; lang: string; license: string },
  isLoggedIn: boolean,
  lobbyName: string | undefined,
): Promise<Launch> {
  const reg = isLoggedIn ? await findCountry(dispatch) : undefined;
  // Without a country the layer serves the demo, which a player must not take for the real game.
  if (isLoggedIn && !reg) return { error: genericGameLoadError() };

  const { data, error } = await dispatch(gamesApi.endpoints.getOstrixGame.initiate({ ...game, reg }, AFRESH));
  if (error) {
    // Errors without a status did not come as an HTTP answer; 0 gives them the shape that the
    // message lookup reads.
    const queryError = 'status' in error ? error : { status: 0 };
    return { queryError, error: getGameFetchingErrorMessage(queryError) };
  }
  try {
    // Thrown so that the catch below treats it like a failure of getLaunchSource. Errors of the
    // app's own kind keep their message, others become a GameLoadError.
    if (!data || typeof data === 'string') throw new MissingGameError();
    return { source: getLaunchSource(data, lobbyName) };
  } catch (failure) {
    return { error: failure instanceof BaseError ? failure : new GameLoadError() };
  }
}
