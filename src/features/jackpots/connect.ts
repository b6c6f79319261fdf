import {
  type JackpotSetting,
  type PlayerContext,
  ThrillTechEngine,
  type ThrillTechEngineConfig,
  type ThrillTechEngineEvent,
} from 'connect-fe-thrilltech';
import { AppError } from '#/core/errors/app-error';
import { showJackpotNotificationOnInitSignal } from '#/core/events/signals';
import { getLogger } from '#/core/logger/logger';
import { getStore } from '#/core/store/store';
import { resetThrillTech, setWsState } from '#/core/store/thrill-tech';

type EventCallback = (event: ThrillTechEngineEvent) => void;

/** The jackpot engine with the app's logger. */
export class ConnectEngine extends ThrillTechEngine {
  private playerContext?: PlayerContext;
  private eventCallback?: EventCallback;

  log(): void {}

  error(message: string, metadata?: Record<string, unknown>): void {
    getLogger().errorOnce(new AppError(message, 'ThrillTechEngine', metadata));
  }

  warn(message: string, metadata?: Record<string, unknown>): void {
    getLogger().warn(message, metadata);
  }

  warnOnce(message: string, metadata?: Record<string, unknown>): void {
    getLogger().warnOnce(message, metadata);
  }

  onEvent(event: ThrillTechEngineEvent): void {
    this.eventCallback?.(event);
  }

  getPlayerContext(): { playerContext: PlayerContext } {
    if (!this.playerContext) throw new Error('[ThrillTech]: Player context not set');
    return { playerContext: this.playerContext };
  }

  setPlayerContext(player: PlayerContext): void {
    this.playerContext = player;
  }

  setEventCallback(callback: EventCallback): void {
    this.eventCallback = callback;
  }
}

interface OptIn {
  jackpotId: string;
  optIn: boolean;
  amount: number;
  currency: string;
}

/** The way to the one engine. */
function createConnect() {
  let engine: ConnectEngine | undefined;
  let gameId: string | undefined;

  return {
    initialize(config: ThrillTechEngineConfig, settings: JackpotSetting[] = []): void {
      if (engine) return;
      try {
        engine = new ConnectEngine(config, settings);
        engine.setGameId(gameId);
        engine.initialize();
      } catch (failure) {
        engine = undefined;
        getLogger().error(
          new AppError('[ThrillTech]: Failed to initialize engine', 'ThrillTechConnect', failure),
        );
      }
    },

    getEngine: () => engine,

    /** Ends when the service has followed, fails when it has not or nobody knows. */
    async optIn({ jackpotId, optIn, amount, currency }: OptIn): Promise<void> {
      showJackpotNotificationOnInitSignal.value = false;
      if (!engine) throw new Error('[ThrillTech]: There is no engine');
      await engine.optIntoJackpot(jackpotId, optIn, amount, currency);
    },

    /** The game may be open before the engine is there. */
    setGameId(id?: string): void {
      gameId = id;
      engine?.setGameId(id);
    },

    /** Nobody looks at the jackpots: what is known of them stays for the next look, but no connection is. */
    rest(): void {
      engine?.stop();
      engine = undefined;
      getStore().dispatch(setWsState(null));
    },

    /** Leaves nothing that the next player could see. */
    cleanup(): void {
      this.rest();
      getStore().dispatch(resetThrillTech());
    },
  };
}

export type ThrillTechConnect = ReturnType<typeof createConnect>;

let ThrillTechConnectSingleton: ThrillTechConnect | undefined;

export function getThrillTechConnect(): ThrillTechConnect {
  ThrillTechConnectSingleton ??= createConnect();
  return ThrillTechConnectSingleton;
}
