import Big from 'big.js';
import { type Amount, getCoinRatePrecision } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import type { LendingPosition, LendingReserves } from '../records';
import { type PriceOf, weigh } from './weigh';

export interface LiquidationPrice {
  coin: string;
  /** Collateral is sold when its price falls, and when that of a borrowed coin rises. */
  move: 'falls' | 'rises';
  /** In USDT. At this price it happens, one digit before it does not. */
  price: Big;
  now: Big;
}

/** Behind all digits that count: a division leaves 49999.99…9 where 50000 is meant. */
const NOISE = 20;

const exact = (value: Amount) => exactly(value) as Big;
const sum = (amounts: Amount[]) => amounts.reduce<Big>((total, amount) => total.plus(amount), exact(0));

/** The price at which each coin alone, while the others stay as they are, has the collateral sold. */
export function liquidationPrices(
  position: LendingPosition,
  reserves: LendingReserves,
  priceOf: PriceOf,
): LiquidationPrice[] {
  const weight = weigh(position, reserves, priceOf);
  if (!weight?.borrowed.gt(0)) return [];
  const { deposits, borrows } = position as { [Side in keyof LendingPosition]-?: NonNullable<LendingPosition[Side]> };
  const room = weight.liquidation.minus(weight.borrowed);
  const coins = new Set([...deposits, ...borrows].map(({ currency }) => currency));
  coins.delete('usdt'); // all prices are in it

  return [...coins].flatMap(coin => {
    const held = sum(deposits.filter(one => one.currency === coin).map(one => one.total_liquidity_amount));
    const owed = sum(borrows.filter(one => one.currency === coin).map(one => one.total_borrowed_amount));
    /** So much more room there is for each USDT that the coin is worth more. */
    const widening = held.times(reserves[coin]?.liquidation_threshold ?? 0).minus(owed);
    const now = priceOf(coin);
    if (!now || widening.eq(0)) return [];
    const price = now.minus(room.div(widening)).round(NOISE);
    if (price.lte(0)) return [];
    const move = widening.gt(0) ? 'falls' : 'rises';
    const digits = getCoinRatePrecision({ sourceCoin: coin, destinationCoin: 'usdt' });
    return [{ coin, move, now, price: price.round(digits, move === 'falls' ? Big.roundDown : Big.roundUp) }];
  });
}
