/*
 * Keeps how far creating a position has got and which range was suggested. A request sets the
 * matching busy flag and clears the old error, and its outcome takes the flag back. Readers get
 * the range through suggestedRange, which compares the pair first.
 */
import { defineSlice } from '@/core/store';
import {
  calculateSuggestTickRange,
  calculateSuggestTickRangeError,
  calculateSuggestTickRangeSuccess,
  createAmmPosition,
  createAmmPositionError,
  resetAmmPositionCreateResult,
} from './actions';

interface PositionCreateState {
  creating: boolean;
  error: string | null;
  suggestedTickLower: number | null;
  suggestedTickUpper: number | null;
  /** The pair that the suggestion is for. */
  suggestedFor?: string;
  /** A suggestion is on its way. */
  loading?: boolean;
}

interface Pair {
  token0: string;
  token1: string;
}
const keyOf = ({ token0, token1 }: Pair) => `${token0}_${token1}`;
const noRange = { suggestedTickLower: null, suggestedTickUpper: null };

export const ammPositionCreate = defineSlice({
  key: 'ammPositionCreate',
  initial: { creating: false, error: null, ...noRange } as PositionCreateState,
  on: on => {
    on(createAmmPosition, state => ({ ...state, creating: true, error: null }));
    on(createAmmPositionError, (state, { error }) => ({ ...state, creating: false, error }));
    on(resetAmmPositionCreateResult, state => ({ ...state, creating: false, error: null }));
    // The old bounds go at once and the new pair is noted, so nothing of the former pair shows
    // while waiting.
    on(calculateSuggestTickRange, (state, pair) => ({
      ...state,
      ...noRange,
      suggestedFor: keyOf(pair),
      loading: true,
      error: null,
    }));
    // The answer does not say which pair it is for. It counts for the pair noted last, which holds
    // because the routine drops earlier requests.
    on(calculateSuggestTickRangeSuccess, (state, { tick_lower, tick_upper }) => ({
      ...state,
      suggestedTickLower: tick_lower,
      suggestedTickUpper: tick_upper,
      loading: false,
    }));
    on(calculateSuggestTickRangeError, (state, { error }) => ({ ...state, loading: false, error }));
  },
  resetAtLogout: true,
});

/** The range that was suggested for this very pair. */
export function suggestedRange({ suggestedFor, ...state }: PositionCreateState, pair: Pair) {
  // With a suggestion for btc_usdt, asking for eth_usdt gives null for both bounds.
  const isOwn = suggestedFor === keyOf(pair);
  return { lower: isOwn ? state.suggestedTickLower : null, upper: isOwn ? state.suggestedTickUpper : null };
}
