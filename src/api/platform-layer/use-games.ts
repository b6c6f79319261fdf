/*
 * Supplies the lists of last played games and the jackpot games, leaving out requests whose
 * arguments are not ready. The argument for last played games is built in one place and is
 * `skipToken` until there is a licence, a ready configuration and a logged-in player.
 */
import { StandardLobbies } from '#/constants/games';
import { useCurrencyByAuth } from '#/core/hooks/use-currency';
import { useThisQuestion } from '#/core/requests/use-this-question';
import { skipToken } from '#/core/store/hooks';
import { olderThan, useIsConfigReady, useIsLoggedIn, useLocale } from './argument';
import {
  useGetCasinoLastPlayedGamesQuery,
  useGetJackpotGamesQuery,
  useGetLastPlayedGamesQuery,
  useGetLiveCasinoLastPlayedGamesQuery,
} from './games';

function useLastPlayedArgument(page: number, limit: number) {
  const locale = useLocale();
  const isReady = useIsConfigReady();
  const isLoggedIn = useIsLoggedIn();
  return locale.license && isReady && isLoggedIn ? { ...locale, page, limit } : skipToken;
}

export const useGetLastPlayedGames = (page = 1, limit = 40) =>
  useThisQuestion(useGetLastPlayedGamesQuery(useLastPlayedArgument(page, limit), olderThan(5)));

export function useGetLastPlayedGamesByLobby(lobbyName: string, skip = false, page = 1, limit = 40) {
  const argument = useLastPlayedArgument(page, limit);
  const isLive = lobbyName === StandardLobbies.LiveCasino;
  // Both queries are called on every render, as hooks must be, but at most one is sent. For the
  // live casino lobby this one gets `skipToken`; for any other lobby name the live one does.
  const casino = useThisQuestion(
    useGetCasinoLastPlayedGamesQuery(skip || isLive ? skipToken : argument, olderThan(5)),
  );
  const live = useThisQuestion(
    useGetLiveCasinoLastPlayedGamesQuery(skip || !isLive ? skipToken : argument, olderThan(5)),
  );
  return isLive ? live : casino;
}

/** Rests while the app is in the background. */
export function useJackpotGames({ skip = false, pollingInterval = 15_000 } = {}) {
  const currency = useCurrencyByAuth();
  // Asks again every 15 seconds by default, and not at all while the currency is unknown.
  return useThisQuestion(
    useGetJackpotGamesQuery(currency && !skip ? { currency } : skipToken, {
      pollingInterval,
      skipPollingIfUnfocused: true,
    }),
  );
}
