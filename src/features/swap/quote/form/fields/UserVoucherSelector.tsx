/*
 * Loads the user's vouchers and lets one be picked for the swap. The list and the choice live in
 * the state of the rewards feature, not in the swap form, so this component reads there and
 * dispatches that feature's actions.
 */
import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import type { RootState } from '@/core/store';
import {
  selectApplyingVoucher,
  selectRewardCenterItems,
  useVoucherTimes,
  VoucherPicker,
} from '@/features/rewards/vouchers';
import { clearApplyingVoucher, loadRewardCenterItems, selectVoucherToApply } from '@/features/rewards/vouchers/actions';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { swapKind } from '../explain/swapKind';
import { selectSwapFormState } from '../state/selectors';

/** The voucher for the next swap. Only the pools take one. */
export function UserVoucherSelector() {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const vouchers = useSelector(selectRewardCenterItems);
  const chosen = useSelector(selectApplyingVoucher);
  // Brought down to a boolean within the selector, so a key typed in the form does not draw the
  // picker again unless the kind of swap changes.
  const isInBooks = useSelector((state: RootState) => swapKind(selectSwapFormState(state)) === 'instant');
  const isInFront = useContext(FocusedContext); // the reward centre may have shown others, or brought a new one
  useEffect(() => {
    if (isLoggedIn && isInFront) dispatch(loadRewardCenterItems());
  }, [dispatch, isLoggedIn, isInFront]);
  useVoucherTimes(vouchers, () => dispatch(loadRewardCenterItems()));
  // Has to stay below all the hooks, whose order must not change between draws. So the list is
  // loaded even while the picker is hidden.
  if (isInBooks) return null;
  return (
    <VoucherPicker
      vouchers={vouchers}
      chosen={chosen}
      onChoose={voucher => dispatch(voucher ? selectVoucherToApply(voucher) : clearApplyingVoucher())}
    />
  );
}
