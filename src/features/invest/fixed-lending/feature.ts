/*
 * Joins the slice and the watcher that serves it, wrapped in untilLogout, into one feature.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchFixedLending } from './routine';
import { fixedLending } from './slice';

export const fixedLendingFeature: Feature = {
  slices: [fixedLending],
  routines: { fixedLending: untilLogout(watchFixedLending) },
};
