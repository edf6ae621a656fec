/*
 * Keeps the one job being read and how its load stands. A request empties the former job, a
 * success puts the new one in, and a failure leaves none.
 */
import { defineSlice } from '@/core/store';
import { fetchJobItemDetail } from '../actions';
import type { JobItem } from '../records';

export const jobItemDetailSlice = defineSlice({
  key: 'jobItemDetail',
  initial: {
    loading: true,
    error: null as string | null,
    /** The server knows no such job. Any other failure can be tried again. */
    notFound: false,
    detail: {} as JobItem | Record<string, never>,
  },
  on: on => {
    on(fetchJobItemDetail.request, () => ({ loading: true, error: null, notFound: false, detail: {} }));
    on(fetchJobItemDetail.requestSuccess, (_, detail) => ({ loading: false, error: null, notFound: false, detail }));
    // A 404 sets notFound beside the message; a 500 would set the message alone.
    on(fetchJobItemDetail.requestError, (_, { error }) => ({
      loading: false,
      error: error.message,
      notFound: error.status === 404,
      detail: {},
    }));
  },
});
