/*
 * Keeps the latest survey that was loaded, replacing the one before it as a whole, and forgets it
 * at logout.
 */
import { defineSlice, type RootState } from '@/core/store';
import { getInfoFeedbackSuccess, type Survey } from './actions';

export const npsFeedback = defineSlice({
  key: 'npsFeedback',
  initial: { feedback: {} as Survey },
  on: on => {
    on(getInfoFeedbackSuccess, (_, feedback) => ({ feedback: { ...feedback } }));
  },
  resetAtLogout: true,
});

export const selectGetInfoFeedback = (state: RootState) => npsFeedback.select(state).feedback;
