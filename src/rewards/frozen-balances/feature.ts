/*
 * Joins the slice of frozen balances to the routine that watches them until logout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchFrozenBalances } from './routine';
import { frozenBalancesSlice } from './slice';

export const frozenBalancesFeature: Feature = {
  slices: [frozenBalancesSlice],
  routines: { watchFrozenBalances: untilLogout(watchFrozenBalances) },
};
