import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectReferralCampaignSummary, selectReferralProgramCampaign, useOnReward } from '../referral-program';
import { fetchReferralCampainSummary } from '../referral-program/actions';
import { selectFirstTradeBonusCampaign } from '../reward-guides';
import { fetchFirstTradeBonusCampaign } from '../reward-guides/first-trade-bonus/actions';
import { waitingRewards } from './waitingRewards';

/** Rewards in a coin that are promised and not paid yet, as the exchange counts them now. */
export function useWaitingRewards(currency: string) {
  const dispatch = useDispatch();
  const campaign = useSelector(selectReferralProgramCampaign);
  const summary = useSelector(selectReferralCampaignSummary);
  const bonus = useSelector(selectFirstTradeBonusCampaign);
  const load = () => {
    dispatch(fetchReferralCampainSummary.request({ campaignId: campaign?.id }));
    dispatch(fetchFirstTradeBonusCampaign.request());
  };
  useEffect(load, [campaign?.id]);
  useOnReward(currency, load);
  return {
    rewards: waitingRewards(currency, campaign, summary),
    bonus: bonus?.coin_currency === currency ? bonus : undefined,
  };
}
