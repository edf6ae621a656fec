/*
 * Bundles the requester dashboard's slice with its routine, which is wrapped in untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchRequesterDashboard } from './routine';
import { requesterDashboard } from './slice';

export const requesterDashboardFeature: Feature = {
  slices: [requesterDashboard],
  routines: { watchRequesterDashboard: untilLogout(watchRequesterDashboard) },
};
