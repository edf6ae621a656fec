import { type Amount, divide, isFiatCurrencyType, multiply, subtract } from '@/core/amounts';
import type { AmmOrderRequest, InstantOrderRequest, SwapOrder } from '../records';
import { useMarketQuote } from './useMarketQuote';

/** What has become of an order's worth, and how to swap back. */
export interface SwapBack {
  /** What there is to swap back, in the order's destination coin. */
  amount: Amount;
  /** What that brings now, in its source coin. */
  worth: Amount;
  change: number;
  /** In per cent. */
  percentage: number;
  isLosing: boolean;
  /** Through the pools, or else in the order books. */
  request: { amm: AmmOrderRequest } | { book: InstantOrderRequest };
}

/** A fraction: how much worse the price may get on the way. */
const SLIPPAGE = '0.005';

/** Coins that were swapped for can be swapped back; money is withdrawn. Nothing while the market has no price. */
export function useSwapBack(order: SwapOrder): SwapBack | undefined {
  const { status, source_coin, destination_coin, source_amount } = order;
  const amount = order.destination_amount_after_fee || order.destination_amount;
  const isOffered = status === 'filled' && !isFiatCurrencyType(destination_coin);
  const quote = useMarketQuote(
    isOffered && amount
      ? { sourceCoin: destination_coin, destinationCoin: source_coin, sourceAmount: amount }
      : undefined,
  );
  const worth = quote?.inputValues.destinationAmount;
  if (!quote || !amount || !worth) return undefined;
  const change = subtract(worth, source_amount);
  const asked = {
    source_coin: destination_coin,
    destination_coin: source_coin,
    source_amount: amount,
    slippage_tolerance: SLIPPAGE,
  };
  return {
    amount,
    worth,
    change,
    percentage: divide(multiply(change, 100), source_amount),
    isLosing: change < 0,
    request:
      quote.swapEngine === 'normal'
        ? { book: { ...asked, order_type: 'market' } }
        : {
            amm: {
              ...asked,
              estimated_destination_amount: worth,
              estimated_price_impact: quote.priceImpact,
              estimated_swap_route: quote.estimatedSwapRoute,
              swap_route_info: quote.swapRouteInfo,
            },
          },
  };
}
