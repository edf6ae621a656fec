/*
 * Lets the user pick a voucher and keeps the choice in the store, where the confirmation dialog
 * reads it for the cashback.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import { VoucherPicker } from '@/features/rewards/vouchers';
import { fetchUserVoucher, selectVoucher } from '../../actions';
import { selectUserVoucher, vantorixExpress } from '../../slice';

/** The voucher for the next order. */
export function VoucherLine() {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const { selectedVoucher } = useSelector(vantorixExpress.select);
  useEffect(() => {
    // Vouchers are fetched only for a session, and again when somebody logs in while the form is
    // open.
    if (isLoggedIn) dispatch(fetchUserVoucher());
  }, [dispatch, isLoggedIn]);
  return (
    <VoucherPicker
      vouchers={useSelector(selectUserVoucher)}
      chosen={selectedVoucher}
      onChoose={voucher => dispatch(selectVoucher(voucher))}
    />
  );
}
