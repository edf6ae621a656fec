/*
 * Bundles the slice behind the create form's submitting flag with the routine that sends the
 * product, which runs until logout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { submittingSlice } from '../submitting';
import { watchMerchantProductCreate } from './routine';

export const merchantProductCreate = submittingSlice('merchantProductCreate');

export const merchantProductCreateFeature: Feature = {
  slices: [merchantProductCreate],
  routines: { watchMerchantProductCreate: untilLogout(watchMerchantProductCreate) },
};
