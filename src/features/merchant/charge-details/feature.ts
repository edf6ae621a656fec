import { type Feature, untilLogout } from '@/core/store';
import { watchMerchantChargeDetails } from './routine';
import { merchantChargeDetails } from './slice';

export const merchantChargeDetailsFeature: Feature = {
  slices: [merchantChargeDetails],
  routines: { watchMerchantChargeDetails: untilLogout(watchMerchantChargeDetails) },
};
