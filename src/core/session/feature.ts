/*
 * Extends the visitor feature with the loyalty slice and two watchers, which would replace visitor
 * routines of the same name.
 */
import type { Feature } from '@/core/store';
import { loyaltyDataSlice } from './loyalty';
import { watchAuth, watchCurrentUser } from './routine';
import { visitorFeature } from './visitorFeature';

export const sessionFeature: Feature = {
  slices: [...(visitorFeature.slices ?? []), loyaltyDataSlice],
  routines: { ...visitorFeature.routines, watchAuth, watchCurrentUser },
};
