/*
 * Registers the slice together with the saga that feeds it, which runs until logout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchLaeSharings } from './routine';
import { laeSharings } from './slice';

export const sharingsFeature: Feature = {
  slices: [laeSharings],
  routines: { watchLaeSharings: untilLogout(watchLaeSharings) },
};
