import type { Amount } from '@/core/amounts';
import { useAfterTaxHere } from '../quote';
import { arrived } from './arrived';
import type { SwapOrder } from './records';
import { isOfNfts, isOpenOrder } from './standing';

/** What comes into the wallet, also of an open order: its tax is kept, and known, once all of it was exchanged. */
export function useArrivalOf(order: SwapOrder, amount: Amount | null | undefined) {
  const { source_coin: sourceCoin, destination_coin: destinationCoin } = order;
  const { left } = useAfterTaxHere({ sourceCoin, destinationCoin, destinationAmount: amount ?? 0 });
  if (!Number(amount)) return amount;
  const isTaxedLater = isOpenOrder(order) && !order.tds_deduction_amount && !isOfNfts(order);
  return isTaxedLater ? left : arrived(order, amount ?? 0);
}
