/*
 * Holds one text at a time together with the state of its loading. Readers must compare
 * `identifier` with the one they want, since the text may belong to another place.
 */
import { defineSlice } from '@/core/store';
import { fetchFragment, fetchFragmentError, fetchFragmentSuccess } from './actions';
import type { FragmentRecord } from './records';

type FragmentState = { [Field in keyof FragmentRecord]: string | null } & {
  loading: boolean;
  errorLoading: string | null;
};

const initial: FragmentState = {
  identifier: null,
  language: null,
  title: null,
  description: null,
  seo_image: null,
  body_html: null,
  loading: false,
  errorLoading: null,
};

/** The text that was asked for last. */
export const multilingualFragment = defineSlice<FragmentState>({
  key: 'multilingualFragment',
  initial,
  on: on => {
    // The old text stays during loading, so `loading` has to be checked as well.
    on(fetchFragment, state => ({ ...state, loading: true, errorLoading: null }));
    on(fetchFragmentSuccess, (state, fragment) => ({ ...state, ...fragment, loading: false, errorLoading: null }));
    // A failure drops the old text, too.
    on(fetchFragmentError, (_, { error }) => ({ ...initial, errorLoading: error }));
  },
});
