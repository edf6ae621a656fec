import type { ApiError } from '@/core/http';
import { action } from '@/core/store/action';
import type { SellInMayCampaign, SpinType } from './records';

const type = (name: string) => `vantorix/campaign/sell-in-may/${name}`;

export const loadCampaign = {
  request: action<{ refreshingScreen?: string } | undefined>(type('LOAD_CAMPAIGN__REQUEST')),
  requestSuccess: action<SellInMayCampaign>(type('LOAD_CAMPAIGN__REQUEST_SUCCESS')),
  requestError: action<{ error: ApiError }>(type('LOAD_CAMPAIGN__REQUEST_ERROR')),
};
export const updateCampaign = {
  subscribe: action<Pick<SellInMayCampaign, 'id'>>(type('UPDATE_CAMPAIGN__SUBSCRIBE')),
  unsubscribe: action(type('UPDATE_CAMPAIGN__UNSUBSCRIBE')),
  updateCampaign: action<SellInMayCampaign>(type('UPDATE_CAMPAIGN__UPDATE_CAMPAIGN')),
};
export const openGiftBox = {
  open: action<SpinType>(type('OPEN_GIFT_BOX__OPEN')),
  /** The box is open, or stayed shut. */
  done: action(type('OPEN_GIFT_BOX__DONE')),
};
