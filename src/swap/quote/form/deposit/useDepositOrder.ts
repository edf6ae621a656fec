/*
 * Returns a function that turns the swap form into a deposit by the chosen method, with the rest
 * of the swap in sourceData.
 */
import { getState } from '@/core/store';
import type { DepositOption } from '@/p2p/offers/deposit-method';
import { useDepositFor } from '@/wallet/fiat/deposit';
import { selectSwapFormState } from '../state/selectors';

/** Orders a deposit of the whole amount. It remembers what it is for. */
export function useDepositOrder() {
  const deposit = useDepositFor();
  return (method: DepositOption) => {
    // Read at the moment of the call, so the deposit gets the current form and not the one last
    // rendered. A limit price goes along for limit orders only.
    const { sourceCoin, destinationCoin, orderType, inputValues } = selectSwapFormState(getState());
    deposit({
      currency: sourceCoin ?? '',
      amount: inputValues.sourceAmount ?? '',
      method,
      source: 'swap',
      sourceData: {
        order_type: orderType,
        destination_coin: destinationCoin,
        limit_price: orderType === 'limit' ? inputValues.limitPrice : undefined,
      },
    });
  };
}
