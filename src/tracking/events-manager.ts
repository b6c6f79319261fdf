import { Event } from '#/constants/tracking';
import { BuildEnv } from '#/core/config/build-env';
import { AppError } from '#/core/errors/app-error';
import { normalizeTrackingData } from '#/core/errors/redaction';
import { getLogger } from '#/core/logger/logger';
import { selectStaticAuthFlow } from '#/core/remote-config/selectors';
import type { TrackingUserInfo } from '#/core/services';
import { getState } from '#/core/store/store';
import { mixpanelController } from './mixpanel';
import type {
  ErrorEventParams,
  Meta,
  SiteEventParams,
  TransactionEventParams,
  UiInteractionEventParams,
  UiModalEventParams,
  ViewChangeEventParams,
} from './records';
import { gtmHelper } from './tag-manager';

interface EventKind {
  title: string;
  errorName: string;
  /** The tag manager hears of the kind; with `meta` also of the details beside the event. */
  tagManager?: 'event' | 'event and meta';
}

const KINDS: Record<Event, EventKind> = {
  Transaction: { title: 'transaction', errorName: 'TransactionError', tagManager: 'event' },
  SiteEvent: { title: 'site', errorName: 'SiteEventError', tagManager: 'event and meta' },
  UiModal: { title: 'UI modal', errorName: 'UiModalError', tagManager: 'event and meta' },
  UiInteraction: { title: 'UI interaction', errorName: 'UiInteractionError', tagManager: 'event and meta' },
  Error: { title: 'error', errorName: 'ErrorEventError', tagManager: 'event' },
  ViewChange: { title: 'view change', errorName: 'ErrorEventError' },
};

/** The one way to analytics: what is reported goes to the tag manager and to Mixpanel, or nowhere while it is off. */
export class TrackingEventsManager {
  enabled = false;

  init({ mixpanelFlag = false, gtmFlag = false } = {}): void {
    const { firebase, mixpanel } = BuildEnv.modulesSupport;
    this.enabled = true;
    if (firebase && gtmFlag) gtmHelper.enabled = true;
    if (mixpanel && mixpanelFlag) mixpanelController.init();
  }

  async identifyUser(user: TrackingUserInfo): Promise<void> {
    if (!this.enabled) return;
    const identification = mixpanelController.identifyUser(user);
    gtmHelper.identifyUser(user);
    await identification;
  }

  flushSession(): void {
    if (!this.enabled) return;
    mixpanelController.resetUser();
    gtmHelper.flushSession();
  }

  dispatchTransaction(label: string, params: TransactionEventParams): void {
    this.#dispatch(Event.Transaction, label, params);
  }

  dispatchSiteEvent(label: string, params: SiteEventParams): void {
    this.#dispatch(Event.SiteEvent, label, params);
  }

  dispatchUiModal(label: string, params: UiModalEventParams): void {
    this.#dispatch(Event.UiModal, label, params);
  }

  dispatchUiInteraction(label: string, params: UiInteractionEventParams = {}): void {
    this.#dispatch(Event.UiInteraction, label, params);
  }

  dispatchError(label: string, params: ErrorEventParams): void {
    this.#dispatch(Event.Error, label, params);
  }

  dispatchViewChange(params: ViewChangeEventParams): void {
    this.#dispatch(Event.ViewChange, '', params);
  }

  #dispatch(event: Event, eventLabel: string, params: object): void {
    if (!this.enabled) return;
    const { title, errorName, tagManager } = KINDS[event];
    const baseParams = getBasicParams();
    const { normalizedPayload: parameters } = normalizeTrackingData({ ...baseParams, ...params });
    try {
      if (tagManager) {
        const meta = tagManager === 'event and meta' ? (parameters.meta as Meta | undefined) : undefined;
        gtmHelper.dispatch({ event, eventLabel, parameters, meta });
      }
      mixpanelController.dispatch({ event, eventLabel: eventLabel || undefined, baseParams, parameters });
    } catch (failure) {
      getLogger().error(
        new AppError(
          `[TrackingEventsManager] Error dispatching ${title} event`,
          `TrackingEventsManager${errorName}`,
          failure,
        ),
        { eventLabel, normalizedPayload: parameters },
      );
    }
  }
}

/** By which way players of the market log in and register. */
function getBasicParams() {
  const authFlow = selectStaticAuthFlow(getState());
  return { loginFlow: authFlow?.login ?? 'custom', registrationFlow: authFlow?.registration ?? 'custom' };
}

export const trackingEventsManager = new TrackingEventsManager();
