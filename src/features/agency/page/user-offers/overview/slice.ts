/*
 * Keeps the agency overview with its loading flag and error. A reload that is running or has
 * failed leaves the earlier overview in place, while a success replaces the whole state.
 */
import { defineSlice } from '@/core/store';
import type { AgencyOverview } from '../../records';
import { loadOverview, loadOverviewError, loadOverviewSuccess } from '../actions';

export const myOfferOverview = defineSlice({
  key: 'myOfferOverview',
  initial: { loading: true, error: null as string | null, overview: null as AgencyOverview | null },
  on: on => {
    on(loadOverview, state => ({ ...state, loading: true, error: null }));
    on(loadOverviewSuccess, (_, { data }) => ({ loading: false, error: null, overview: data }));
    on(loadOverviewError, (state, { message }) => ({ ...state, loading: false, error: message }));
  },
  resetAtLogout: true,
});
