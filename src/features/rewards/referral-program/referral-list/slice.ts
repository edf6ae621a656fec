/*
 * Keeps the page of friends on view, the chosen tab, and the ids of friends being reminded.
 * Components dispatch requests, the routine answers them with success or error, and each handler
 * returns a new state.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import type { CoinGiveAwayByStageOperation } from '../records';
import { fetchReferralList, remindRefereeEnded, remindRefereeToTrade, setReferralListTabStatus } from './actions';
import { REFERRAL_STATUS, type ReferralTab } from './records';

interface ReferralListState {
  referralList: CoinGiveAwayByStageOperation[];
  meta: PagingMeta;
  tabStatus: ReferralTab;
  loading: boolean;
  error: string | null;
  /** Friends to whom a reminder is on its way. */
  reminding: number[];
}

export const referralCampaignReferralList = defineSlice({
  key: 'referralCampaignReferralList',
  initial: {
    referralList: [],
    meta: {},
    tabStatus: REFERRAL_STATUS.all,
    loading: false,
    error: null,
    reminding: [],
  } as ReferralListState,
  on: on => {
    // Rows and meta stay while a page loads, so loading the same tab again doesn't empty the list.
    on(fetchReferralList.request, state => ({ ...state, loading: true, error: null }));
    on(fetchReferralList.requestSuccess, (state, { data }) => ({
      ...state,
      loading: false,
      error: null,
      referralList: data.coin_give_away_by_stage_operations,
      meta: data.meta,
    }));
    // The rows loaded before stay beside the error.
    on(fetchReferralList.requestError, (state, { message }) => ({ ...state, loading: false, error: message }));
    // The friends of another tab never stand under this one.
    on(setReferralListTabStatus, (state, { status }) => ({ ...state, tabStatus: status, referralList: [], meta: {} }));
    on(remindRefereeToTrade, (state, { id }) => ({ ...state, reminding: [...state.reminding, id] }));
    // Takes out every copy of the id: if two quick taps made it [1, 1], a single end still clears
    // both.
    on(remindRefereeEnded, (state, { id }) => ({ ...state, reminding: state.reminding.filter(one => one !== id) }));
  },
  resetAtLogout: true,
});
