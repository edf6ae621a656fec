/*
 * Holds one list of vouchers with its scope, the progress of loading, connecting and redeeming,
 * the open tab and the voucher for the next order. A load action sets the scope first, and its
 * success then relies on that scope to decide whether the chosen voucher still stands. Connecting
 * and redeeming change only their own flags here, so the list shows their effect only after
 * another load.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice, type RootState } from '@/core/store';
import {
  clearApplyingVoucher,
  connectVoucher,
  connectVoucherError,
  connectVoucherSuccess,
  loadRewardCenterItems,
  loadRewardCenterItemsError,
  loadRewardCenterItemsSuccess,
  redeemVoucher,
  redeemVoucherError,
  redeemVoucherSuccess,
  selectVoucherToApply,
  setCurrentTab,
} from './actions';
import { SCOPED, type UserVoucher, type VoucherScope } from './records';

interface RewardCenterItems {
  data: UserVoucher[];
  /** Of which scope `data` is, or will be when it has come. */
  scoped: VoucherScope;
  loading: boolean;
  error: string | null;
  meta: PagingMeta | null;
  /** Of the reward centre: 0 has what can be used, 1 what no longer can. */
  currentTab: number;
  loadingConnectVoucher: boolean;
  loadingRedeemVoucher: boolean;
  /** Chosen for the next order. */
  applyingVoucher: UserVoucher | null;
}

export const rewardCenterItemsSlice = defineSlice<RewardCenterItems>({
  key: 'rewardCenterItems',
  initial: {
    data: [],
    scoped: SCOPED.AVAILABLE,
    loading: false,
    error: null,
    meta: null,
    currentTab: 0,
    loadingConnectVoucher: false,
    loadingRedeemVoucher: false,
    applyingVoucher: null,
  },
  on: on => {
    // A reload of the same scope keeps the old list in view until the new one comes. A change of
    // scope empties it at once, so that spent vouchers are not shown as usable ones in the
    // meantime.
    on(loadRewardCenterItems, (state, payload) => {
      const scoped = payload?.scoped ?? SCOPED.AVAILABLE;
      const data = scoped === state.scoped ? state.data : [];
      return { ...state, data, scoped, loading: true, error: null };
    });
    // An answer without vouchers counts as an empty list, which in the available scope also drops
    // the chosen voucher.
    on(loadRewardCenterItemsSuccess, (state, { user_vouchers: data = [], meta = null }) => ({
      ...state,
      data,
      meta,
      loading: false,
      error: null,
      applyingVoucher: stillUsable(state, data),
    }));
    // The list and the chosen voucher stay as they were; only the message tells that they may be
    // old.
    on(loadRewardCenterItemsError, (state, { error }) => ({ ...state, loading: false, error }));
    on(connectVoucher, state => ({ ...state, loadingConnectVoucher: true }));
    on(connectVoucherSuccess, state => ({ ...state, loadingConnectVoucher: false }));
    on(connectVoucherError, state => ({ ...state, loadingConnectVoucher: false }));
    on(redeemVoucher, state => ({ ...state, loadingRedeemVoucher: true }));
    on(redeemVoucherSuccess, state => ({ ...state, loadingRedeemVoucher: false }));
    on(redeemVoucherError, state => ({ ...state, loadingRedeemVoucher: false }));
    on(selectVoucherToApply, (state, applyingVoucher) => ({ ...state, applyingVoucher }));
    on(clearApplyingVoucher, state => ({ ...state, applyingVoucher: null }));
    // Only notes the index: neither the scope nor the list follows until somebody loads.
    on(setCurrentTab, (state, currentTab) => ({ ...state, currentTab }));
  },
  resetAtLogout: true,
});

/** One that has ended or was used elsewhere is promised to nobody any longer. */
function stillUsable({ applyingVoucher, scoped }: RewardCenterItems, loaded: UserVoucher[]) {
  // A voucher that can be used is not expected among those that cannot, so its absence from that
  // list says nothing about it.
  if (scoped === SCOPED.UNAVAILABLE) return applyingVoucher;
  // Takes the loaded record, not the old one, so changed terms come along. With 7 chosen, a list
  // of 7 and 9 gives the new 7, and a list of 9 alone gives null.
  return loaded.find(({ id }) => id === applyingVoucher?.id) ?? null;
}

const select = (state: RootState) => rewardCenterItemsSlice.select(state);
export const selectRewardCenterItems = (state: RootState) => select(state).data;
export const selectRewardCenterItemsLoading = (state: RootState) => select(state).loading;
export const selectRewardCenterItemsError = (state: RootState) => select(state).error;
export const selectCurrentTab = (state: RootState) => select(state).currentTab;
export const selectConnectVoucherLoading = (state: RootState) => select(state).loadingConnectVoucher;
export const selectRedeemVoucherLoading = (state: RootState) => select(state).loadingRedeemVoucher;
export const selectApplyingVoucher = (state: RootState) => select(state).applyingVoucher;
