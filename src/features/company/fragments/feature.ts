/*
 * Bundles the slice with the routine that fills it, for registering together.
 */
import type { Feature } from '@/core/store';
import { watchMultilingualFragment } from './routine';
import { multilingualFragment } from './slice';

export const fragmentsFeature: Feature = { slices: [multilingualFragment], routines: { watchMultilingualFragment } };
