/*
 * Ties the state of the authorized apps to the routine that loads and removes them.
 */
import type { Feature } from '@/core/store';
import { watchAppAuthorizations } from './routine';
import { settingsAppAuthorizations } from './slice';

export const appAuthorizationsFeature: Feature = {
  slices: [settingsAppAuthorizations],
  routines: { appAuthorizations: watchAppAuthorizations },
};
