/*
 * Bundles the slice of the details with the routine that watches them until logout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchInvestmentDetails } from './routine';
import { investmentDetails } from './slice';

export const investmentDetailsFeature: Feature = {
  slices: [investmentDetails],
  routines: { watchInvestmentDetails: untilLogout(watchInvestmentDetails) },
};
