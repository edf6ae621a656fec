/*
 * Joins the bank verification slice with its watching routine, which is wrapped in untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchBankVerification } from './routine';
import { bankVerification } from './slice';

export const bankVerificationFeature: Feature = {
  slices: [bankVerification],
  routines: { watchBankVerification: untilLogout(watchBankVerification) },
};
