import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import type { EarnRebalanceRecord } from '../records';
import { loadEarnRebalanceRecords, loadEarnRebalanceRecordsError, loadEarnRebalanceRecordsSuccess } from './actions';

interface EarnRebalanceState {
  /** Whose history it is: a record does not say it. */
  fundId?: string;
  loading: boolean;
  records: EarnRebalanceRecord[];
  meta: PagingMeta | null;
  error: string | null;
}

const nothing = { records: [], meta: null };

export const earnRebalanceRecords = defineSlice({
  key: 'earnRebalanceRecords',
  initial: { loading: false, ...nothing, error: null } as EarnRebalanceState,
  on: on => {
    on(loadEarnRebalanceRecords, (state, { fundId }) => ({
      ...state,
      ...(fundId !== state.fundId && nothing),
      fundId,
      loading: true,
      error: null,
    }));
    on(loadEarnRebalanceRecordsSuccess, (state, { earn_rebalance_records: records, meta }) => ({
      ...state,
      loading: false,
      records,
      meta,
      error: null,
    }));
    on(loadEarnRebalanceRecordsError, (state, { message }) => ({
      ...state,
      ...nothing,
      loading: false,
      error: message,
    }));
  },
});
