/*
 * Joins the slice that holds the history with the routine that fills it, wrapped in untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchTransactionHistory } from './routine';
import { transactionHistorySlice } from './slice';

export const transactionHistoryFeature: Feature = {
  slices: [transactionHistorySlice],
  routines: { watchTransactionHistory: untilLogout(watchTransactionHistory) },
};
