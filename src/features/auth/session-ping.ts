import { OstrixWebsocketService } from '#/api/sockets/platform-layer/service';
import { lookup } from '#/constants/table';
import { selectUserInfo } from '#/core/auth/selectors';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { selectAppLang } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { selectStaticConfig } from '#/core/remote-config/selectors';
import { getState } from '#/core/store/store';
import { stripNonNumeric } from '#/core/utils/strings';

const PING_PAUSE = 60_000;

/** When the last ping that arrived was sent. */
let lastPing = Date.now();

/** As long as the app talks to a back end, the platform layer must not take its player for gone. */
export function startSessionPingWatcher(): void {
  // A listener counts once, however often the watcher is started.
  eventBus.on(EventBusEvents.apiCall, pingWhenDue);
  eventBus.on(EventBusEvents.balanceUpdate, pingWhenDue);
}

function pingWhenDue(): void {
  const now = Date.now();
  if (now - lastPing < PING_PAUSE) return;
  try {
    const state = getState();
    if (!lookup(selectStaticConfig(state)?.sessionInactivity, selectAppLang(state))?.enabled) return;
    const playerId = stripNonNumeric(selectUserInfo(state)?.user?.id);
    if (!playerId) return;
    OstrixWebsocketService.getInstance().emitUserSessionPing({ playerId }, (failure) => {
      if (failure) warn(failure);
      else lastPing = now;
    });
  } catch (failure) {
    warn(failure);
  }
}

const warn = (failure: unknown) =>
  getLogger().warn('[SessionPingWatcher] Error emitting session ping', { error: failure });
