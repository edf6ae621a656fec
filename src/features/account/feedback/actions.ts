import { action } from '@/core/store/action';

/** Goes with a comment: none of the other answers fits. */
export const OTHER_FEEDBACK_VALUE = 0;

export interface Feedback {
  /** What is judged; the server's name for it. */
  feedBackType: string;
  /** Of the chosen answer. */
  feedbackId: number;
  feedbackContent?: string;
}

const type = (name: string) => `vantorix/shared/customerFeedback/${name}`;

/** `onEnd` hears whether it has arrived. */
export const submitFeedBack = action(
  type('SUBMIT_FEEDBACK'),
  (feedback: Feedback, _onEnd?: (hasArrived: boolean) => void) => feedback,
  (_, onEnd) => onEnd,
);
export const submitFeedBackSuccess = action(type('SUBMIT_FEEDBACK_SUCCESS'));
export const submitFeedBackError = action<unknown>(type('SUBMIT_FEEDBACK_ERROR'));
