/*
 * Joins the wallet config for everywhere with that of the market and gives the result to
 * components.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { WalletConfig } from '#/core/remote-config/app-config';
import { selectWalletConfig, selectWalletConfigGlobal } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { deepMerge } from '#/core/utils/objects';

/**
 * Merged again only when one of the two configs changes. A merge inside the hook could give a new
 * object at each store update and render its users for nothing.
 */
const selectMergedWalletConfig = createSelector(
  [selectWalletConfigGlobal, selectWalletConfig],
  (everywhere, ofMarket) => deepMerge<WalletConfig | undefined>(everywhere, ofMarket),
);

export const useWalletConfig = () => useAppSelector(selectMergedWalletConfig);
