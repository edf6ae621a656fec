import { useDispatch, useSelector } from 'react-redux';
import { stateGo } from '@/navigation';
import { selectRedeemVoucherLoading } from '../vouchers';
import { redeemVoucher, selectVoucherToApply } from '../vouchers/actions';
import type { UserVoucher } from '../vouchers/records';

/** One for swaps waits in the swap form; what another one brings comes to the wallet. */
export function useVoucherUse() {
  const dispatch = useDispatch();
  return {
    isRedeeming: useSelector(selectRedeemVoucherLoading),
    use(voucher: UserVoucher) {
      if (voucher.type !== 'swap') return void dispatch(redeemVoucher(voucher));
      dispatch(selectVoucherToApply(voucher));
      dispatch(stateGo({ type: 'root.landing', payload: { mode: 'swap' } }));
    },
  };
}
