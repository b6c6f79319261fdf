import { getTotalBonus } from '#/api/player/balance';
import { PAYMENT_TRANSACTION_TYPES } from '#/constants/payments';
import { selectUserInfo } from '#/core/auth/selectors';
import { AppError } from '#/core/errors/app-error';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { showBonusMoneyUsedNotificationSignal } from '#/core/events/signals';
import type { WebsocketMessage } from '#/core/events/websocket-message';
import { getLogger } from '#/core/logger/logger';
import { ostrixlayerApi, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { coreBackOfficeApi } from '#/core/requests/core-endpoints';
import { service } from '#/core/services';
import { getState, getStore } from '#/core/store/store';
import { selectIsUIVisible } from '#/core/store/thrill-tech';
import { handleNumericValue } from '#/core/utils/numbers';
import { nextTick } from '#/core/utils/timing';
import type { BalanceMessage } from './service';

const { DEPOSIT, WITHDRAWAL, CANCELLED } = PAYMENT_TRANSACTION_TYPES;
const selectBalance = coreBackOfficeApi.endpoints.getBalance.select();

export function handleBalanceUpdate(message: WebsocketMessage<BalanceMessage>): void {
  const { payload } = message;
  if (payload?.cashBalance == null) {
    const text = 'an unexpected ws data object received';
    getLogger().error(new AppError(text, 'BalanceUpdateError', message));
    return;
  }
  const { dispatch } = getStore();
  const { transactionType } = payload;
  const realCashBalance = Math.round(handleNumericValue(payload.cashBalance) * 100);
  const crpBalance = handleNumericValue(payload.crpBalance);
  const wrpBalance = handleNumericValue(payload.wrpBalance);
  const drpBalance = handleNumericValue(payload.drpBalance);
  const bonus = getTotalBonus(crpBalance, wrpBalance, drpBalance, false);

  if (usesBonusMoney(transactionType, bonus)) showBonusMoneyUsedNotificationSignal.value = true;
  eventBus.emit(EventBusEvents.balanceUpdate);
  dispatch(
    coreBackOfficeApi.util.updateQueryData('getBalance', undefined, (balance) => {
      Object.assign(balance, {
        realCashBalance,
        crpBalance,
        wrpBalance,
        drpBalance,
        rrpBalance: handleNumericValue(payload.rrpBalance),
        balanceAvailableForGame: Math.round(realCashBalance + bonus),
      });
    }),
  );

  // An answer that is on its way may be older than this push, and one that failed has left nothing to change.
  if (selectBalance(getState()).status !== 'fulfilled') {
    dispatch(vedidavurEvorurodiBoApi.util.invalidateTags(['USER_BALANCE']));
  }

  if (transactionType === DEPOSIT) {
    eventManager.emit(AppEventsList.afterDeposit);
    eventBus.emit(EventBusEvents.depositSuccess);
  } else if (transactionType === WITHDRAWAL || transactionType === CANCELLED) {
    dispatch(ostrixlayerApi.util.invalidateTags(['PENDING_WITHDRAWALS']));
  }
}

/** Whether a bet was paid with bonus money, which the jackpots do not take; compares with the balance so far. */
function usesBonusMoney(transactionType: string | undefined, bonus: number): boolean {
  const state = getState();
  if (!selectIsUIVisible(state)) return false;
  if (transactionType === 'CASINO_FREESPIN_BUYIN') return true;
  const balance = selectBalance(state).data;
  if (transactionType !== 'CASINO_BUYIN' || !balance) return false;
  const bonusSoFar = getTotalBonus(balance.crpBalance, balance.wrpBalance, balance.drpBalance, false);
  return bonusSoFar > 0 && bonusSoFar !== bonus;
}

export function handleBonusUpdate(): void {
  const { dispatch } = getStore();
  dispatch(ostrixlayerApi.util.invalidateTags(['REWARDS']));
  dispatch(vedidavurEvorurodiBoApi.util.invalidateTags(['ACTIVE_BONUS_LIST']));
}

export function handleSessionTermination({ sessionId }: WebsocketMessage): void {
  nextTick(() => {
    const current = selectUserInfo(getState())?.pragmaticSessionId;
    // The other channel may have told of it, too, and whoever has logged in again meanwhile keeps the new session.
    if (current === sessionId) service('user')?.logout();
  }, 1000);
}
