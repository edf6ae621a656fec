import { useMarketQuote } from '../../quote/at-market';
import type { SwapOrder } from '../records';
import { calculateSwapDestinationAmount, isOpenOrder, pairOf } from '../standing';
import { useArrivalOf } from '../useArrivalOf';

/** What an order brings into the wallet, or will probably bring: while it runs at the market's price, that of now. */
export function useExpectedAmount(order: SwapOrder) {
  const { source_coin: sourceCoin, destination_coin: destinationCoin, source_amount: sourceAmount } = order;
  const known = calculateSwapDestinationAmount(order, pairOf(order).counterCoin);
  const isAsked = !Number(known) && isOpenOrder(order);
  const quote = useMarketQuote(isAsked ? { sourceCoin, destinationCoin, sourceAmount } : undefined);
  return useArrivalOf(order, isAsked ? quote?.destinationAmount : known);
}
