import { type Amount, exactly } from '../amounts/decimals';

/**
 * By how many per cent a price is worse than the market's for somebody who buys or sells at it. Nothing while it is as
 * good, or one of them is unknown.
 */
export function worseBy(side: 'buy' | 'sell', price: Amount | null | undefined, market: Amount | null | undefined) {
  const [own, others] = [exactly(price), exactly(market)];
  if (!own?.gt(0) || !others?.gt(0)) return undefined;
  const loss = side === 'buy' ? own.minus(others) : others.minus(own);
  return loss.gt(0) ? loss.div(others).times(100).toNumber() : undefined;
}
