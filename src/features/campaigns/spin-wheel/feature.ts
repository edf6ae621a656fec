/*
 * Registers the wheel's state together with the saga that answers its actions, wrapped in
 * `untilLogout`.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchSolviraSpinWheel } from './routine';
import { solviraSpinWheel } from './slice';

export const spinWheelFeature: Feature = {
  slices: [solviraSpinWheel],
  routines: { watchSolviraSpinWheel: untilLogout(watchSolviraSpinWheel) },
};
