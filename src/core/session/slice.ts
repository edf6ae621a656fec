import { defineSlice } from '@/core/store';
import { submitIdentifyKeySuccess } from '@/features/verification/actions';
import { logUserOut, setCurrentUser, setShowInAppReview, setUserLoading, subscribeUserInfoSuccess } from './actions';
import { keptSession } from './kept';
import type { CurrentUserRecord } from './records';

export interface CurrentUserState {
  /** Absent when nobody is signed in. */
  user?: CurrentUserRecord;
  /** When `user` was last set, in ms since the epoch; 0 when nobody is signed in. */
  lastUpdated: number;
  /** The user's own channels and the first look for notifications have been started. */
  subscribed: boolean;
  /** A login or a reload of the user is on its way. */
  loading: boolean;
  showInAppReview: boolean;
}

const initial: CurrentUserState = {
  user: undefined,
  lastUpdated: 0,
  subscribed: false,
  loading: false,
  showInAppReview: false,
};

export const currentUserSlice = defineSlice({
  key: 'currentUser',
  initial,
  on: on => {
    on(setCurrentUser, (state, user) => ({ ...state, user, lastUpdated: Date.now() }));
    on(subscribeUserInfoSuccess, state => ({ ...state, subscribed: true }));
    on(logUserOut, state => ({ ...state, user: undefined, subscribed: false, lastUpdated: 0 }));
    on(setUserLoading, (state, loading) => ({ ...state, loading }));
    on(setShowInAppReview, (state, showInAppReview) => ({ ...state, showInAppReview }));
    on(submitIdentifyKeySuccess, (state, last_passbase_verification_created_at) => ({
      ...state,
      user: state.user && { ...state.user, last_passbase_verification_created_at },
      loading: false,
    }));
  },
  resetAtLogout: true,
  persist: keptSession,
});
