/*
 * Keeps the two lists of distributors, those brought in and those who joined in a month, each with
 * its paging, loading state and error. A request goes through begin, which notes the month; the
 * success action then replaces rows and meta but leaves that month as it is. Readers can therefore
 * tell from the state which month was asked for last. Both slices are emptied at logout.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import {
  fetchDirectDistributors,
  fetchDirectDistributorsError,
  fetchDirectDistributorsSuccess,
  fetchInMonthDistributors,
  fetchInMonthDistributorsError,
  fetchInMonthDistributorsSuccess,
} from '../actions';
import type { DirectDistributor } from '../records';

interface ListState {
  loading: boolean;
  errorLoading: string | null;
  /** Of the last answer, as the rows are. */
  meta: PagingMeta;
  /** The one that was asked for last. */
  month?: string | null;
}

const idle: ListState = { loading: false, errorLoading: null, meta: {} };
/**
 * Spread after the state, it ends the loading and clears the error without touching rows or month.
 */
const done = { loading: false, errorLoading: null };

/** The rows stay while another page is on its way, but never stand under the name of another month. */
const begin = <State extends ListState>(state: State, initial: State, month?: string | null): State => ({
  ...(state.month === month ? state : initial),
  loading: true,
  errorLoading: null,
  month,
});

/**
 * The ids are kept beside the records because an object yields integer-like keys in ascending
 * order: an answer with users 30 and 11 would come back as 11, 30, while distributorIds stays
 * "30", "11".
 */
const noDirect = { ...idle, distributors: {} as Record<string, DirectDistributor>, distributorIds: [] as string[] };

export const directDistributor = defineSlice({
  key: 'directDistributor',
  initial: noDirect,
  on: on => {
    on(fetchDirectDistributors, (state, { month }) => begin(state, noDirect, month));
    on(fetchDirectDistributorsSuccess, (state, { direct_distributors, meta }) => ({
      ...state,
      ...done,
      meta,
      distributors: Object.fromEntries(direct_distributors.map(one => [one.user_id, one])),
      distributorIds: direct_distributors.map(({ user_id }) => String(user_id)),
    }));
    // Rows and meta stay, so a failed page leaves the former one of the same month in place next
    // to the error.
    on(fetchDirectDistributorsError, (state, { error }) => ({ ...state, loading: false, errorLoading: error }));
  },
  resetAtLogout: true,
});

/**
 * A plain array is enough here: it keeps the order of the answer, and the list looks nobody up by
 * id.
 */
const nobodyNew = { ...idle, distributors: [] as DirectDistributor[] };

/** Who joined in the month of the page. */
export const directDistributorInMonth = defineSlice({
  key: 'directDistributorInMonth',
  initial: nobodyNew,
  on: on => {
    on(fetchInMonthDistributors, (state, { month }) => begin(state, nobodyNew, month));
    on(fetchInMonthDistributorsSuccess, (state, { direct_distributors, meta }) => ({
      ...state,
      ...done,
      meta,
      distributors: direct_distributors,
    }));
    on(fetchInMonthDistributorsError, (state, { error }) => ({ ...state, loading: false, errorLoading: error }));
  },
  resetAtLogout: true,
});
