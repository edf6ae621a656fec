import type { Feature } from '@/core/store';
import { watchSwapCreate } from './routine';
import { swapCreateSlice } from './slice';

/** For every page that places swaps. */
export const swapCreateFeature: Feature = { slices: [swapCreateSlice], routines: { watchSwapCreate } };
