import { biometricsFeature } from '@/core/biometrics/feature';
import type { Feature } from '@/core/store';
import { watchTouchIdSettings } from './routine';
import { touchIdSettings } from './slice';

/** In a browser what the phone can do may not be known yet when its page opens. */
export const touchIdFeatures: Feature[] = [
  biometricsFeature,
  { slices: [touchIdSettings], routines: { watchTouchIdSettings } },
];
