/*
 * Turns the swap form into a deposit order, with enough of the swap attached to find the way back
 * to it.
 */
import { getState } from '@/core/store';
import { useDepositFor } from '@/features/wallet/fiat/deposit';
import type { DepositOption } from '@/features/wallet/fiat/deposit-method';
import { selectSwapFormState } from '../state/selectors';

/** Orders a deposit of the whole amount. It remembers what it is for. */
export function useDepositOrder() {
  const deposit = useDepositFor();
  return (method: DepositOption) => {
    // Read when the method is chosen, not at render, so the latest input counts and typing causes
    // no redraw here.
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
