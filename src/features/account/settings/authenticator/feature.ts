/*
 * Bundles the authenticator's slice with its watcher, so that a page registers both at once.
 */
import type { Feature } from '@/core/store';
import { watchAuthenticatorAuth } from './routine';
import { authenticatorAuth } from './slice';

export const authenticatorFeature: Feature = {
  slices: [authenticatorAuth],
  routines: { watchAuthenticatorAuth },
};
