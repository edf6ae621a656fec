/*
 * Bundles the banners slice with its loading routine and the forum's click statistics routine.
 */
import type { Feature } from '@/core/store';
import { watchClickStatistics } from '@/features/forum/click-statistics';
import { watchBanners } from './routine';
import { bannersSlice } from './slice';

export const bannersFeature: Feature = { slices: [bannersSlice], routines: { watchBanners, watchClickStatistics } };
