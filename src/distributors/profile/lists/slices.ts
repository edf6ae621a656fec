/*
 * Keeps two lists of distributors, each with its paging and loading state. A fetch marks its list
 * as loading and leaves the rows in place, a success replaces the whole state, and a failure keeps
 * the old rows beside the error. Both are reset at logout.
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
}

const idle: ListState = { loading: false, errorLoading: null, meta: {} };
/**
 * Starting again also clears the error of the last try.
 */
const begun = { loading: true, errorLoading: null };

export const directDistributor = defineSlice({
  key: 'directDistributor',
  initial: { ...idle, distributors: {} as Record<string, DirectDistributor>, distributorIds: [] as string[] },
  on: on => {
    on(fetchDirectDistributors, state => ({ ...state, ...begun }));
    // The ids are kept in a list of their own because an object runs through integer-like keys in
    // ascending order: rows 9 and 4 would come back as 4 and 9. They are strings, to match the
    // keys of the record.
    on(fetchDirectDistributorsSuccess, (_, { direct_distributors, meta }) => ({
      ...idle,
      meta,
      distributors: Object.fromEntries(direct_distributors.map(one => [one.user_id, one])),
      distributorIds: direct_distributors.map(({ user_id }) => String(user_id)),
    }));
    on(fetchDirectDistributorsError, (state, { error }) => ({ ...state, loading: false, errorLoading: error }));
  },
  resetAtLogout: true,
});

/** Who joined in the month of the page. */
export const directDistributorInMonth = defineSlice({
  key: 'directDistributorInMonth',
  initial: { ...idle, distributors: [] as DirectDistributor[] },
  on: on => {
    on(fetchInMonthDistributors, state => ({ ...state, ...begun }));
    on(fetchInMonthDistributorsSuccess, (_, { direct_distributors, meta }) => ({
      ...idle,
      meta,
      distributors: direct_distributors,
    }));
    on(fetchInMonthDistributorsError, (state, { error }) => ({ ...state, loading: false, errorLoading: error }));
  },
  resetAtLogout: true,
});
