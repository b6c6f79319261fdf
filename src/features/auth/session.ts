import { endOfToday, startOfYesterday } from 'date-fns';
import { fundsApi } from '#/api/back-office/funds';
import { httpConfigService } from '#/api/config/http-config-service';
import { rememberLogin } from '#/api/pipeline/login';
import { refuseWebPages } from '#/api/pipeline/refuse-web-pages';
import { withRetryInterceptor } from '#/api/pipeline/retry';
import { bearer, type OstrixResponse, version } from '#/api/platform-layer/calls';
import { APP_CONFIGURABLE_FEATURES } from '#/constants/app';
import { PLATFORM_PROXY_ENDPOINTS } from '#/constants/proxies';
import { setInitialRedirect } from '#/core/app-slice/slice';
import { selectAccessToken, selectRefreshToken } from '#/core/auth/selectors';
import { logout as clearSession } from '#/core/auth/session';
import { setAccessToken, setAuth, setRefreshToken, setSessionTimer } from '#/core/auth/slice';
import type { AuthData } from '#/core/auth/types';
import { AppError } from '#/core/errors/app-error';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { getLogger } from '#/core/logger/logger';
import { drawerController } from '#/core/navigation/drawer-controller';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { selectIsFeatureEnabledByMarketOrLegislation } from '#/core/remote-config/selectors';
import { readServed } from '#/core/served/read-served';
import { record, type Served, text } from '#/core/served/shapes';
import type { LogoutOptions } from '#/core/services';
import { getState, getStore } from '#/core/store/store';
import { normalizePath } from '#/core/utils/urls';
import { createHttpClient } from '#/platform/http';
import { clearWebData } from '#/platform/web-data';
import type { LoginAttempt } from './login/login-attempt';
import { showOCSEModalSignal } from './login/login-errors';

export interface GrantedLogin {
  attempt: LoginAttempt;
  authData: AuthData;
  isRegistrationFlow?: boolean;
}

/** From here on the player is logged in, whichever way the login was granted. */
export function loginHandler({ attempt, authData, isRegistrationFlow }: GrantedLogin): void {
  if (attempt.isOver()) return;
  if (selectAccessToken(getState())) endSession();
  getStore().dispatch(setAuth(authData));
  eventManager.emit(AppEventsList.afterLogin, { authData, isRegistrationFlow });
  startSession();
}

/** The session clock goes on from another device where the operator counts a session that still runs, else it starts now. */
async function startSession(): Promise<void> {
  const isSameLogin = rememberLogin();
  const now = Date.now();
  const startTime = await findSessionStart();
  if (isSameLogin()) getStore().dispatch(setSessionTimer(startTime || now));
}

async function findSessionStart(): Promise<number | undefined> {
  const { SESSION_TRANSACTIONS } = APP_CONFIGURABLE_FEATURES;
  if (!selectIsFeatureEnabledByMarketOrLegislation(getState(), SESSION_TRANSACTIONS)) return undefined;
  const { data } = await getStore().dispatch(
    fundsApi.endpoints.getSessionWiseTransactions.initiate(
      { start: startOfYesterday(), end: endOfToday() },
      { subscribe: false, forceRefetch: true },
    ),
  );
  const startTime = data?.find(({ endTime }) => !endTime)?.startTime;
  return startTime ? Date.parse(startTime) : undefined;
}

const tokens = record({ accessToken: text, refreshToken: text }, ['accessToken', 'refreshToken']);
type Tokens = Served<typeof tokens>;

/** Outside the request pipeline, which waits for it. The network's own login page is no answer. */
const refreshClient = createHttpClient({ timeout: 30_000 });
refuseWebPages(refreshClient);
withRetryInterceptor(refreshClient, {
  retry: 2,
  // Not after a hang: every call of the player waits for it.
  statusCodesToRetry: [
    [429, 429],
    [500, 598],
  ],
});
let refresh: { token: string; answer: Promise<Tokens> } | undefined;

/** However many requests are refused at the same time, their new token is fetched once. */
export async function refreshToken(): Promise<Tokens> {
  const token = selectRefreshToken(getState());
  if (!token) throw new Error('refreshToken is not found');
  if (refresh?.token !== token) {
    const answer: Promise<Tokens> = fetchTokens(token).finally(() => {
      if (refresh?.answer === answer) refresh = undefined;
    });
    refresh = { token, answer };
  }
  return refresh.answer;
}

async function fetchTokens(token: string): Promise<Tokens> {
  const baseUrl = await httpConfigService.getBaseApiUrl();
  const { data: answer } = await refreshClient.get<OstrixResponse>('/auth/token/refresh', {
    baseURL: normalizePath(baseUrl, PLATFORM_PROXY_ENDPOINTS.OSTRIX_LAYER),
    headers: { ...httpConfigService.baseHeaders, ...bearer(token), ...version(1) },
  });
  if (answer.status !== 'Success') throw new Error('The token was not refreshed');
  const { accessToken, refreshToken } = readServed(tokens, answer.data, 'the new tokens');
  // The session may have ended meanwhile; its late answer must not bring it back.
  if (selectRefreshToken(getState()) !== token) throw new Error('The session has ended');

  const { dispatch } = getStore();
  dispatch(setAccessToken(accessToken));
  dispatch(setRefreshToken(refreshToken));
  return { accessToken, refreshToken };
}

/** The one way out, whatever the cause; it needs no network. */
export async function logout({ reason }: LogoutOptions = {}): Promise<void> {
  drawerController.close();
  RootNavigation.popToTop();
  getStore().dispatch(setInitialRedirect(null));
  endSession({ reason });
}

function endSession(options: LogoutOptions = {}): void {
  getStore().dispatch(clearSession());
  showOCSEModalSignal.value = false;
  clearWebData().catch((failure) =>
    getLogger().error(new AppError('Could not clear the web data', undefined, failure)),
  );
  eventManager.emit(AppEventsList.afterLogout, options);
}
