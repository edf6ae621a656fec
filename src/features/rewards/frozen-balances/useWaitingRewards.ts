/*
 * Gathers what the user is still promised in one coin, for the page of that coin. It asks for the
 * referral account, the campaign's summary and the first-trade bonus, and reads the results back
 * from the store, so the returned values change as the answers arrive.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { rewardText, selectReferralAccount, selectReferralProgramCampaign, useOnReward } from '../referral-program';
import { fetchReferralCampainSummary, renewReferralAccountInfo } from '../referral-program/actions';
import { selectFirstTradeBonusCampaign } from '../reward-guides';
import { fetchFirstTradeBonusCampaign } from '../reward-guides/first-trade-bonus/actions';

/** Rewards in a coin that are promised and not paid yet, as the exchange counts them now. */
export function useWaitingRewards(currency: string) {
  const dispatch = useDispatch();
  const campaign = useSelector(selectReferralProgramCampaign);
  // An account without a list counts as one with no rewards, so the filter below has something to
  // work on.
  const { waiting_rewards = [] } = useSelector(selectReferralAccount);
  const bonus = useSelector(selectFirstTradeBonusCampaign);
  const load = () => {
    dispatch(renewReferralAccountInfo());
    dispatch(fetchReferralCampainSummary.request({ campaignId: campaign?.id })); // for the way to the reward
    dispatch(fetchFirstTradeBonusCampaign.request());
  };
  // The summary belongs to a campaign, so everything is asked for again once the campaign's id is
  // known or changes.
  useEffect(load, [campaign?.id]);
  useOnReward(currency, load);
  // Both parts are narrowed to the coin: for usdt, a reward of 0.3 usdt stays and one of 7 btc
  // goes. A bonus in another coin becomes undefined.
  return {
    rewards: waiting_rewards
      .filter(({ coin_currency }) => coin_currency === currency)
      .map(({ role, amount }) => ({ role, amount: rewardText(amount, currency) })),
    bonus: bonus?.coin_currency === currency ? bonus : undefined,
  };
}
