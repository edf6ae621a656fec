/*
 * Remembers, also between visits, which courses got feedback, until logout.
 */
import { defineSlice, throttleTimeNormal } from '@/core/store';
import { updateFeedbackSavedCourses } from './actions';

export const learnAndEarnFeedback = defineSlice({
  key: 'learnAndEarnFeedback',
  initial: { savedCourses: [] as number[] },
  on: on => {
    // Replaces the list; the sender has to include the earlier ids.
    on(updateFeedbackSavedCourses, (_, courses) => ({ savedCourses: [...courses] }));
  },
  resetAtLogout: true,
  persist: { throttle: throttleTimeNormal },
});
