/*
 * Joins the slice of frozen balances and that of the wallet's configuration with the watcher that
 * loads the balances, wrapped in untilLogout.
 */
import { walletConfigSlice } from '@/core/amounts/walletConfig';
import { type Feature, untilLogout } from '@/core/store';
import { watchFrozenBalances } from './routine';
import { frozenBalancesSlice } from './slice';

export const frozenBalancesFeature: Feature = {
  slices: [frozenBalancesSlice, walletConfigSlice],
  routines: { watchFrozenBalances: untilLogout(watchFrozenBalances) },
};
