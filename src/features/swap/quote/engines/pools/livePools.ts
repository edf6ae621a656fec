import { selectAmmPoolsFromEventPool } from '@/core/market/EventPool';
import type { PoolState } from '@/core/market/records';
import { E18, encodeE18 } from '../fixedPoint';
import type { SwapPair } from '../records';
import { encodeSqrtRatioX96FromPrice } from './sqrtPrice';

type Pools = Record<string, PoolState>;

/** A pool in the numbers that quotes are worked out in. */
export interface PoolNumbers {
  sqrtPrice: bigint;
  liquidity: bigint;
  /** The part of what is paid in. */
  fee: bigint;
  /** What it holds of both coins, and the part of a payment that it trades, as ordinary numbers: fast, and nearly exact. */
  rough: { held0: number; held1: number; traded: number };
}

/** By the pool's state, which is replaced whenever the pool changes: one quote asks the same pools dozens of times. */
const numbers = new WeakMap<PoolState, PoolNumbers>();

export function numbersOf(pool: PoolState) {
  let known = numbers.get(pool);
  if (!known) {
    const [root, depth] = [Math.sqrt(Number(pool.price)), Number(pool.liquidity)];
    known = {
      sqrtPrice: encodeSqrtRatioX96FromPrice(pool.price),
      liquidity: encodeE18(pool.liquidity),
      fee: encodeE18(pool.fee),
      rough: { held0: depth / root, held1: depth * root, traded: 1 - Number(pool.fee ?? 0) },
    };
    numbers.set(pool, known);
  }
  return known;
}

function isLive(pool: PoolState) {
  const { liquidity, sqrtPrice, fee } = numbersOf(pool);
  return liquidity > 0n && sqrtPrice > 0n && fee < E18;
}

/** Of two pools for the same coins, the later one counts. */
export const findPoolByToken = (pools: Pools, tokenA: string, tokenB: string) => ({
  pool:
    Object.values(pools)
      .filter(({ token0, token1 }) => token0 === tokenA && token1 === tokenB)
      .at(-1) ?? null,
});

const idsWith = (token: 'token0' | 'token1') => (pools: Pools, coin: string) =>
  Object.keys(pools).filter(id => pools[id]?.[token] === coin);
export const findPoolByToken0 = idsWith('token0');
export const findPoolByToken1 = idsWith('token1');

/** The pools with something in them, by their two coins; made anew when any pool changed. */
const pairs = new WeakMap<Pools, Map<string, PoolState>>();

function livePairs() {
  const pools = selectAmmPoolsFromEventPool();
  let known = pairs.get(pools);
  if (!known) {
    known = new Map(
      Object.values(pools)
        .filter(isLive)
        .map(pool => [`${pool.token0}_${pool.token1}`, pool]),
    );
    pairs.set(pools, known);
  }
  return known;
}

/** The pool that turns one coin into the other, and whether it is paid in its `token0`. */
export function findPoolBySourceCoinAndDestinationCoin({ sourceCoin, destinationCoin }: SwapPair) {
  const straight = livePairs().get(`${sourceCoin}_${destinationCoin}`);
  const pool = straight ?? livePairs().get(`${destinationCoin}_${sourceCoin}`) ?? null;
  return { pool, zeroForOne: Boolean(straight) };
}

/** What the pools exchange a coin for. */
export const coinsPooledWith = (coin: string) =>
  [...livePairs().values()].flatMap(({ token0, token1 }) => (token0 === coin ? token1 : token1 === coin ? token0 : []));
