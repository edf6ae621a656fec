import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchReferralCampainSummary } from './actions';
import type { ReferralCampaignSummary } from './records';
import { referralCampaignSummary } from './summarySlice';
import { useOnReward } from './useOnReward';

/** How the user stands in a campaign: asked for when a page shows it, and again with each reward. */
export function useCampaignSummary({ id, coin_currency }: { id: number; coin_currency: string }) {
  const dispatch = useDispatch();
  const load = () => void dispatch(fetchReferralCampainSummary.request({ campaignId: id }));
  useEffect(load, [id]);
  useOnReward(coin_currency, load);
  const { summary, error } = useSelector(referralCampaignSummary.select);
  const isKnown = summary.earned_amount !== undefined;
  return {
    summary: isKnown ? (summary as ReferralCampaignSummary) : undefined,
    /** While an older one is there, nobody has to hear of it. */
    error: isKnown ? null : error,
    load,
  };
}
