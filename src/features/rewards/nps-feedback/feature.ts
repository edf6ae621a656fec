/*
 * Joins the slice of the survey with its routine, which is bound to the session.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchNpsFeedback } from './routine';
import { npsFeedback } from './slice';

export const npsFeedbackFeature: Feature = {
  slices: [npsFeedback],
  routines: { watchNpsFeedback: untilLogout(watchNpsFeedback) },
};
