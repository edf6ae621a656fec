/*
 * Hands the form's slice and its watching routine to the store as one feature.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchLendingForm } from './routine';
import { lendingForm } from './slice';

export const lendingFormFeature: Feature = {
  slices: [lendingForm],
  routines: { watchLendingForm: untilLogout(watchLendingForm) },
};
