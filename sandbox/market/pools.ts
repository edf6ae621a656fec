import Big from 'big.js';
import type { ListedPool } from '@/features/swap/liquidity/records';
import { ammPools } from '../environment/coins';
import type { Market } from './market';

const pools = Object.values(ammPools).map((tokens, at) => ({ id: at + 1, ...tokens }));
export type Pool = (typeof pools)[number];

/** Half of a pool's money, in US dollars. */
const poolHalf = 1_000_000;
const fee = '0.003';
/** The part of a pool's money that is traded in a day; from it come its fees. */
const dailyTurnover = (id: number) => new Big(5 + ((id * 7) % 31)).div(100);

const short = (value: Big) => new Big(value.toPrecision(7)).toFixed();

/** Each tick is a price 0.01 % above the one before it; tick 0 is the price 1. */
export const tickAt = (price: Big.BigSource) => Math.floor(Math.log(Number(price)) / Math.log(1.0001));

/** A pool trades at the market's price: whoever trades elsewhere too brings it back there at once. */
export function poolState(market: Market, pool: Pool): ListedPool {
  const usd0 = market.usd(pool.token0);
  const usd1 = market.usd(pool.token1);
  const price = short(usd0.div(usd1));
  const turnover = dailyTurnover(pool.id);
  return {
    ...pool,
    name: `${pool.token0}/${pool.token1}`.toUpperCase(),
    price,
    liquidity: short(new Big(poolHalf).div(usd0).times(new Big(poolHalf).div(usd1)).sqrt()),
    fee,
    token0_exchange_rate: usd0.toFixed(),
    token1_exchange_rate: usd1.toFixed(),
    current_tick: tickAt(price),
    tick_spacing: 60,
    apr: turnover.times(fee).times(365).toFixed(4),
    tvl_usd: new Big(poolHalf).times(2).toFixed(),
    volume_24h_usd: turnover.times(poolHalf).times(2).toFixed(),
  };
}

export const poolStates = (market: Market) => pools.map(pool => poolState(market, pool));
export const poolsWith = (coins: string[]) =>
  pools.filter(one => coins.includes(one.token0) || coins.includes(one.token1));
