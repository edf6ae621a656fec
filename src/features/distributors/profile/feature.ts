/*
 * Registers the mlm slice and runs watchMlm until logout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchMlm } from './routine';
import { mlm } from './slice';

export const mlmFeature: Feature = { slices: [mlm], routines: { watchMlm: untilLogout(watchMlm) } };
