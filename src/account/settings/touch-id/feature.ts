/*
 * Joins the touch-id slice and its routine into one feature.
 */
import type { Feature } from '@/core/store';
import { watchTouchIdSettings } from './routine';
import { touchIdSettings } from './slice';

export const touchIdFeature: Feature = { slices: [touchIdSettings], routines: { watchTouchIdSettings } };
