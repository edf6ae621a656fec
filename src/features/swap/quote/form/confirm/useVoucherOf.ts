import { useDispatch, useSelector } from 'react-redux';
import { selectApplyingVoucher, useCashback } from '@/features/rewards/vouchers';
import { clearApplyingVoucher, loadRewardCenterItems } from '@/features/rewards/vouchers/actions';
import { swapKind } from '../explain/swapKind';
import type { SwapFormState } from '../state/records';

/** The chosen voucher, for a swap that is about to be confirmed. */
export function useVoucherOf({ sourceCoin, inputValues, ...form }: SwapFormState) {
  const dispatch = useDispatch();
  const chosen = useSelector(selectApplyingVoucher);
  const voucher = swapKind(form) === 'instant' ? null : chosen; // only the pools take one
  const cashBackAmount = useCashback(voucher, {
    sourceCoin: sourceCoin ?? '',
    sourceAmount: inputValues.sourceAmount ?? '',
  });
  const isUsed = cashBackAmount > 0;
  return {
    voucherCode: voucher?.code,
    cashBackAmount,
    /** Names it in the order. A swap that is too small leaves the voucher for another one. */
    usedCode: isUsed ? voucher?.code : null,
    afterSwap() {
      if (!isUsed) return;
      dispatch(clearApplyingVoucher());
      dispatch(loadRewardCenterItems());
    },
    /** It may be the voucher that no longer holds. */
    afterRefusal: () => void (isUsed && dispatch(loadRewardCenterItems())),
  };
}
