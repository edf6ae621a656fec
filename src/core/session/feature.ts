import type { Feature } from '@/core/store';
import { watchAuth, watchCurrentUser } from './routine';
import { currentUserSlice } from './slice';

export const sessionFeature: Feature = { slices: [currentUserSlice], routines: { watchAuth, watchCurrentUser } };
