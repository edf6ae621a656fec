/*
 * Joins the challenge's slice with the watcher that serves it.
 */
import type { Feature } from '@/core/store';
import { watchVerifyLiveness } from './routine';
import { verifyLiveness } from './slice';

export const challengeFeature: Feature = { slices: [verifyLiveness], routines: { watchVerifyLiveness } };
