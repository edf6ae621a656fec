/*
 * Builds the store slice of one campaign from its actions and from whose pot it is.
 */
import type { ApiError } from '@/core/http';
import { defineSlice } from '@/core/store';
import type { CampaignActions } from './campaignActions';
import type { CashbackCampaign } from './records';

interface CampaignState {
  loading: boolean;
  error: ApiError | null;
  campaign: CashbackCampaign | null;
}

interface Options extends CampaignActions {
  key: string;
  /** The user's own: at logout it goes, and so it does when nobody knows how it stands. */
  isOwn: boolean;
}

export const campaignSlice = ({ key, load, update, isOwn }: Options) =>
  defineSlice<CampaignState>({
    key,
    initial: { loading: true, error: null, campaign: null },
    on: on => {
      on(load.request, state => ({ ...state, loading: true, error: null }));
      // A null answer is stored as well, and takes the box away.
      on(load.requestSuccess, (_, campaign) => ({ loading: false, error: null, campaign }));
      // A failed load keeps a shared campaign but drops the user's own. With its id gone, a box in
      // front unsubscribes and asks once more.
      on(load.requestError, ({ campaign }, { error }) => ({
        loading: false,
        error,
        campaign: isOwn ? null : campaign,
      }));
      // Replaces the whole record, and leaves loading and error as they were.
      on(update.updateCampaign, (state, campaign) => ({ ...state, campaign }));
    },
    resetAtLogout: isOwn,
  });
