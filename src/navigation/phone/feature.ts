import { locationSlice } from '@/core/location';
import type { Feature } from '@/core/store';
import { intercomSlice } from './header/intercom';
import { watchNativeApp } from './lifecycle/routine';
import { watchScreenRefresh } from './refresh';
import { watchNavigation } from './routine';

/** The phone's shell in the store. */
export const phoneFeature: Feature = {
  slices: [locationSlice, intercomSlice],
  routines: { watchNavigation, watchScreenRefresh, watchNativeApp },
};
