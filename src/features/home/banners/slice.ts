/*
 * Holds the banner record with its loading and error state, moved by the three fetch actions.
 */
import { defineSlice } from '@/core/store';
import { fetchBanners, fetchBannersError, fetchBannersSuccess } from './actions';
import type { BannerRecord } from './records';

export const bannersSlice = defineSlice({
  key: 'banners',
  initial: { loading: false, error: null as string | null, banners: null as BannerRecord | null },
  on: on => {
    on(fetchBanners, state => ({ ...state, loading: true, error: null }));
    on(fetchBannersSuccess, (_, { data }) => ({ loading: false, error: null, banners: data }));
    // A failure drops the record as well, so the error stands without old pictures behind it.
    on(fetchBannersError, (_, { error }) => ({ loading: false, error: error.message, banners: null }));
  },
});
