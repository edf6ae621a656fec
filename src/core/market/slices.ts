/*
 * Keeps three kinds of market data in the store: price ladders, US dollar rates taken from
 * liquidity pools, and a copy of the exchange rates. The first two merge new entries over old
 * ones, so a partial update leaves other pairs and coins as they were. The third is replaced
 * whole, and is the one that asks to be reset at logout.
 */
import { defineSlice } from '@/core/store';
import {
  assignRecentExchangeRates,
  fetchAmmPoolStates,
  fetchAmmPoolStatesError,
  setAccumulatedPairPriceLadder,
  setAmmPoolState,
  updateAccumulatedPriceLadders,
  updateAmmPoolStates,
} from './actions';
import type { AccumulatedPriceLadder, Amount, ExchangeRates, PoolState } from './records';

type DatedLadder = AccumulatedPriceLadder & {
  /** Unix seconds. */
  price_arrived_in_fe_at_timestamp?: number;
};

export const accumulatedPriceLaddersSlice = defineSlice({
  key: 'accumulatedPriceLadders',
  initial: {} as Record<string, DatedLadder>,
  on: on => {
    on(setAccumulatedPairPriceLadder, (state, ladders) => ({ ...state, ...ladders }));
    // One time is taken for the whole batch, rounded down to seconds: 1700000000999 ms becomes
    // 1700000000. A pair's old ladder is replaced, not merged.
    on(updateAccumulatedPriceLadders, (state, { accumulatedPriceLadders = {} }) => {
      const price_arrived_in_fe_at_timestamp = Math.floor(Date.now() / 1000);
      const dated = Object.entries(accumulatedPriceLadders).map(
        ([pair, ladder]) => [pair, { ...ladder, price_arrived_in_fe_at_timestamp }] as const,
      );
      return { ...state, ...Object.fromEntries(dated) };
    });
  },
});

interface AmmPoolStates {
  /** US dollars for one coin, as the pools that trade it have it. */
  ammExchangeRates: Record<string, Amount | undefined>;
  /** Why the last load of the pools failed. */
  error?: string;
}

function withRatesOf(
  { ammExchangeRates, ...state }: AmmPoolStates,
  pools: Record<string, PoolState> = {},
): AmmPoolStates {
  // Each pool yields two entries, and the last entry for a coin wins: with btc at 64000 in one
  // pool and 64100 in a later one, 64100 stays.
  const rates = Object.values(pools).flatMap(pool => [
    [pool.token0, pool.token0_exchange_rate] as const,
    [pool.token1, pool.token1_exchange_rate] as const,
  ]);
  return { ...state, ammExchangeRates: { ...ammExchangeRates, ...Object.fromEntries(rates) } };
}

export const ammPoolStatesSlice = defineSlice({
  key: 'ammPoolStates',
  initial: { ammExchangeRates: {} } as AmmPoolStates,
  on: on => {
    on(fetchAmmPoolStates, state => ({ ...state, error: undefined }));
    // The rates known before the failure stay beside the error.
    on(fetchAmmPoolStatesError, (state, { error }) => ({ ...state, error }));
    on(updateAmmPoolStates, (state, { poolStates }) => withRatesOf(state, poolStates));
    // This payload is the record of pools itself, where the action above wraps it in `poolStates`.
    on(setAmmPoolState, withRatesOf);
  },
});

export const ratesManagerSlice = defineSlice({
  key: 'ratesManager',
  initial: { recentExchangeRates: {} as ExchangeRates },
  on: on => {
    on(assignRecentExchangeRates, (_, { recentExchangeRates }) => ({ recentExchangeRates }));
  },
  resetAtLogout: true,
});
