import type { Amount } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import type { SwapOrder } from './records';

/** What came into the wallet: India keeps its tax of it. */
export function arrived(
  { tds_deduction_amount: tax, tds_deduction_currency, destination_coin }: SwapOrder,
  amount: Amount,
) {
  const isTaxed = tax && (tds_deduction_currency ?? destination_coin) === destination_coin;
  return isTaxed ? (exactly(amount)?.minus(tax).toFixed() ?? amount) : amount;
}
