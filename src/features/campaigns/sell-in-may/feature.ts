import { type Feature, untilLogout } from '@/core/store';
import { watchCampaignSellInMayCampaign } from './routine';
import { campaignSellInMayCampaign } from './slice';

export const sellInMayFeature: Feature = {
  slices: [campaignSellInMayCampaign],
  routines: { watchCampaignSellInMayCampaign: untilLogout(watchCampaignSellInMayCampaign) },
};
