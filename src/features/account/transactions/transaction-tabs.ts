import { mirror } from '#/constants/table';

export const TransactionTabsEnum = mirror('BetsTab', 'PaymentsTab', 'SessionsTab');
export type TransactionTab = keyof typeof TransactionTabsEnum;
