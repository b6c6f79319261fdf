import { rememberLogin } from '#/api/pipeline/login';
import { currentLocale } from '#/api/platform-layer/argument';
import { type ChatBotAccessToken, chatApi } from '#/api/platform-layer/chat';
import { BRAND_LOWERCASE } from '#/constants/brand';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { BuildEnv } from '#/core/config/build-env';
import { AppError } from '#/core/errors/app-error';
import { selectAppLang } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { rememberPlace } from '#/core/navigation/root-navigation';
import { selectUserProfile } from '#/core/player/selectors';
import type { ChatTopic } from '#/core/services';
import { getState, getStore } from '#/core/store/store';
import { getErrorMessage } from '#/core/translation/error-messages';
import { nextTick, voidFn } from '#/core/utils/timing';
import { chat } from '#/platform/chat';
import { LoadingOverlay } from '#/ui/modals/LoadingOverlay';
import { scale } from '#/ui/theme/sizes';
import { FALLBACK_TOKEN_LIFETIME, getRefreshDelay, getTokenLifetime } from './token-lifetime';

const PROVIDER = { provider: 'INTERCOM' } as const;
const IN_APP_MESSAGES_DELAY = 3000;

/** Tells whether the chat still belongs to whoever a step was begun for. */
type IsCurrent = () => boolean;

/**
 * The one way to the chat service. Whoever is logged in to the app is logged in to the chat: each `reset` begins a new
 * generation, and a step of an older one that ends late changes nothing any more.
 */
class IntercomClient {
  private isInitialized = false;
  private isOpen = false;
  private generation = 0;
  private tokenLifetime = FALLBACK_TOKEN_LIFETIME;
  private refreshTimer?: ReturnType<typeof setTimeout>;
  private messagesTimer?: ReturnType<typeof setTimeout>;
  private initialization?: Promise<void>;
  /** Ends when nobody of before is logged in to the service any more. */
  private vacancy?: Promise<void>;
  /** A login that the service has not answered yet. */
  private login?: Promise<unknown>;

  /** However many ask for it at the same time, the player is logged in once. */
  initialize(): Promise<void> {
    if (!this.initialization) {
      const { generation } = this;
      const initialization = this.register(() => generation === this.generation).finally(() => {
        if (this.initialization === initialization) this.initialization = undefined;
      });
      this.initialization = initialization;
    }
    return this.initialization;
  }

  private async register(isCurrent: IsCurrent): Promise<void> {
    try {
      if (!this.vacancy) this.vacateBy(this.start());
      await this.vacancy;
      if (!isCurrent()) return;
      const language = selectAppLang(getState());
      await chat.setBottomPadding(scale(250));
      if (!isCurrent()) return;
      const hasLogin = selectIsLoggedIn(getState())
        ? await this.loginUser(isCurrent)
        : await this.loginVisitor();
      if (!isCurrent()) return;
      await this.describeUser(language);
      if (!isCurrent()) return;

      // Without a login the next opening tries again.
      this.isInitialized = hasLogin;
      getLogger().info('[Intercom] initialized successfully');
      clearTimeout(this.messagesTimer);
      this.messagesTimer = nextTick(() => chat.showInAppMessages(true).catch(voidFn), IN_APP_MESSAGES_DELAY);
    } catch (failure) {
      logFailure('Failed to initialize', failure);
    }
  }

  /** The service remembers its user over a restart of the app; who that was, is not known any more. */
  private async start(): Promise<void> {
    const { intercom } = BuildEnv.appConfig;
    if (!intercom) throw new Error('This build has no chat');
    await chat.start(intercom.androidApiKey, intercom.appId);
    await chat.showInAppMessages(false);
    await chat.logOut();
  }

  private async loginVisitor(): Promise<true> {
    await this.answerTo(chat.logInVisitor());
    return true;
  }

  private async answerTo(login: Promise<unknown>): Promise<void> {
    this.login = login;
    try {
      await login;
    } finally {
      if (this.login === login) this.login = undefined;
    }
  }

  /** The token that proves the player goes before the login. */
  private async loginUser(isCurrent: IsCurrent): Promise<boolean> {
    try {
      const [tokens, lifetime] = await Promise.all([this.fetchTokens(), this.fetchTokenLifetime()]);
      if (!isCurrent()) return false;
      const profile = selectUserProfile(getState());
      if (tokens) {
        await chat.setUserToken(tokens.additionalToken ?? '');
        if (!isCurrent()) return false;
        this.tokenLifetime = lifetime;
        this.scheduleTokenRefresh();
      }
      if (!profile) return false;

      const userId = profile.ecrExternalID ?? '';
      try {
        await this.answerTo(chat.logIn({ email: profile.emailId ?? '', userId }));
      } catch (refusal) {
        if (!isCurrent()) return false;
        await chat.logOut();
        if (!isCurrent()) return false;
        await this.loginVisitor();
        getLogger().warn('[Intercom] fallback: logged in as unidentified user', { refusal });
        return true;
      }
      if (!isCurrent()) return false;
      if (tokens) await this.setAuthToken(tokens, 'failed to set auth token on login');
      getLogger().info('[Intercom] user logged in', { userId });
      return true;
    } catch (failure) {
      logFailure('Failed to login user', failure);
      return false;
    }
  }

  private async describeUser(language: string): Promise<void> {
    try {
      await chat.updateUser({
        languageOverride: language.slice(0, 2),
        customAttributes: { siteId: `${BRAND_LOWERCASE}_${language}`, operating_system: 'android' },
      });
      getLogger().info('[Intercom] user attributes set');
    } catch (error) {
      getLogger().warn('[Intercom] failed to set user attributes', { error });
    }
  }

  private async setAuthToken({ ostrixToken = '' }: ChatBotAccessToken, complaint: string): Promise<void> {
    try {
      await chat.setAuthTokens({ security_token: ostrixToken });
    } catch (error) {
      getLogger().warn(`[Intercom] ${complaint}`, { error });
    }
  }

  private async fetchTokens(): Promise<ChatBotAccessToken | undefined> {
    const { initiate } = chatApi.endpoints.getChatBotAccessToken;
    const { data, error } = await getStore().dispatch(
      initiate({ ...PROVIDER, login: this.generation }, { subscribe: false, forceRefetch: true }),
    );
    if (error) getLogger().warn('[Intercom] Failed to fetch access token', { error });
    return !error && typeof data === 'object' && data ? data : undefined;
  }

  private async fetchTokenLifetime(): Promise<number> {
    const { initiate } = chatApi.endpoints.getChatBotsConfig;
    const { data, error } = await getStore().dispatch(initiate(currentLocale(), { subscribe: false }));
    if (error) getLogger().warn('[Intercom] Failed to fetch chat config', { error });
    return getTokenLifetime(data?.configurations?.[0]?.meta?.config?.tokenSessionExpiration);
  }

  private scheduleTokenRefresh(): void {
    const { generation } = this;
    clearTimeout(this.refreshTimer);
    this.refreshTimer = nextTick(
      () => this.refreshToken(() => generation === this.generation),
      getRefreshDelay(this.tokenLifetime),
    );
  }

  private async refreshToken(isCurrent: IsCurrent): Promise<void> {
    if (!this.isInitialized) return;
    const tokens = await this.fetchTokens();
    if (!isCurrent()) return;
    try {
      if (tokens) {
        await chat.setUserToken(tokens.additionalToken ?? '');
        if (!isCurrent()) return;
        await this.setAuthToken(tokens, 'failed to refresh auth token');
      }
    } catch (error) {
      getLogger().warn('[Intercom] failed to apply refresh token', { error });
    }
    if (isCurrent()) this.scheduleTokenRefresh();
  }

  /** Support sees what the chat is about. False when the service cannot open it. */
  presentChat({ errorCode, reason }: ChatTopic = {}): Promise<boolean> {
    return this.present('chat', async () => {
      if (errorCode !== undefined || reason !== undefined) {
        const known = reason ?? getErrorMessage(errorCode) ?? '';
        await chat.updateUser({ customAttributes: { regflow_error_messages: known } });
      }
      await chat.open();
    });
  }

  async presentHelpCenter(): Promise<void> {
    await this.present('help center', () => chat.openHelpCenter());
  }

  /** Also when the login to the chat has failed: the service may still take a message. */
  private async present(what: string, open: () => Promise<unknown>): Promise<boolean> {
    const isSameLogin = rememberLogin();
    // Whoever touches the loader, or goes elsewhere, has given up.
    const isHere = rememberPlace();
    try {
      let generation: number;
      do {
        generation = this.generation;
        if (!this.isInitialized) {
          LoadingOverlay.show();
          await this.initialize();
        }
      } while (generation !== this.generation && isSameLogin());
      if (!isSameLogin() || !isHere()) return true;
      if (!this.vacancy) throw new Error('Somebody else may still be logged in to the chat');
      this.isOpen = true;
      await open();
      return true;
    } catch (failure) {
      logFailure(`Failed to present ${what}`, failure);
      return false;
    } finally {
      LoadingOverlay.hide();
    }
  }

  async hideChat(): Promise<void> {
    if (!this.isOpen) return;
    this.isOpen = false;
    try {
      await chat.close();
    } catch (failure) {
      logFailure('Failed to hide chat', failure);
    }
  }

  /** The next opening logs in whoever is there then. */
  reset(): void {
    this.generation += 1;
    this.isInitialized = false;
    this.initialization = undefined;
    this.tokenLifetime = FALLBACK_TOKEN_LIFETIME;
    clearTimeout(this.refreshTimer);
    clearTimeout(this.messagesTimer);
    this.hideChat();
    if (this.vacancy) this.vacateBy(this.logOut(this.vacancy, this.login));
    this.login = undefined;
  }

  /** Where it fails, the next initialization begins with another try. */
  private vacateBy(logout: Promise<void>): void {
    const vacancy = logout.catch((failure) => {
      if (this.vacancy === vacancy) this.vacancy = undefined;
      throw failure;
    });
    vacancy.catch(voidFn);
    this.vacancy = vacancy;
  }

  private async logOut(before: Promise<void>, login: Promise<unknown> | undefined): Promise<void> {
    await before;
    await chat.logOut();
    if (!login) return;
    // One that was under way may have come after the logout.
    await login.catch(voidFn);
    await chat.logOut();
  }
}

const logFailure = (message: string, cause: unknown) =>
  getLogger().error(new AppError(`[Intercom] ${message}`, 'IntercomClient', cause));

export const intercomClient = new IntercomClient();
