/*
 * Bundles the contest's state with the routine that answers its requests, ready for the store.
 */
import type { Feature } from '@/core/store';
import { watchMarketingInvestmentContest } from './routine';
import { marketingInvestmentContest } from './slice';

export const investmentContestFeature: Feature = {
  slices: [marketingInvestmentContest],
  routines: { watchMarketingInvestmentContest },
};
