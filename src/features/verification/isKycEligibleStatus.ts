import { getServerEnvFromStore } from '@/core/env';

/** Whether somebody with these documents may trade; in some countries while they are still being checked. */
export const isKycEligibleStatus = (status?: string) =>
  status === 'verified' || (status === 'temporarily_verified' && getServerEnvFromStore('async_kyc_enabled', false));
