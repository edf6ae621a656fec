/*
 * Keeps in the store what is known of a trader and of the reader's dealings with them. In one
 * slice the public and the private profile each have a loading flag and an error that change
 * together; the other holds written feedback and the progress of blocking and certifying. A
 * request action marks its part as loading, and its success or error action ends that.
 * `blockProfileSuccess` reaches both slices, so the loaded profile and `blocking` agree after one
 * answer. There is room for one public profile, which is why `usePublicProfile` compares the
 * username before using it.
 */
import { defineSlice, type RootState } from '@/core/store';
import type { PagingMeta } from '@/navigation';
import type { ProfileFeedback, PublicProfile } from '../records';
import {
  blockProfile,
  blockProfileError,
  blockProfileSuccess,
  loadFeedbackContents,
  loadFeedbackContentsError,
  loadFeedbackContentsSuccess,
  loadPrivateProfile,
  loadPrivateProfileError,
  loadPrivateProfileSuccess,
  loadPublicProfile,
  loadPublicProfileError,
  loadPublicProfileSuccess,
  submitPeerCertify,
  submitPeerCertifyError,
  submitPeerCertifySuccess,
} from './actions';
import type { PrivateProfile } from './records';

interface ProfileSummary {
  /** `isBlocked` is there once the reader has blocked them, or let them back, since the load. */
  publicProfile: (PublicProfile & { isBlocked?: boolean }) | null;
  privateProfile: PrivateProfile | null;
  /**
   * True before the first request as well, so a null profile in a fresh store reads as loading and
   * not as a failure.
   */
  loadingPublicProfile: boolean;
  loadingPrivateProfile: boolean;
  errorPublicProfile: string | null;
  errorPrivateProfile: string | null;
}

/** Who a trader is to others, and what the exchange knows of the reader. */
export const profileSummarySlice = defineSlice({
  key: 'profileSummary',
  initial: {
    publicProfile: null,
    privateProfile: null,
    loadingPublicProfile: true,
    loadingPrivateProfile: true,
    errorPublicProfile: null,
    errorPrivateProfile: null,
  } as ProfileSummary,
  on: on => {
    // Sets all three fields at once, so no old error can stay beside a new profile. Leaving out
    // `error` clears it: `publicIs(false, profile)` gives loading false, that profile and a null
    // error.
    const publicIs = (loading: boolean, publicProfile: PublicProfile | null, error: string | null = null) => ({
      loadingPublicProfile: loading,
      publicProfile,
      errorPublicProfile: error,
    });
    // The former profile goes at once, since the request may be for another username; an
    // `isBlocked` noted on it goes too.
    on(loadPublicProfile, state => ({ ...state, ...publicIs(true, null) }));
    on(loadPublicProfileSuccess, (state, { publicProfile }) => ({ ...state, ...publicIs(false, publicProfile) }));
    on(loadPublicProfileError, (state, { error }) => ({ ...state, ...publicIs(false, null, error.message) }));

    const privateIs = (loading: boolean, privateProfile: PrivateProfile | null, error: string | null = null) => ({
      loadingPrivateProfile: loading,
      privateProfile,
      errorPrivateProfile: error,
    });
    on(loadPrivateProfile, state => ({ ...state, ...privateIs(true, null) }));
    on(loadPrivateProfileSuccess, (state, { privateProfile }) => ({ ...state, ...privateIs(false, privateProfile) }));
    on(loadPrivateProfileError, (state, { error }) => ({ ...state, ...privateIs(false, null, error.message) }));

    // By the time the answer comes another trader may be loaded, so the usernames must match. With
    // neither a profile nor `meta` both sides are undefined and equal; the inner `&&` then leaves
    // `publicProfile` null.
    on(blockProfileSuccess, (state, { is_blocked }, { meta }) =>
      state.publicProfile?.username === meta?.username
        ? { ...state, publicProfile: state.publicProfile && { ...state.publicProfile, isBlocked: is_blocked } }
        : state,
    );
  },
  resetAtLogout: true,
});

interface ProfilePage {
  feedbackContents: {
    error: string | null;
    loading: boolean;
    feedbacks: ProfileFeedback[];
    meta: PagingMeta | null;
  };
  blocking: { error: string | null; isBlocked?: boolean; loading: boolean };
  peerCertify: { loading: boolean; showDialogError?: boolean; errorMessage?: string | null };
}

/** The page of one trader: what people wrote about them, and what the reader is saying. */
export const profileSlice = defineSlice({
  key: 'profile',
  initial: {
    feedbackContents: { error: null, loading: true, feedbacks: [], meta: null },
    blocking: { error: null, loading: false },
    peerCertify: { loading: false },
  } as ProfilePage,
  on: on => {
    // The last feedbacks and their paging stay while the next ones load; success replaces them,
    // and an error empties them.
    on(loadFeedbackContents, state => ({
      ...state,
      feedbackContents: { ...state.feedbackContents, error: null, loading: true },
    }));
    on(loadFeedbackContentsSuccess, (state, { feedbacks }, { meta = null }) => ({
      ...state,
      feedbackContents: { error: null, loading: false, feedbacks, meta },
    }));
    on(loadFeedbackContentsError, (state, { message }) => ({
      ...state,
      feedbackContents: { error: message, loading: false, feedbacks: [], meta: null },
    }));

    // `isBlocked` is absent until the answer arrives, which is not the same as false.
    on(blockProfile, state => ({ ...state, blocking: { error: null, loading: true } }));
    on(blockProfileSuccess, (state, { is_blocked }) => ({
      ...state,
      blocking: { error: null, isBlocked: is_blocked, loading: false },
    }));
    on(blockProfileError, (state, { message }) => ({ ...state, blocking: { error: message, loading: false } }));

    on(submitPeerCertify, state => ({
      ...state,
      peerCertify: { loading: true, showDialogError: false, errorMessage: null },
    }));
    on(submitPeerCertifySuccess, state => ({ ...state, peerCertify: { loading: false } }));
    on(submitPeerCertifyError, state => ({ ...state, peerCertify: { ...state.peerCertify, loading: false } }));
  },
});

export const selectProfileSummary = (state: RootState) => profileSummarySlice.select(state);
export const selectProfilePage = (state: RootState) => profileSlice.select(state);
