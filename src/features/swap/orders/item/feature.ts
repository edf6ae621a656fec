import { type Feature, untilLogout } from '@/core/store';
import { watchFollowedOrder } from './following';
import { watchSwapItem } from './stopping';

/** For every page that shows orders in a list. */
export const swapItemFeature: Feature = {
  routines: { watchSwapItem: untilLogout(watchSwapItem), watchFollowedOrder: untilLogout(watchFollowedOrder) },
};
