/*
 * Joins the slice that holds one fund with the routine that fills it, until logout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchEarnFundDetails } from './routine';
import { earnFundDetails } from './slice';

export const earnFundDetailsFeature: Feature = {
  slices: [earnFundDetails],
  routines: { earnFundDetails: untilLogout(watchEarnFundDetails) },
};
