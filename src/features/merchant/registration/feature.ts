/*
 * Bundles what registration needs in the store: one slice and watcher for sending the form,
 * another pair for the last request. Both watchers are wrapped in untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchMerchantRegistrationRequestCreate, watchMerchantRegistrationRequestResult } from './routine';
import { merchantRegistrationRequestCreate, merchantRegistrationRequestResult } from './slice';

export const merchantRegistrationFeature: Feature = {
  slices: [merchantRegistrationRequestCreate, merchantRegistrationRequestResult],
  routines: {
    watchMerchantRegistrationRequestCreate: untilLogout(watchMerchantRegistrationRequestCreate),
    watchMerchantRegistrationRequestResult: untilLogout(watchMerchantRegistrationRequestResult),
  },
};
