/*
 * Joins the slice of likes with the routine that fills it, which is tied to the session.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchPostInteractions } from './routine';
import { postInteractionsSlice } from './slice';

export const postInteractionsFeature: Feature = {
  slices: [postInteractionsSlice],
  routines: { watchPostInteractions: untilLogout(watchPostInteractions) },
};
