/*
 * Joins the slice of the removal with the saga that serves it.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchPhoneRemove } from './routine';
import { phoneRemove } from './slice';

export const phoneRemoveFeature: Feature = {
  slices: [phoneRemove],
  routines: { phoneRemove: untilLogout(watchPhoneRemove) },
};
