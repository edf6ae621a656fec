/*
 * Bundles the games' slice and routine for pages to register together.
 */
import type { Feature } from '@/core/store';
import { watchMarketingGame } from './routine';
import { marketingGameSlice } from './slice';

export const marketingGameFeature: Feature = { slices: [marketingGameSlice], routines: { watchMarketingGame } };
