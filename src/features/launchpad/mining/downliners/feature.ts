/*
 * Registers the list's slice together with its routine, without which a fetch would leave the list
 * loading for good.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchDownlinersList } from './routine';
import { downlinersListSlice } from './slice';

export const downlinersFeature: Feature = {
  slices: [downlinersListSlice],
  routines: { watchDownlinersList: untilLogout(watchDownlinersList) },
};
