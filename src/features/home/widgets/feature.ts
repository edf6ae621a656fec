/*
 * Bundles the slice and its routine, so that both are registered together.
 */
import type { Feature } from '@/core/store';
import { watchProductWidget } from './routine';
import { productWidgetSlice } from './slice';

export const productWidgetFeature: Feature = { slices: [productWidgetSlice], routines: { watchProductWidget } };
