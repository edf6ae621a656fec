/*
 * Bundles the slices and sagas of both campaigns for the store; without its saga, a slice's load
 * requests would go unanswered.
 */
import type { Feature } from '@/core/store';
import { campaignCashbackCampaign, watchCampaignCashbackCampaign } from './bigTrade';
import { campaignRovuzeCashbackCampaign, watchCampaignRovuzeCashbackCampaign } from './welcome';

export const cashbackCampaignsFeature: Feature = {
  slices: [campaignCashbackCampaign, campaignRovuzeCashbackCampaign],
  routines: { watchCampaignCashbackCampaign, watchCampaignRovuzeCashbackCampaign },
};
