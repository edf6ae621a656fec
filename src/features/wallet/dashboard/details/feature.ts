/*
 * Bundles the wallet page's state with the routine that fills it, so that the two are registered
 * together.
 */
import type { Feature } from '@/core/store';
import { watchCurrencyDetail } from './routine';
import { currencyDetailSlice } from './slice';

export const currencyDetailFeature: Feature = { slices: [currencyDetailSlice], routines: { watchCurrencyDetail } };
