import type { Feature } from '@/core/store';
import { watchSocket } from './routine';
import { socketSlice } from './slice';

export const socketFeature: Feature = { slices: [socketSlice], routines: { watchSocket } };
