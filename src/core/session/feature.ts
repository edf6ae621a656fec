import type { Feature } from '@/core/store';
import { watchAuth, watchCurrentUser } from './routine';
import { visitorFeature } from './visitorFeature';

export const sessionFeature: Feature = {
  ...visitorFeature,
  routines: { ...visitorFeature.routines, watchAuth, watchCurrentUser },
};
