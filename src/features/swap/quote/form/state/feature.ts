import type { Feature } from '@/core/store';
import { watchSwapForm } from './routine';
import { swapFormSlice } from './slice';

/** For the swap page, and for pages that hold a small swap form of their own. */
export const swapFormFeature: Feature = { slices: [swapFormSlice], routines: { watchSwapForm } };
