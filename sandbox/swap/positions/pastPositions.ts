/*
 * Gives some users positions that look as if they had been opened days ago, so that the lists
 * aren't empty at the start. Each entry is placed around the pool's present price, scaled to its
 * value in dollars and added to the position list, and then its state and times are overwritten.
 * Those that are still running also get fees and are handed to the course.
 */
import type { AmmPositionStatus } from '@/features/swap/liquidity/records';
import { forPeople, type People } from '../../core/people';
import type { SandboxFeature } from '../../core/sandbox';
import { marketPrices } from '../../market';
import { poolStates } from '../../market/pools';
import { cut, Exact } from '../coins';
import { positionCourse, priceHasLeft } from './course';
import { earn, type Pair, priceOf } from './position';
import { positionList } from './positionList';
import { heldAt } from './range';

/**
 * The dollars count at the rates of now, not at those of the day it was opened.
 */
interface Past {
  daysAgo: number;
  pool: string;
  dollars: number;
  status: AmmPositionStatus;
  /** From where to where, in ticks from the price of now: 600 are about 6 %. */
  range: [number, number];
}

/** Newest last: one earns, one waits for its price, one was taken out and one never began. */
const four: Past[] = [
  { daysAgo: 64, pool: 'BNB/USDT', dollars: 90, status: 'aborted', range: [-600, 600] },
  { daysAgo: 58, pool: 'SOL/USDT', dollars: 150, status: 'stopped', range: [-1800, 1800] },
  { daysAgo: 33, pool: 'ETH/USDT', dollars: 240, status: 'started', range: [1200, 3600] },
  { daysAgo: 12, pool: 'BTC/USDT', dollars: 310, status: 'started', range: [-2400, 2400] },
];
/**
 * All three share one array, which works because the code below only reads it.
 */
const people: People<Past[]> = { linh: four, chidi: four, arjun: four };

/**
 * In seconds, like `clock.seconds()`.
 */
const DAY = 24 * 3600;
/**
 * A stopped entry must be older than this, or it would end in the future: one from 58 days ago
 * ended 38 days ago.
 */
const STAYED = 20 * DAY;
/** In days: then their fees were last paid out, or the price left. */
const EARNED = 15;

/** Money that lay in pools before the sandbox opened. */
export const pastPositions: SandboxFeature = sandbox => {
  const { clock } = sandbox;
  const positions = positionList(sandbox);
  const pools = poolStates(marketPrices(sandbox));

  forPeople(sandbox, people, (owner, past) => {
    for (const { daysAgo, pool: name, dollars, status, range: ticks } of past) {
      const pool = pools.find(one => one.name === name);
      if (!pool) continue;
      const { tick_spacing: step, current_tick } = pool;
      // Ticks must be multiples of the spacing: with 60, tick 110,050 becomes 110,040. The offsets
      // in the table have to be multiples as well.
      const middle = Math.round(current_tick / step) * step;
      const range = { lower: middle + ticks[0], upper: middle + ticks[1] };
      const [held0, held1] = heldAt(range, priceOf(pool));
      // The value of one unit of liquidity. If a unit is worth 2 dollars, 310 dollars make 155
      // units. One coin it holds needs a rate, since big.js throws on a division by zero.
      const worth = held0.times(pool.token0_exchange_rate ?? 0).plus(held1.times(pool.token1_exchange_rate ?? 0));
      const liquidity = new Exact(dollars).div(worth);
      const amounts: Pair = [cut(held0.times(liquidity), pool.token0), cut(held1.times(liquidity), pool.token1)];
      // `add` gives it the present time, no liquidity and the status awaiting; the lines below
      // replace these.
      const position = positions.add({ owner, poolId: pool.id, range, desired: amounts });
      const created = clock.seconds() - daysAgo * DAY;
      position.liquidity = liquidity;
      Object.assign(position.facts, {
        status,
        created_at_timestamp: created,
        started_at_timestamp: status === 'aborted' ? 0 : created + 3,
        stopped_at_timestamp: status === 'stopped' ? created + STAYED : 0,
        status_explanation: status === 'aborted' ? priceHasLeft : null,
      });
      // From here on `principalOf` returns these amounts, whatever the price does.
      if (status === 'stopped') position.final = amounts;
      if (status !== 'started') continue;
      // Needs the status and the liquidity set above, because `earn` counts from `principalOf`.
      // The entry of 33 days gets 15 days of fees, that of 12 days gets 12.
      earn(position, pool, Math.min(daysAgo, EARNED));
      positionCourse(sandbox).letEarn(position);
    }
  });
};
