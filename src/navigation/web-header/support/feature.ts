/*
 * Joins the slice to the saga that serves it, run under `untilLogout`.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchChatRequest } from './routine';
import { chatRequest } from './slice';

export const chatRequestFeature: Feature = {
  slices: [chatRequest],
  routines: { watchChatRequest: untilLogout(watchChatRequest) },
};
