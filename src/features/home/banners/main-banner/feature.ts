/*
 * Bundles the main banner's slice with the routine that fills it.
 */
import type { Feature } from '@/core/store';
import { watchMainBanner } from './routine';
import { mainBannerSlice } from './slice';

export const mainBannerFeature: Feature = { slices: [mainBannerSlice], routines: { watchMainBanner } };
