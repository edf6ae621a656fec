import type Big from 'big.js';
import type { AmmPosition, AmmPositionStatus, ListedPool } from '@/features/swap/liquidity/records';
import type { SandboxUser } from '../../core/users';
import { cut, Exact } from '../coins';
import { heldAt, type Range } from './range';

/** Amounts of a pool's two coins. */
export type Pair = [Big, Big];
export const nothing: Pair = [new Exact(0), new Exact(0)];

type Facts = 'id' | 'ref' | 'status' | 'status_explanation' | `${'created' | 'started' | 'stopped'}_at_timestamp`;

/** What somebody has put into a pool, for a range of prices. */
export interface Position {
  owner: SandboxUser;
  poolId: number;
  range: Range;
  facts: Pick<AmmPosition, Facts>;
  /** What was offered for it. */
  desired: Pair;
  /** What became of that when it started. */
  liquidity: Big;
  /** Earned and not paid out yet, not cut to the coins' digits. */
  fees: Pair;
  /** What its owner got back when it ended, fees and all. */
  final?: Pair;
  isHarvesting?: boolean;
}

const IN_POOL: AmmPositionStatus[] = ['started', 'stopping', 'verifying'];
export const isUnderWay = ({ facts }: Position) => !['stopped', 'aborted'].includes(facts.status);

export const priceOf = ({ price }: ListedPool) => new Exact(price ?? 0);
const whole = ([amount0, amount1]: Pair, { token0, token1 }: ListedPool): Pair => [
  cut(amount0, token0),
  cut(amount1, token1),
];

/** What it is made of now: the price decides of how much of either coin. */
export function principalOf({ final, facts, desired, liquidity, range }: Position, pool: ListedPool): Pair {
  if (final) return final;
  if (!IN_POOL.includes(facts.status)) return desired;
  const [held0, held1] = heldAt(range, priceOf(pool));
  return whole([held0.times(liquidity), held1.times(liquidity)], pool);
}
export const feesOf = ({ fees }: Position, pool: ListedPool) => whole(fees, pool);

/** In so many days both coins earn the same, by what the pool brings in a year. */
export function earn(position: Position, pool: ListedPool, days: number) {
  const price = priceOf(pool);
  const [amount0, amount1] = principalOf(position, pool);
  const earned0 = amount0.plus(amount1.div(price)).times(pool.apr).times(days).div(365).div(2);
  const [fee0, fee1] = position.fees;
  position.fees = [fee0.plus(earned0), fee1.plus(earned0.times(price))];
}

const inDollars = ([amount0, amount1]: Pair, pool: ListedPool) =>
  amount0
    .times(pool.token0_exchange_rate ?? 0)
    .plus(amount1.times(pool.token1_exchange_rate ?? 0))
    .toFixed(2);

/** As its owner reads it. */
export function recordOf(position: Position, pool: ListedPool): AmmPosition {
  const [principal, fees] = [principalOf(position, pool), feesOf(position, pool)];
  return {
    ...position.facts,
    pool_id: pool.id,
    pool_name: pool.name,
    token0: pool.token0,
    token1: pool.token1,
    amount0_principal: principal[0].toFixed(),
    amount1_principal: principal[1].toFixed(),
    fee0: fees[0].toFixed(),
    fee1: fees[1].toFixed(),
    amounts_principal_usd: inDollars(principal, pool),
    fees_usd: inDollars(fees, pool),
    tick_lower: position.range.lower,
    tick_upper: position.range.upper,
  };
}
