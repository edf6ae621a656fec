import { type Feature, untilLogout } from '@/core/store';
import { watchMerchantDashboard } from './routine';
import { merchantDashboard } from './slice';

export const merchantDashboardFeature: Feature = {
  slices: [merchantDashboard],
  routines: { watchMerchantDashboard: untilLogout(watchMerchantDashboard) },
};
