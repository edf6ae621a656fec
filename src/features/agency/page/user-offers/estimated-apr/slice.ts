/*
 * Keeps the earning summary with its loading and error state, and forgets it at logout.
 */
import { defineSlice } from '@/core/store';
import type { EarningSummary } from '../../records';
import { loadUserEarning, loadUserEarningError, loadUserEarningSuccess } from '../actions';

export const estimatedApr = defineSlice({
  key: 'estimatedApr',
  initial: { loading: true, error: null as string | null, earning: null as EarningSummary | null },
  on: on => {
    on(loadUserEarning, state => ({ ...state, loading: true, error: null }));
    on(loadUserEarningSuccess, (_, { data }) => ({ loading: false, error: null, earning: data }));
    // The last earning stays after a failure, so data and error can be there together; a new
    // request clears only the error.
    on(loadUserEarningError, (state, { message }) => ({ ...state, loading: false, error: message }));
  },
  resetAtLogout: true,
});
