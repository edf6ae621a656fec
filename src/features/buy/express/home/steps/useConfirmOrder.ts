import { useDispatch, useSelector } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { stayedHere } from '@/core/location/stayedHere';
import { noticeError } from '@/core/toast';
import { createSwapAmm } from '@/features/swap/quote/create/actions';
import { clearAlertWarning, enterAmount, fetchUserVoucher, setAlertWarning } from '../../actions';
import { getVantorixExpressRecentOrders } from '../../orders/actions';
import { EXPRESS_SOURCE } from '../../records';
import { vantorixExpress } from '../../slice';
import type { Quote } from '../useQuote';
import { useExpressTrade } from '../VantorixExpressContext';

/** Places the order as it was seen. The form is free again once it stands, and keeps its amount when it was refused. */
export function useConfirmOrder(seen: Quote, onClose: () => void) {
  const dispatch = useDispatch();
  const { offerType, cashback } = useExpressTrade();
  const { selectedVoucher } = useSelector(vantorixExpress.select);
  return () => {
    const isStillHere = stayedHere();
    dispatch(clearAlertWarning()); // about the try before
    const { sourceCoin: source_coin, destinationCoin: destination_coin } = seen;
    dispatch(
      createSwapAmm({
        source: EXPRESS_SOURCE,
        source_coin,
        destination_coin,
        source_amount: seen.sourceAmount,
        estimated_destination_amount: seen.destinationAmount,
        // An order that is too small leaves the voucher for another one.
        ...(selectedVoucher && { voucher_code: cashback > 0 ? selectedVoucher.code : null }),
        afterSuccess() {
          dispatch(enterAmount(''));
          dispatch(getVantorixExpressRecentOrders());
          dispatch(fetchUserVoucher());
        },
        afterFailure({ error: message }) {
          dispatch(setAlertWarning({ message }));
          dispatch(fetchUserVoucher()); // it may be the voucher that no longer holds
          if (!isStillHere()) noticeError(message);
        },
      }),
    );
    sendEventLog('express_confirm_order', { type: offerType, coin_pair: `${source_coin}_${destination_coin}` });
    onClose();
  };
}
