export { BalanceContainer } from './BalanceContainer';
export { MyBalance } from './MyBalance';
export { LAYOUT_TRANSITION, MY_BALANCE_HEIGHT } from './settings';
