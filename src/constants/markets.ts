import { NAVIGATION_ITEMS as BASE_NAVIGATION_ITEMS } from 'fe-constants/navigation';

export * from 'fe-constants/markets';
export {
  CURRENCY_POSITION,
  type CurrencyPosition,
  EXTERNAL_NAVIGATION_ITEMS,
  LAYOUT,
  type Layout,
} from 'fe-constants/navigation';

export const NAVIGATION_ITEMS = { ...BASE_NAVIGATION_ITEMS, PREFERENCES: 'preferences' } as const;
