/*
 * Pairs the edit form's submitting flag with its routine. The details feature, which loads the
 * product, is registered separately.
 */
import { type Feature, untilLogout } from '@/core/store';
import { submittingSlice } from '../submitting';
import { watchMerchantProductEdit } from './routine';

export const merchantProductEdit = submittingSlice('merchantProductEdit');

export const merchantProductEditFeature: Feature = {
  slices: [merchantProductEdit],
  routines: { watchMerchantProductEdit: untilLogout(watchMerchantProductEdit) },
};
