import type { ApiError } from '@/core/http';
import { defineSlice } from '@/core/store';
import { loadCampaign, openGiftBox, updateCampaign } from './actions';
import type { SellInMayCampaign, SpinType } from './records';

interface CampaignState {
  loading: boolean;
  error: ApiError | null;
  campaign: SellInMayCampaign | null;
  /** Of which kind the box is that is being opened. */
  opening: SpinType | null;
}

export const campaignSellInMayCampaign = defineSlice<CampaignState>({
  key: 'campaignSellInMayCampaign',
  initial: { loading: true, error: null, campaign: null, opening: null },
  on: on => {
    on(loadCampaign.request, state => ({ ...state, loading: true, error: null }));
    on(loadCampaign.requestSuccess, (state, campaign) => ({ ...state, loading: false, error: null, campaign }));
    on(loadCampaign.requestError, (state, { error }) => ({ ...state, loading: false, error, campaign: null }));
    on(updateCampaign.updateCampaign, (state, campaign) => ({ ...state, campaign }));
    on(openGiftBox.open, (state, opening) => ({ ...state, opening }));
    on(openGiftBox.done, state => ({ ...state, opening: null }));
  },
  resetAtLogout: true,
});
