/*
 * Registers the campaign's slice and its routine as one feature, with the routine wrapped to run
 * until logout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchFirstTradeBonusCampaign } from './routine';
import { firstTradeBonusSlice } from './slice';

export const firstTradeBonusFeature: Feature = {
  slices: [firstTradeBonusSlice],
  routines: { watchFirstTradeBonusCampaign: untilLogout(watchFirstTradeBonusCampaign) },
};
