/*
 * Bundles the slice with the watcher that fills it, so a page can register both at once.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchLendingTransactionDetail } from './routine';
import { lendingTransactionDetail } from './slice';

export const lendingTransactionDetailFeature: Feature = {
  slices: [lendingTransactionDetail],
  routines: { watchLendingTransactionDetail: untilLogout(watchLendingTransactionDetail) },
};
