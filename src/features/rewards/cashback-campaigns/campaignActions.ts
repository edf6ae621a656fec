/*
 * Makes the actions through which a campaign's box, saga and slice talk to each other. Each set
 * grows from one type prefix, which must differ between campaigns, or the actions of one would
 * also reach the saga and slice of the other.
 */
import type { ApiError } from '@/core/http';
import { action } from '@/core/store/action';
import type { CashbackCampaign } from './records';

export const loadActions = (type: string) => ({
  request: action(`${type}__REQUEST`),
  requestSuccess: action<CashbackCampaign | null>(`${type}__REQUEST_SUCCESS`),
  requestError: action<{ error: ApiError }>(`${type}__REQUEST_ERROR`),
});

export const updateActions = (type: string) => ({
  subscribe: action<Pick<CashbackCampaign, 'id'>>(`${type}__SUBSCRIBE`),
  unsubscribe: action(`${type}__UNSUBSCRIBE`),
  updateCampaign: action<CashbackCampaign>(`${type}__UPDATE_CAMPAIGN`),
});

/** How a campaign is loaded, and followed while it is on screen. */
export interface CampaignActions {
  load: ReturnType<typeof loadActions>;
  update: ReturnType<typeof updateActions>;
}
