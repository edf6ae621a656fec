import type { Amount } from '@/core/amounts/decimals';
import { selectAccumulatedPriceLaddersFromEventPool } from '@/core/market/EventPool';
import type { AccumulatedPriceLadder } from '@/core/market/records';
import {
  calculateAskBaseAmount,
  calculateAskCounterAmount,
  calculateBidBaseAmount,
  calculateBidCounterAmount,
} from './ladderWalk';

export interface LadderQuoteParams {
  /** The coin of the known amount, and the one that is asked for. */
  fromCoin: string;
  toCoin: string;
  fromAmount: Amount;
  /** Whether the known amount is what is paid or what is got. */
  base?: 'source' | 'destination';
  /** Collects the ladders that the quote stands on, each with the side that was walked. */
  usedPriceLadders?: AccumulatedPriceLadder[];
  /** Collects what was found on the way, for the report of a quote that failed. */
  steps?: string[];
}

const BRIDGE = 'usdt';

/** What an amount brings or costs in the order books: directly, else through usdt. Exact, or null. */
export function calculateSwapAmountWithPriceLadders(params: LadderQuoteParams): string | null {
  const { fromCoin, toCoin, fromAmount, base = 'source', usedPriceLadders = [], steps = [] } = params;
  const isPaid = base === 'source';
  const [paid, got] = isPaid ? [fromCoin, toCoin] : [toCoin, fromCoin];
  const ladders = selectAccumulatedPriceLaddersFromEventPool();

  const use = (pair: string, side: 'asks' | 'bids', amount: string | null) => {
    usedPriceLadders.push({ ...ladders[pair], [side === 'asks' ? 'bids' : 'asks']: [] });
    steps.push(`${pair}:${amount}`);
    return amount;
  };
  const [selling, buying] = [paid + got, got + paid];
  if (ladders[selling]) {
    const amount = isPaid
      ? calculateBidCounterAmount(selling, fromAmount).counterAmount
      : calculateBidBaseAmount(selling, fromAmount).baseAmount;
    return use(selling, 'bids', amount);
  }
  if (ladders[buying]) {
    const amount = isPaid
      ? calculateAskBaseAmount(buying, fromAmount).baseAmount
      : calculateAskCounterAmount(buying, fromAmount).counterAmount;
    return use(buying, 'asks', amount);
  }
  if (paid === BRIDGE || got === BRIDGE) {
    steps.push(`${selling}:null`);
    return null;
  }
  const bridged = calculateSwapAmountWithPriceLadders({ ...params, usedPriceLadders, steps, toCoin: BRIDGE });
  if (bridged === null) return null;
  return calculateSwapAmountWithPriceLadders({
    ...params,
    usedPriceLadders,
    steps,
    fromCoin: BRIDGE,
    fromAmount: bridged,
  });
}
