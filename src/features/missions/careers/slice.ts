/*
 * Keeps the jobs for the open country, together with the loading flag and the error message.
 * Loading starts as true, so the state reads as loading even before the first request.
 */
import { defineSlice } from '@/core/store';
import { loadJobItems, loadJobItemsError, loadJobItemsSuccess } from './actions';
import { availableJobItemsByCountry } from './lists';
import type { JobItem } from './records';

export const jobItemsSlice = defineSlice({
  key: 'jobItems',
  initial: {
    loading: true,
    error: null as string | null,
    /** Those offered in the country that is open. */
    jobItems: null as JobItem[] | null,
  },
  on: on => {
    on(loadJobItems, () => ({ loading: true, error: null, jobItems: null }));
    on(loadJobItemsSuccess, (_, { jobItems }) => ({
      loading: false,
      error: null,
      jobItems: availableJobItemsByCountry(jobItems),
    }));
    // After a failure the list is [] and not null, which stands for no answer yet.
    on(loadJobItemsError, (_, { error }) => ({ loading: false, error: error.message, jobItems: [] }));
  },
});
