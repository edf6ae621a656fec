import { type Amount, exactly } from '@/core/amounts/decimals';
import type { PoolState } from '@/core/market/records';

type Exact = NonNullable<ReturnType<typeof exactly>>;

/** One pool on the way from a coin to another. */
interface Hop {
  id: PoolState['id'];
  zeroForOne: boolean;
  to: string;
  /** What it holds of the coin that is paid in, and of the one that it gives for it. */
  takes: Exact;
  gives: Exact;
  /** The part of a payment that is traded: the rest is the pool's fee. */
  traded: Exact;
}

export interface PoolQuote {
  sourceCoin: string;
  destinationCoin: string;
  /** Plain decimals. */
  sourceAmount: string;
  destinationAmount: string;
  /** By which part the amount itself makes the price worse: 0.05 is 5 %. */
  priceImpact: number;
  route: { pool_id: PoolState['id']; zero_for_one: boolean }[];
}

interface Wanted {
  sourceCoin: string;
  destinationCoin: string;
  /** One of the two; the other is worked out. */
  sourceAmount?: Amount;
  destinationAmount?: Amount;
  decimalsOf(coin: string): number;
}

const ROUND_DOWN = 0;
const ROUND_UP = 3;

function hopsFrom(coin: string, pools: PoolState[]): Hop[] {
  return pools.flatMap(({ id, token0, token1, price, liquidity, fee = 0 }): Hop[] => {
    const root = exactly(price)?.abs().sqrt();
    const depth = exactly(liquidity);
    const traded = exactly(1)?.minus(fee);
    if (!root?.gt(0) || !depth?.gt(0) || !traded) return [];
    const [held0, held1] = [depth.div(root), depth.times(root)];
    if (coin === token0) return [{ id, zeroForOne: true, to: token1, takes: held0, gives: held1, traded }];
    if (coin === token1) return [{ id, zeroForOne: false, to: token0, takes: held1, gives: held0, traded }];
    return [];
  });
}

/** Through one pool, or through two that share a coin. */
const waysBetween = (source: string, destination: string, pools: PoolState[]) =>
  hopsFrom(source, pools).flatMap(first =>
    first.to === destination
      ? [[first]]
      : hopsFrom(first.to, pools)
          .filter(second => second.to === destination)
          .map(second => [first, second]),
  );

/** What a pool holds of both coins, multiplied, is the same before and after a trade. */
const bring = (paid: Exact, { takes, gives, traded }: Hop) =>
  gives.times(paid.times(traded)).div(takes.plus(paid.times(traded)));
const cost = (wanted: Exact | undefined, { takes, gives, traded }: Hop) =>
  wanted?.lt(gives) ? takes.times(wanted).div(gives.minus(wanted)).div(traded) : undefined;

/** What one unit brings while an amount is too small to move the price. The fees are taken from it already. */
export function poolRate(pools: PoolState[], sourceCoin: string, destinationCoin: string) {
  const rates = waysBetween(sourceCoin, destinationCoin, pools).map(way =>
    way.reduce((rate, { takes, gives, traded }) => rate * Number(gives.div(takes)) * Number(traded), 1),
  );
  return rates.length > 0 ? Math.max(...rates) : undefined;
}

/** What the liquidity pools give for an amount, or take for one; nothing when they don't trade it. */
export function quotePools(pools: PoolState[], wanted: Wanted): PoolQuote | undefined {
  const { sourceCoin, destinationCoin, decimalsOf } = wanted;
  const given = exactly(wanted.sourceAmount);
  const asked = exactly(wanted.destinationAmount);
  const offers = waysBetween(sourceCoin, destinationCoin, pools).flatMap(way => {
    const source = given ?? way.reduceRight(cost, asked);
    const destination = given ? way.reduce(bring, given) : asked;
    return source?.gt(0) && destination?.gt(0) ? [{ way, source, destination }] : [];
  });
  const [best] = offers.sort((one, other) =>
    given ? other.destination.cmp(one.destination) : one.source.cmp(other.source),
  );
  if (!best) return undefined;

  const { way, source, destination } = best;
  // Nobody is promised more than the pools give, nor pays less than they take.
  const sourceAmount = given ?? source.round(decimalsOf(sourceCoin), ROUND_UP);
  const destinationAmount = asked ?? destination.round(decimalsOf(destinationCoin), ROUND_DOWN);
  if (destinationAmount.eq(0)) return undefined;
  const untouched = way.reduce(
    (amount, { takes, gives, traded }) => amount.times(gives).div(takes).times(traded),
    source,
  );
  return {
    sourceCoin,
    destinationCoin,
    sourceAmount: sourceAmount.toFixed(),
    destinationAmount: destinationAmount.toFixed(),
    priceImpact: Math.max(0, untouched.minus(destination).div(untouched).toNumber()),
    route: way.map(({ id, zeroForOne }) => ({ pool_id: id, zero_for_one: zeroForOne })),
  };
}
