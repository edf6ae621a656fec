/*
 * Keeps one boolean in the store: it takes whatever `pageLoading` carries, and a `locationChanged`
 * puts it back to false.
 */
import { locationChanged } from '@/core/location/actions';
import { defineSlice, type RootState } from '@/core/store';
import { pageLoading } from './actions';

export const pageLoadingSlice = defineSlice({
  key: 'pageLoading',
  initial: false,
  on: on => {
    on(pageLoading, (_, loading) => loading);
    on(locationChanged, () => false);
  },
});

export const selectPageLoading = (state: RootState) => pageLoadingSlice.select(state);
