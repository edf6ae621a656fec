/** What people say about how they were helped. */
import type { Feature } from '@/core/store';
import { watchFeedback } from './routine';

export { OTHER_FEEDBACK_VALUE, submitFeedBack } from './actions';
export { FeedbackDialog as default } from './FeedbackDialog';
export { FeedbackFormBody } from './FeedbackFormBody';

export const feedbackFeature: Feature = { routines: { watchFeedback } };
