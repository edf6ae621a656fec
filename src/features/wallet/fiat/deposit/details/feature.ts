/*
 * Keeps the saga behind the deposit page running until logout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchFiatDepositDetails } from './routine';

export const fiatDepositDetailsFeature: Feature = {
  routines: { watchFiatDepositDetails: untilLogout(watchFiatDepositDetails) },
};
