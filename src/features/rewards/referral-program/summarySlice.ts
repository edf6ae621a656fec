/*
 * Stores how the user stands in a campaign, with the loading state and the last error. Unlike the
 * referral account, an older summary stays in place during a new request and after a failed one,
 * so a page can go on showing it. Logout clears it.
 */
import { defineSlice, type RootState } from '@/core/store';
import { fetchReferralCampainSummary } from './actions';
import type { ReferralCampaignSummary } from './records';

interface SummaryState {
  /** Empty until it is there. */
  summary: Partial<ReferralCampaignSummary>;
  loading: boolean;
  error: string | null;
}

export const referralCampaignSummary = defineSlice({
  key: 'referralCampaignSummary',
  initial: { summary: {}, loading: false, error: null } as SummaryState,
  on: on => {
    // Without a campaign there is nothing to wait for.
    on(fetchReferralCampainSummary.request, (state, { campaignId }) =>
      campaignId ? { ...state, loading: true, error: null } : state,
    );
    // Replaces the whole state: the new summary is not merged with the fields of the one before.
    on(fetchReferralCampainSummary.requestSuccess, (_, { data }) => ({ summary: data, loading: false, error: null }));
    // An error can therefore stand beside a summary that is still there; useCampaignSummary
    // reports it only when there is none.
    on(fetchReferralCampainSummary.requestError, (state, { message }) => ({
      ...state,
      loading: false,
      error: message,
    }));
  },
  resetAtLogout: true,
});

export const selectReferralCampaignSummaryLoading = (state: RootState) => referralCampaignSummary.select(state).loading;
export const selectReferralCampaignSummary = (state: RootState) => referralCampaignSummary.select(state).summary;
