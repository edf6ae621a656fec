/*
 * Joins the country page's slice with the saga that loads its pages.
 */
import type { Feature } from '@/core/store';
import { watchSublandingPage } from './routine';
import { sublandingPageSlice } from './slice';

export const sublandingPageFeature: Feature = {
  slices: [sublandingPageSlice],
  routines: { watchSublandingPage },
};
