/*
 * Sends the agreement to the server and keeps its progress in a slice, from which the dialog reads
 * whether to show loading. A good answer is stored first, then its user record replaces the
 * current one. A failure ends up both in the slice and in a notice.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, post } from '@/core/http';
import { setCurrentUser } from '@/core/session/actions';
import type { CurrentUserRecord } from '@/core/session/records';
import { type ActionOf, defineSlice, type Feature, type RootState } from '@/core/store';
import { noticeError } from '@/core/toast';
import { agreeSiteCountryPolicy, agreeSiteCountryPolicyError, agreeSiteCountryPolicySuccess } from './actions';

type Answer = { user?: CurrentUserRecord };

const agreeSiteCountryPolicySlice = defineSlice({
  key: 'agreeSiteCountryPolicy',
  initial: {
    loading: false,
    error: null as string | null,
    /** The server's answer. */
    agreeSiteCountryPolicy: null as Answer | null,
  },
  on: on => {
    // The spread keeps the previous answer while a new request runs; only the outcome replaces it.
    on(agreeSiteCountryPolicy, state => ({ ...state, loading: true, error: null }));
    on(agreeSiteCountryPolicySuccess, (_, { data }) => ({ loading: false, error: null, agreeSiteCountryPolicy: data }));
    on(agreeSiteCountryPolicyError, (_, { error }) => ({
      loading: false,
      error: error.message,
      agreeSiteCountryPolicy: null,
    }));
  },
  resetAtLogout: true,
});

export const selectIsAgreeing = (state: RootState) => agreeSiteCountryPolicySlice.select(state).loading;

function* watchAgreeSiteCountryPolicy() {
  // A second agreement cancels the saga of the first, whose answer then no longer reaches the
  // store.
  yield* takeLatest(agreeSiteCountryPolicy, agree);
}

function* agree({ payload }: ActionOf<typeof agreeSiteCountryPolicy>) {
  try {
    const data = yield* call(post<Answer>, '/api/v1/users/agree_site_country_policy', payload);
    yield* put(agreeSiteCountryPolicySuccess({ data }));
    // The popup decides by the user's agreed_site_countries, so a record that now lists the
    // country takes the dialog away.
    if (data?.user) yield* put(setCurrentUser(data.user));
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* put(agreeSiteCountryPolicyError({ error }));
    noticeError(error.message);
  }
}

export const siteCountryPolicyFeature: Feature = {
  slices: [agreeSiteCountryPolicySlice],
  routines: { watchAgreeSiteCountryPolicy },
};
