import { add, divide, multiply, subtract } from '@/core/amounts';
import { isLiquidationKnown, liquidatedWorth, ownCapital } from '../figures';
import type { InvestmentRecord } from '../records';

/** A price at which the exchange closes an investment by itself. */
export interface ClosingPoint {
  reason: 'liquidation' | 'stop_loss' | 'take_profit';
  price: number;
  /** By how many percent the price has to change until then. */
  distance: number;
  /** What the user gets then. */
  payout: number;
}

/** Where the price is, and where it ends an investment. */
export function outlookOf(investment: InvestmentRecord) {
  const { base_amount, open_counter_amount, current_profit, margin_leverage, zorv_close_counter_amount } = investment;
  const priceAt = (worth: number) => divide(worth, base_amount);
  const price = priceAt(add(open_counter_amount, current_profit));

  const closingPoint = (reason: ClosingPoint['reason'], worth: number): ClosingPoint => ({
    reason,
    price: priceAt(worth),
    distance: Math.abs(multiply(subtract(divide(priceAt(worth), price), 1), 100)),
    payout: subtract(worth, zorv_close_counter_amount),
  });
  const atProfit = (reason: ClosingPoint['reason'], percentage: number | null) =>
    percentage === null
      ? undefined
      : closingPoint(reason, add(open_counter_amount, multiply(ownCapital(investment), divide(percentage, 100))));

  const stopLoss = atProfit('stop_loss', investment.auto_close_lower_pnl_percentage);
  const liquidation =
    margin_leverage > 1 && isLiquidationKnown(margin_leverage)
      ? closingPoint('liquidation', liquidatedWorth(margin_leverage, zorv_close_counter_amount))
      : undefined;
  // A falling price reaches the higher one first.
  const isStopFirst = stopLoss && !(liquidation && liquidation.price > stopLoss.price);
  return {
    price,
    boughtAt: priceAt(Number(open_counter_amount)),
    low: isStopFirst ? stopLoss : liquidation,
    high: atProfit('take_profit', investment.auto_close_upper_pnl_percentage),
  };
}

export type Outlook = ReturnType<typeof outlookOf>;
