/*
 * Defines the actions by which a load of the country's campaign is asked for and answered.
 */
import { action } from '@/core/store/action';
import type { ReferralProgramCampaign } from './records';

/**
 * `campaign('REQUEST')` ends in `CAMPAIGN__REQUEST`; the names must differ, as reducers and
 * routines tell actions apart by them.
 */
const campaign = (name: string) => `vantorix/referral-program/FETCH_REFERRAL_PROGRAM_CAMPAIGN__${name}`;

/** Asks which invitations the current country rewards. */
export const fetchReferralProgramCampaign = {
  request: action(campaign('REQUEST')),
  requestSuccess: action<{ data: ReferralProgramCampaign | null }>(campaign('REQUEST_SUCCESS')),
  requestError: action<{ message: string }>(campaign('REQUEST_ERROR')),
};
