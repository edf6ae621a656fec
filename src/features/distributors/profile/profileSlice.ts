import { defineSlice } from '@/core/store';
import {
  fetchMLMProfile,
  fetchMLMProfileError,
  fetchMLMProfileSuccess,
  fetchPendingTrainingLessonSuccess,
} from './actions';
import type { MlmProfile, PendingLesson } from './records';

interface ProfileState {
  loading: boolean;
  loaded: boolean;
  error: string | null;
  /** The one that was asked for last. */
  month?: string;
  /** Empty until it is there: no month is shown under another's name. */
  profile: Partial<MlmProfile>;
  /** Without it the distributor gets no commission. */
  pendingTrainingLesson: PendingLesson | null;
}

const nothing = { loading: false, loaded: false, error: null, profile: {} };

export const profileSlice = defineSlice<ProfileState>({
  key: 'profile',
  initial: { ...nothing, loading: true, pendingTrainingLesson: null },
  on: on => {
    on(fetchMLMProfile, (state, { month }) => ({ ...state, ...nothing, loading: true, month }));
    on(fetchMLMProfileSuccess, (state, profile) => ({ ...state, ...nothing, loaded: true, profile }));
    on(fetchMLMProfileError, (state, { error }) => ({ ...state, ...nothing, error }));
    on(fetchPendingTrainingLessonSuccess, (state, pendingTrainingLesson) => ({ ...state, pendingTrainingLesson }));
  },
  resetAtLogout: true,
});
