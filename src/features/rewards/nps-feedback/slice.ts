import { defineSlice, type RootState } from '@/core/store';
import { getInfoFeedback, getInfoFeedbackSuccess, type Survey } from './actions';

export const npsFeedback = defineSlice({
  key: 'npsFeedback',
  initial: { feedback: {} as Survey },
  on: on => {
    // Most of the time there is none: then the last one, answered or not, must not come back.
    on(getInfoFeedback, () => ({ feedback: {} }));
    on(getInfoFeedbackSuccess, (_, feedback) => ({ feedback: { ...feedback } }));
  },
  resetAtLogout: true,
});

export const selectGetInfoFeedback = (state: RootState) => npsFeedback.select(state).feedback;
