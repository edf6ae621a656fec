/*
 * Joins the accounts' slice and the routine that fills it.
 */
import type { Feature } from '@/core/store';
import { watchAccountManager } from './routine';
import { accountManagerSlice } from './slice';

export const accountsFeature: Feature = { slices: [accountManagerSlice], routines: { watchAccountManager } };
