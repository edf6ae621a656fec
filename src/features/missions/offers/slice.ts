/*
 * Keeps one page of offers with its loading state. A request only marks the state as loading; its
 * success or failure then replaces the state as a whole, so pages don't add up.
 */
import type { ApiError } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import type { MissionOffer } from '../records';
import { loadMissionOffers, loadMissionOffersError, loadMissionOffersSuccess } from './actions';

interface MissionOffersState {
  loading: boolean;
  error: ApiError | null;
  /**
   * An object lists number-like keys in ascending order, so the order has to be kept apart in the
   * ids.
   */
  missionOffers: Record<string, MissionOffer>;
  /** Those of the open page, in the server's order. */
  missionOfferIds: number[];
  meta: PagingMeta | null;
}

/**
 * Shared by the start and by a failure.
 */
const nothing = { missionOffers: {}, missionOfferIds: [], meta: null };

export const missionOffers = defineSlice({
  key: 'missionOffers',
  initial: { loading: false, error: null, ...nothing } as MissionOffersState,
  on: on => {
    // The old rows stay while the next page loads.
    on(loadMissionOffers, state => ({ ...state, loading: true, error: null }));
    on(loadMissionOffersSuccess, (_, { data, meta }) => ({
      loading: false,
      error: null,
      missionOffers: Object.fromEntries(data.map(one => [one.id, one])),
      missionOfferIds: data.map(({ id }) => id),
      meta,
    }));
    // A failure drops the rows and meta.
    on(loadMissionOffersError, (_, { error }) => ({ loading: false, error, ...nothing }));
  },
});
