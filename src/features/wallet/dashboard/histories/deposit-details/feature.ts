/*
 * Joins the slice for one deposit with the routine that loads it.
 */
import type { Feature } from '@/core/store';
import { watchDepositCoinDetails } from './routine';
import { depositCoinDetails } from './slice';

export const depositCoinDetailsFeature: Feature = {
  slices: [depositCoinDetails],
  routines: { watchDepositCoinDetails },
};
