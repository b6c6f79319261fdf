export { BonusTile } from './bonuses/BonusTile';
export { NoBonusTile } from './bonuses/NoBonusTile';
export { useWalletConfig } from './bonuses/use-wallet-config';
export { CashierButton } from './button/CashierButton';
export { SideBarWithdrawals } from './pending-withdrawals/SideBarWithdrawals';
export { WithdrawalsNotification } from './pending-withdrawals/WithdrawalsNotification';
export type { CashierRequest } from './routing/choose-cashier';
export { withDpWdAvailabilityCheck } from './routing/with-dp-wd-availability-check';
