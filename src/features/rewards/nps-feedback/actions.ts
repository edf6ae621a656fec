import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/nps-feedback/${name}`;

/** An open survey: its id, and the link of its form. */
export interface Survey {
  id?: number | string;
  form_url?: string;
}

/** Asks whether there is a survey for this place in the app. */
export const getInfoFeedback = action<{ identifier: string; language: string }>(type('GET_INFO_FEEDBACK'));
export const getInfoFeedbackSuccess = action<Survey>(type('GET_INFO_FEEDBACK_SUCCESS'));
/** The survey was answered: nobody is asked twice. */
export const submitFeedback = action<{ id: number | string }>(type('SUBMIT_FEEDBACK'));
