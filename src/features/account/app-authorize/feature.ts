/*
 * Joins the slice with the watcher that reads and updates it.
 */
import type { Feature } from '@/core/store';
import { watchAppAuthorize } from './routine';
import { appAuthorize } from './slice';

export const appAuthorizeFeature: Feature = { slices: [appAuthorize], routines: { watchAppAuthorize } };
