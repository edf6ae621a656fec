/*
 * Joins the slice of the banners with the routine that fills it.
 */
import type { Feature } from '@/core/store';
import { watchProductBanner } from './routine';
import { productBanner } from './slice';

export const productBannerFeature: Feature = { slices: [productBanner], routines: { watchProductBanner } };
