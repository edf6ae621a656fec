import { type Amount, isFiatCurrencyType } from '@/core/amounts';
import { estimatedFee } from '../../quote';
import { arrived } from '../arrived';
import type { AmmOrderRequest, InstantOrderRequest, SwapOrder } from '../records';
import { useWorthNow, type WorthNow } from './useWorthNow';

/** What has become of an order's worth, and how to swap back. */
export interface SwapBack extends WorthNow {
  /** What there is to swap back, in the order's destination coin. */
  amount: Amount;
  /** How far that amount moves its own price: 0.05 is 5 %. */
  priceImpact: number | null;
  /** In words, in the coin that is swapped back. What it brings is told after it. */
  fee: Amount;
  /** Through the pools, or else in the order books. */
  request: { amm: AmmOrderRequest } | { book: InstantOrderRequest };
}

/** A fraction: how much worse the price may get on the way. */
export const SLIPPAGE = '0.005';

/** Coins that were swapped for can be swapped back, unless they lie in a pool; money is withdrawn. Nothing while the market has no price. */
export function useSwapBack(order: SwapOrder, isLive = false): SwapBack | undefined {
  const { status, source_coin, destination_coin, source_amount, amm_position_ref } = order;
  const isOffered = status === 'filled' && !amm_position_ref && !isFiatCurrencyType(destination_coin);
  const brought = isOffered && (order.destination_amount_after_fee || order.destination_amount);
  const amount = brought ? arrived(order, brought) : undefined;
  const swapped = {
    sourceCoin: source_coin,
    sourceAmount: source_amount,
    destinationCoin: destination_coin,
    destinationAmount: amount,
  };
  const now = useWorthNow(swapped, isLive);
  if (!now || !amount) return undefined;
  const { quote, ...worthNow } = now;
  const asked = {
    source_coin: destination_coin,
    destination_coin: source_coin,
    source_amount: amount,
    estimated_destination_amount: quote.destinationAmount,
    slippage_tolerance: SLIPPAGE,
  };
  const request: SwapBack['request'] =
    quote.swapEngine === 'normal'
      ? { book: { ...asked, order_type: 'market' } }
      : {
          amm: {
            ...asked,
            estimated_price_impact: quote.priceImpact,
            estimated_swap_route: quote.estimatedSwapRoute,
            swap_route_info: quote.swapRouteInfo,
          },
        };
  const fee = estimatedFee({
    kind: quote.swapEngine === 'normal' ? 'instant' : 'amm',
    sourceCoin: destination_coin,
    destinationCoin: source_coin,
    sourceAmount: amount,
    estimatedSwapRoute: quote.estimatedSwapRoute,
  });
  return { ...worthNow, amount, priceImpact: quote.priceImpact, fee, request };
}
