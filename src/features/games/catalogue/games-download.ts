import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { httpConfigService } from '#/api/config/http-config-service';
import { withRetryInterceptor } from '#/api/pipeline/retry';
import { type GameRecord, indexedGame } from '#/api/platform-layer/games';
import { AppError } from '#/core/errors/app-error';
import { useReconnect } from '#/core/hooks/use-reconnect';
import { getLogger } from '#/core/logger/logger';
import { selectMiddlewareConfig } from '#/core/remote-config/selectors';
import { readServed } from '#/core/served/read-served';
import { list } from '#/core/served/shapes';
import { useAppSelector } from '#/core/store/hooks';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { nextTick } from '#/core/utils/timing';
import { rewriteLocalhostForAndroidEmulator } from '#/platform/device';
import { createHttpClient } from '#/platform/http';

interface Download {
  games?: GameRecord[];
  /** The version of the index: not yet known, or null when the server names none. */
  etag?: string | null;
  isLoading: boolean;
  isError: boolean;
}

const client = withRetryInterceptor(createHttpClient({ timeout: 30_000 }));

/** The index of all games: first only its version, then, when someone needs it, the list itself. */
export function useGamesDownload() {
  const origin = rewriteLocalhostForAndroidEmulator(useAppSelector(selectMiddlewareConfig)?.assetsOrigin);
  const [download, setDownload] = useState<Download>({ isLoading: false, isError: false });
  const requestedFrom = useRef<string>(undefined);

  async function request(method: 'HEAD' | 'GET', from: string) {
    requestedFrom.current = from;
    setDownload((last) => ({ ...last, isLoading: true }));
    const answer = await requestIndex(method, from).catch(reportFailure);
    if (requestedFrom.current !== from) return;
    requestedFrom.current = undefined;
    setDownload((last) =>
      answer
        ? { ...answer, isLoading: false, isError: false }
        : { etag: last.etag, isLoading: false, isError: true },
    );
  }

  const findVersion = useEffectEvent((from: string) => request('HEAD', from));
  useEffect(() => {
    if (origin) findVersion(origin);
  }, [origin]);

  useReconnect(() => {
    const isFree = origin && !requestedFrom.current;
    if (isFree && download.isError) request(download.etag === undefined ? 'HEAD' : 'GET', origin);
  });

  return {
    ...download,
    refetch() {
      if (origin && !requestedFrom.current) request('GET', origin);
    },
  };
}

async function requestIndex(method: 'HEAD' | 'GET', baseURL: string) {
  const { Referer, Origin, 'User-Agent': userAgent } = httpConfigService.baseHeaders;
  const { status, headers, data } = await client.request<unknown>({
    method,
    baseURL,
    url: '/games/index.json?v=1',
    headers: {
      Referer,
      Origin,
      'User-Agent': userAgent,
      Accept: 'application/json',
      'Cache-Control': 'must-revalidate',
    },
  });
  if (!String(headers['content-type'] ?? '').startsWith('application/json')) {
    throw new Error(`Request failed with status ${status}`);
  }
  if (method === 'GET' && !data) throw new Error('The games index is empty');
  const games = data ? readServed(list(indexedGame), data, 'the games index') : undefined;
  return { games, etag: (headers.etag as string | undefined) || null };
}

function reportFailure(failure: unknown): undefined {
  nextTick(() => Toast.error({ message: translate('errors.loadGames') }));
  getLogger().error(new AppError('Games fetching error', 'NetworkError', failure));
}
