/*
 * Turns a request for a liquidity position into an entry in the position list and starts its
 * course. The checks run first, on the pool, the range, the slippage, the amounts and the balance,
 * and the code after each `refuse` relies on it not returning. The list is touched only when all
 * of them have passed, so a refused request leaves no position behind. What happens from then on
 * is up to the course, which gets the position and the tolerated slippage.
 */
import type Big from 'big.js';
import type { AmmPositionRequest } from '@/features/swap/liquidity/records';
import { refuse } from '../../core/refuse';
import type { Sandbox } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { marketPrices } from '../../market';
import { poolStates } from '../../market/pools';
import { amountOf, Exact, keptAs } from '../coins';
import { positionCourse } from './course';
import type { Pair } from './position';
import { positionList } from './positionList';
import { heldAt, isRange } from './range';

/** Outside its range a position takes only one of the coins. */
const amountOrNothing = (value: unknown, coin: string) =>
  Number(value ?? 0) === 0 ? new Exact(0) : amountOf(value, coin);

/** Puts money into a pool as somebody asks for it. */
export function openPosition(sandbox: Sandbox, owner: SandboxUser, request: AmmPositionRequest) {
  const { token0, token1, tick_lower: lower, tick_upper: upper, slippageTolerance = 0.005 } = request;
  const pool = poolStates(marketPrices(sandbox)).find(one => one.token0 === token0 && one.token1 === token1);
  if (!pool) return refuse('There is no pool for these two.', 'Không có bể cho cặp này.');
  const range = { lower: Number(lower), upper: Number(upper) };
  // Text that is no number becomes NaN and fails `isRange`. A remainder other than 0 counts as
  // true: with a spacing of 60, tick 60,001 leaves 1 and is refused.
  if (!isRange(range) || range.lower % pool.tick_spacing || range.upper % pool.tick_spacing)
    refuse('Choose a lower and a higher price.', 'Hãy chọn một mức giá thấp và một mức giá cao hơn.');
  const tolerance = Number(slippageTolerance);
  // Written as a negation so that NaN, which fails both comparisons, is refused too.
  if (!(tolerance >= 0 && tolerance <= 0.5)) refuse('Enter a valid slippage.', 'Vui lòng nhập độ trượt giá hợp lệ.');

  const desired: Pair = [
    amountOrNothing(request.amount0Desired, token0),
    amountOrNothing(request.amount1Desired, token1),
  ];
  // What one unit of liquidity holds shows which coins are needed. With the price below the range
  // the second share is 0, so only token0 must be given.
  const needed = heldAt(range, new Exact(pool.price ?? 0));
  if (needed.some((held, at) => held.gt(0) && desired[at as 0 | 1].eq(0)))
    refuse('Enter the amount of both coins.', 'Hãy nhập số lượng của cả hai đồng.');
  const missing = [token0, token1].find((coin, at) =>
    (desired[at as 0 | 1] as Big).gt(sandbox.ledger.available(owner.id, keptAs(coin))),
  );
  if (missing) refuse(`You don't have enough ${missing.toUpperCase()}.`, `Bạn không có đủ ${missing.toUpperCase()}.`);

  const course = positionCourse(sandbox);
  // Stands before `add`: if this throws, the list has no entry yet, and it offers no way to take
  // one out.
  course.mayGoOn();
  const position = positionList(sandbox).add({ owner, poolId: pool.id, range, desired });
  course.open(position, tolerance);
  return position;
}
