import { useDispatch } from 'react-redux';
import { getState } from '@/core/store';
import type { DepositOption } from '@/p2p/offers/deposit-method';
import { useDepositFor } from '@/wallet/fiat/deposit';
import { fetchCurrentFiatDeposit } from '@/wallet/fiat/deposit/actions';
import { selectSwapFormState } from '../state/selectors';

/**
 * Orders a deposit of the whole amount. It remembers what it is for. Whoever has one under way is led to that one: they
 * may have paid it already, and must not pay twice.
 */
export function useDepositOrder() {
  const dispatch = useDispatch();
  const deposit = useDepositFor();
  return (method: DepositOption) => {
    const { sourceCoin, destinationCoin, orderType, inputValues } = selectSwapFormState(getState());
    const currency = sourceCoin ?? '';
    const order = () =>
      deposit({
        currency,
        amount: inputValues.sourceAmount ?? '',
        method,
        source: 'swap',
        sourceData: {
          order_type: orderType,
          destination_coin: destinationCoin,
          limit_price: orderType === 'limit' ? inputValues.limitPrice : undefined,
        },
      });
    dispatch(fetchCurrentFiatDeposit({ currency, callback: order, staysBehind: true }));
  };
}
