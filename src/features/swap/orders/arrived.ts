import type { Amount } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { useAfterTaxHere } from '../quote';
import type { SwapOrder } from './records';
import { isOpenOrder } from './standing';

/** What came into the wallet: India keeps its tax of it. */
export function arrived(
  { tds_deduction_amount: tax, tds_deduction_currency, destination_coin }: SwapOrder,
  amount: Amount,
) {
  const isTaxed = tax && (tds_deduction_currency ?? destination_coin) === destination_coin;
  return isTaxed ? (exactly(amount)?.minus(tax).toFixed() ?? amount) : amount;
}

/** The same of an order that is still open: its tax is kept once all of it was exchanged, and known only then. */
export function useArrivalOf(order: SwapOrder, amount: Amount | null | undefined) {
  const { source_coin: sourceCoin, destination_coin: destinationCoin } = order;
  const { left } = useAfterTaxHere({ sourceCoin, destinationCoin, destinationAmount: amount ?? 0 });
  if (!Number(amount)) return amount;
  return isOpenOrder(order) && !order.tds_deduction_amount ? left : arrived(order, amount ?? 0);
}
