/*
 * Bundles the press slice with the routine that fills it.
 */
import type { Feature } from '@/core/store';
import { watchPressPage } from './routine';
import { pressSlice } from './slice';

export const pressFeature: Feature = { slices: [pressSlice], routines: { watchPressPage } };
