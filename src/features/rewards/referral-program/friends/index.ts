/*
 * Declares what the friends page needs around it: its component, its features, its words and how
 * it is refreshed. Refreshing reads the store directly, as it runs outside React.
 */
import { getState } from '@/core/store';
import type { PageModule } from '@/navigation';
import { referralProgramFeature } from '../feature';
import { fetchReferralList } from '../referral-list/actions';
import { referralListFeature } from '../referral-list/feature';
import { selectReferralProgramCampaign } from '../slice';
import { fetchFriendsAndEarning } from './actions';
import { friendsAndEarningFeature } from './feature';
import { friendsAndEarningList } from './slice';

export { FriendsPage as default } from './FriendsPage';
/**
 * The features of both lists are needed, because which one is shown depends on campaign data that
 * is known only at run time.
 */
export const features: PageModule['features'] = [referralProgramFeature, friendsAndEarningFeature, referralListFeature];
export const words: PageModule['words'] = ['rewards', 'navigationPhone', 'verification'];

/** The page shows one of two lists. */
export const refresh: PageModule['refresh'] = (_, refreshingScreen) => {
  const state = getState();
  if (selectReferralProgramCampaign(state)) return fetchReferralList.request({ refreshingScreen });
  // Repeats the last request with its tier and page. No perPage is given, so the saga falls back
  // to 10 rows.
  const { tier, page } = friendsAndEarningList.select(state);
  return fetchFriendsAndEarning({ tier, page, refreshingScreen });
};
