/*
 * Bundles the slice and the saga of the version check.
 */
import type { Feature } from '@/core/store';
import { watchAuthVersionApp } from './routine';
import { authVersionApp } from './slice';

export const authVersionFeature: Feature = { slices: [authVersionApp], routines: { watchAuthVersionApp } };
