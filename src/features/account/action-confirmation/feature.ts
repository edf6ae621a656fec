/*
 * Joins the confirmations' state with the routine that answers its actions, for pages to list.
 */
import type { Feature } from '@/core/store';
import { watchActionConfirmations } from './routine';
import { actionConfirmationsSlice } from './slice';

export const actionConfirmationFeature: Feature = {
  slices: [actionConfirmationsSlice],
  routines: { watchActionConfirmations },
};
