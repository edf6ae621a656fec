/*
 * Joins the price slice with the saga that answers its load action.
 */
import type { Feature } from '@/core/store';
import { watchConverterSublanding } from './routine';
import { converterSublandingSlice } from './slice';

export const converterSublandingFeature: Feature = {
  slices: [converterSublandingSlice],
  routines: { watchConverterSublanding },
};
