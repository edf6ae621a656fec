/*
 * Keeps the main banner with its loading and error state, moved by the three fetch actions.
 */
import { defineSlice } from '@/core/store';
import { fetchMainBanner } from '../actions';
import type { MainBannerRecord } from '../records';

export const mainBannerSlice = defineSlice({
  key: 'mainBanner',
  initial: { loading: false, error: null as string | null, mainBanner: null as MainBannerRecord | null },
  on: on => {
    // A repeated request keeps the old banner until the answer comes; a failure then clears it.
    on(fetchMainBanner.request, state => ({ ...state, loading: true, error: null }));
    on(fetchMainBanner.requestSuccess, (_, { data }) => ({ loading: false, error: null, mainBanner: data }));
    on(fetchMainBanner.requestError, (_, { error }) => ({ loading: false, error: error.message, mainBanner: null }));
  },
});
