import { type Feature, untilLogout } from '@/core/store';
import { watchConnection } from './connection';
import { flashMessagesSlice } from './slice';

export const flashFeature: Feature = {
  slices: [flashMessagesSlice],
  // A logout clears the notices; this one still holds.
  routines: { watchConnection: untilLogout(watchConnection) },
};
