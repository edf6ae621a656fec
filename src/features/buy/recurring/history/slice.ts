/*
 * Keeps the buys of one schedule at a time, with the state of their loading. `loadRecords` marks
 * whose buys are wanted, and the success or error action ends the loading. The selectors give the
 * list parts stable empty values while there is nothing to show.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice, type RootState } from '@/core/store';
import type { RecurringBuyRecord } from '../records';
import { loadRecords, loadRecordsError, loadRecordsSuccess } from './actions';

interface RecordsListInfo {
  /** In the server's order. */
  recordIds?: number[];
  /**
   * Keyed by record id. An object lists such numeric keys in ascending order, so the server's
   * order has to live in `recordIds`.
   */
  records?: Record<string, RecurringBuyRecord | undefined>;
  meta?: PagingMeta;
}

interface HistoryState {
  /** The schedule whose buys these are. */
  scheduleId?: string;
  loading: boolean;
  error: string | null;
  recordsListInfo: RecordsListInfo;
}

export const recurringBuyHistory = defineSlice({
  key: 'recurringBuyHistory',
  initial: { loading: true, error: null, recordsListInfo: {} } as HistoryState,
  on: on => {
    // Loading the same schedule again keeps its records meanwhile; another schedule starts empty.
    // Both ids are compared as strings, so '7' from an address equals a numeric 7.
    on(loadRecords, (state, { id }) => ({
      scheduleId: String(id),
      loading: true,
      error: null,
      recordsListInfo: state.scheduleId === String(id) ? state.recordsListInfo : {},
    }));
    // The list is replaced, not merged. An empty answer leaves out ids and records, and the
    // selectors then fall back to their constants.
    on(loadRecordsSuccess, (state, { records, meta }) => ({
      ...state,
      loading: false,
      error: null,
      recordsListInfo: {
        ...(records.length > 0 && {
          recordIds: records.map(({ id }) => id),
          records: Object.fromEntries(records.map(record => [record.id, record])),
        }),
        meta,
      },
    }));
    on(loadRecordsError, (state, { error }) => ({ ...state, loading: false, error }));
  },
  resetAtLogout: true,
});

export const selectRecurringBuyHistoryState = recurringBuyHistory.select;
export const selectRecurringBuyRecordsListInfo = (state: RootState) =>
  recurringBuyHistory.select(state).recordsListInfo;

/**
 * Shared constants: a new `{}` or `[]` on each call would look like a change to `useSelector` and
 * render the list again after unrelated actions.
 */
const none: NonNullable<RecordsListInfo['records']> = {};
const noIds: number[] = [];
export const selectRecurringBuyRecordsList = (state: RootState) =>
  selectRecurringBuyRecordsListInfo(state).records ?? none;
export const selectRecurringBuyRecordsIds = (state: RootState) =>
  selectRecurringBuyRecordsListInfo(state).recordIds ?? noIds;
