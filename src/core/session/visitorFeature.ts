import type { Feature } from '@/core/store';
import { watchAfterLogin } from './afterLogin';
import { currentUserSlice } from './slice';

/** What a visitor needs who is not signed in: that nobody is, and where to go when somebody is. */
export const visitorFeature: Feature = { slices: [currentUserSlice], routines: { watchAfterLogin } };
