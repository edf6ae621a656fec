import type { RouteAction } from '@/core/location/records';

/** Where somebody finds the missions that they offer. */
export const ownOffers: RouteAction = {
  type: 'root.dashboard.requesterOffers',
  payload: { type: 'mission-offers' },
};
