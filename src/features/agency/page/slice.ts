/*
 * Keeps the statistics of a country with their loading and error state, driven by the three
 * actions of one request.
 */
import { defineSlice } from '@/core/store';
import {
  fetchPublicOffersStatistics,
  fetchPublicOffersStatisticsError,
  fetchPublicOffersStatisticsSuccess,
} from './actions';
import type { AgencyStatistics } from './records';

const initial = {
  loading: false,
  errorLoading: null as string | null,
  /** Empty until they are there. */
  publicOffersStatistics: {} as Partial<AgencyStatistics>,
};

/** What the agents of the current country do together. */
export const fiatAgency = defineSlice({
  key: 'fiatAgency',
  initial,
  on: on => {
    // Earlier statistics stay in place while new ones load.
    on(fetchPublicOffersStatistics, state => ({ ...state, loading: true, errorLoading: null }));
    on(fetchPublicOffersStatisticsSuccess, (_, { publicOffersStatistics }) => ({ ...initial, publicOffersStatistics }));
    // Starting from initial ends the loading and also drops the statistics, so after a failure
    // only the error is left.
    on(fetchPublicOffersStatisticsError, (_, { error }) => ({ ...initial, errorLoading: error }));
  },
});
