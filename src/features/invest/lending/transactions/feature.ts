/*
 * Bundles the list's slice with its watcher, so that whoever registers one has both.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchLendingTransactions } from './routine';
import { lendingTransactions } from './slice';

export const lendingTransactionsFeature: Feature = {
  slices: [lendingTransactions],
  routines: { watchLendingTransactions: untilLogout(watchLendingTransactions) },
};
