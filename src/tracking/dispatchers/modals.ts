import type { EventBonusWalletCloseAction, EventUiModalAction } from '#/constants/tracking';
import { trackingEventsManager } from '../events-manager';
import type { Meta } from '../records';

export const dispatchTrackingUiModal = (label: string, eventAction: EventUiModalAction, meta: Meta = {}) =>
  trackingEventsManager.dispatchUiModal(label, { eventAction, meta });

export const dispatchTrackingUiModalRegistration = (action: EventUiModalAction, meta?: Meta) =>
  dispatchTrackingUiModal('Registration', action, meta);

export const dispatchTrackingBonusWalletOpen = () => dispatchTrackingUiModal('BonusesWallet', 'Open');

export const dispatchTrackingBonusWalletClose = (
  closeReason: EventBonusWalletCloseAction,
  bonusCode: string,
) => dispatchTrackingUiModal('BonusesWallet', 'Close', { closeReason, bonusCode });
