/*
 * Joins the slice with the routine that fills it, so a store can take both at once.
 */
import type { Feature } from '@/core/store';
import { watchBackgroundImages } from './routine';
import { backgroundImagesSlice } from './slice';

export const backgroundImagesFeature: Feature = {
  slices: [backgroundImagesSlice],
  routines: { watchBackgroundImages },
};
