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
import { nextTick, voidFn, waitShortly } from '#/core/utils/timing';
import { chat } from '#/platform/chat';
import { LoadingOverlay } from '#/ui/modals/LoadingOverlay';
import { scale } from '#/ui/theme/sizes';
import { getRefreshDelay, getTokenLifetime } from './token-lifetime';

const PROVIDER = { provider: 'INTERCOM' } as const;
const IN_APP_MESSAGES_DELAY = 3000;

/** One login to the app, or a visitor's stay, as the chat service is to know it. */
interface Guest {
  id: number;
  /** Whether the service has let them in. */
  isIn: boolean;
  /** It has refused them as the player, and has them as a visitor. */
  isUnidentified?: boolean;
  arrival?: Promise<void>;
  refreshTimer?: ReturnType<typeof setTimeout>;
  messagesTimer?: ReturnType<typeof setTimeout>;
}

/**
 * The one way to the chat service. Whoever is logged in to the app is logged in to the chat. What the service is told
 * goes through a queue: a login that is under way ends before the logout that follows it, and that before the next one.
 */
class IntercomClient {
  private guest: Guest = { id: 0, isIn: false };
  private queue: Promise<unknown> = Promise.resolve();
  private isStarted = false;
  /** Whom the service may still take its user for. */
  private known?: Guest;
  private isOpen = false;

  /** However many ask for it at the same time, the player is logged in once. */
  initialize(): Promise<void> {
    const { guest } = this;
    guest.arrival ??= this.letIn(guest).finally(() => {
      guest.arrival = undefined;
    });
    return guest.arrival;
  }

  /** Runs a step when those before have ended, unless its guest has gone by then. */
  private inTurn(guest: Guest, step: () => Promise<unknown>): Promise<unknown> {
    const turn = this.queue.then(() => (guest === this.guest ? step() : undefined));
    this.queue = turn.catch(voidFn);
    return turn;
  }

  private async letIn(guest: Guest): Promise<void> {
    const language = selectAppLang(getState());
    const isPlayer = selectIsLoggedIn(getState());
    try {
      const asking = isPlayer ? this.getIntercomAccessToken(guest) : undefined;
      const tokens = asking && (await waitShortly(asking));
      await this.inTurn(guest, async () => {
        await this.makeRoom();
        this.known = guest;
        await chat.setBottomPadding(scale(250));
        // Whoever is logged in by now has other tokens.
        if (guest !== this.guest) return;
        // Without a login the next opening tries again.
        const isIn = isPlayer ? await this.loginUser(guest, tokens) : Boolean(await this.loginVisitor());
        await this.describeUser(language);
        if (guest !== this.guest) return;
        guest.isIn = isIn;
        getLogger().info('[Intercom] initialized successfully');
        if (asking) this.keepProven(guest, asking, Boolean(tokens));
        clearTimeout(guest.messagesTimer);
        guest.messagesTimer = nextTick(
          () => chat.showInAppMessages(true).catch(voidFn),
          IN_APP_MESSAGES_DELAY,
        );
      });
    } catch (failure) {
      logFailure('Failed to initialize', failure);
    }
  }

  /** Tokens that the login could not wait for are handed in when they come. From then on they are renewed. */
  private async keepProven(
    guest: Guest,
    asking: Promise<ChatBotAccessToken | undefined>,
    areHandedIn: boolean,
  ): Promise<void> {
    const tokens = await asking;
    if (!tokens || guest !== this.guest) return;
    if (!areHandedIn) {
      // Without them the service may have refused the player.
      await (guest.isUnidentified
        ? this.inTurn(guest, () => this.loginUser(guest, tokens))
        : this.handIn(guest, tokens));
    }
    const lifetime = await this.getTokenSessionExpiration();
    if (guest === this.guest) this.scheduleTokenRefresh(guest, lifetime);
  }

  /** The service remembers its user over a restart of the app; who that was, is not known any more. */
  private async makeRoom(): Promise<void> {
    if (!this.isStarted) {
      const { intercom } = BuildEnv.appConfig;
      if (!intercom) throw new Error('This build has no chat');
      await chat.start(intercom.androidApiKey, intercom.appId);
      await chat.showInAppMessages(false);
      await chat.logOut();
      this.isStarted = true;
    }
    if (this.known && this.known !== this.guest) await this.logOut();
  }

  private async logOut(): Promise<void> {
    await chat.logOut();
    this.known = undefined;
  }

  private async loginVisitor(): Promise<true> {
    await chat.logInVisitor();
    return true;
  }

  /** The token that proves the player goes before the login. */
  private async loginUser(guest: Guest, tokens: ChatBotAccessToken | undefined): Promise<boolean> {
    try {
      const profile = selectUserProfile(getState());
      if (tokens) await chat.setUserToken(tokens.additionalToken ?? '');
      if (!profile) return false;

      const userId = profile.ecrExternalID ?? '';
      try {
        await chat.logIn({ email: profile.emailId ?? '', userId });
        guest.isUnidentified = false;
      } catch (refusal) {
        guest.isUnidentified = true;
        await chat.logOut();
        await chat.logInVisitor();
        getLogger().warn('[Intercom] fallback: logged in as unidentified user', { refusal });
        return true;
      }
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

  private async getIntercomAccessToken({ id }: Guest): Promise<ChatBotAccessToken | undefined> {
    const { initiate } = chatApi.endpoints.getChatBotAccessToken;
    const { data, error } = await getStore().dispatch(
      initiate({ ...PROVIDER, login: id }, { subscribe: false, forceRefetch: true }),
    );
    if (error) getLogger().warn('[Intercom] Failed to fetch access token', { error });
    return !error && typeof data === 'object' && data ? data : undefined;
  }

  private async getTokenSessionExpiration(): Promise<number> {
    const { initiate } = chatApi.endpoints.getChatBotsConfig;
    const { data, error } = await getStore().dispatch(initiate(currentLocale(), { subscribe: false }));
    if (error) getLogger().warn('[Intercom] Failed to fetch chat config', { error });
    return getTokenLifetime(data?.configurations?.[0]?.meta?.config?.tokenSessionExpiration);
  }

  private scheduleTokenRefresh(guest: Guest, lifetime: number): void {
    clearTimeout(guest.refreshTimer);
    guest.refreshTimer = nextTick(async () => {
      if (!guest.isIn) return;
      const tokens = await this.getIntercomAccessToken(guest);
      if (tokens) await this.handIn(guest, tokens);
      if (guest === this.guest) this.scheduleTokenRefresh(guest, lifetime);
    }, getRefreshDelay(lifetime));
  }

  private async handIn(guest: Guest, tokens: ChatBotAccessToken): Promise<void> {
    try {
      await this.inTurn(guest, async () => {
        await chat.setUserToken(tokens.additionalToken ?? '');
        await this.setAuthToken(tokens, 'failed to refresh auth token');
      });
    } catch (error) {
      getLogger().warn('[Intercom] failed to apply refresh token', { error });
    }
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
      // The chat may begin anew meanwhile, as it does after each start.
      let guest: Guest;
      do {
        guest = this.guest;
        if (!guest.isIn) {
          LoadingOverlay.show();
          await this.initialize();
        }
      } while (guest !== this.guest && isSameLogin());
      if (!isSameLogin() || !isHere()) return true;
      if (this.known !== guest) throw new Error('Somebody else may still be logged in to the chat');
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
    clearTimeout(this.guest.refreshTimer);
    clearTimeout(this.guest.messagesTimer);
    this.guest = { id: this.guest.id + 1, isIn: false };
    this.hideChat();
    // Where this fails, the next login begins with another try.
    this.inTurn(this.guest, async () => this.known && this.logOut()).catch(voidFn);
  }
}

const logFailure = (message: string, cause: unknown) =>
  getLogger().error(new AppError(`[Intercom] ${message}`, 'IntercomClient', cause));

export const intercomClient = new IntercomClient();
