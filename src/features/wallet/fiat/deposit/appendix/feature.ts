/*
 * Joins the slice and the saga of the proof form, which runs inside untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchAppendixDialog } from './routine';
import { appendixDialogSlice } from './slice';

export const appendixDialogFeature: Feature = {
  slices: [appendixDialogSlice],
  routines: { watchAppendixDialog: untilLogout(watchAppendixDialog) },
};
