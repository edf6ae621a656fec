/*
 * Keeps the loaded product and whether an order is under way. A new load leaves the earlier
 * product in place until its answer arrives, so whoever reads it must compare the ref first.
 */
import { defineSlice } from '@/core/store';
import type { MerchantProduct } from '../../products/records';
import { doneSubmitting, loadMerchantProductSuccess, startSubmitting } from './actions';

export const merchantOrderCreate = defineSlice({
  key: 'merchantOrderCreate',
  initial: { merchantProduct: null as MerchantProduct | null, submitting: false },
  on: on => {
    on(loadMerchantProductSuccess, (state, { data }) => ({ ...state, merchantProduct: data }));
    on(startSubmitting, state => ({ ...state, submitting: true }));
    on(doneSubmitting, state => ({ ...state, submitting: false }));
  },
  resetAtLogout: true,
});
