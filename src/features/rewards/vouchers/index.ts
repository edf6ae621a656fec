/** The user's vouchers: which can be used now, which one the next order uses, and what it gives back. */
export { CashbackFact } from './CashbackFact';
export { cashbackOf } from './cashback';
export { getVouchers } from './routine';
export {
  selectApplyingVoucher,
  selectConnectVoucherLoading,
  selectCurrentTab,
  selectRedeemVoucherLoading,
  selectRewardCenterItems,
  selectRewardCenterItemsError,
  selectRewardCenterItemsLoading,
} from './slice';
export { useCashback } from './useCashback';
export { useVoucherTimes } from './useVoucherTimes';
export { VoucherPicker } from './VoucherPicker';
