/*
 * Holds the open invoice or the reason it could not be loaded, never both.
 */
import { defineSlice } from '@/core/store';
import type { MerchantCharge } from '../../payment/records';
import {
  loadMerchantInvoice,
  loadMerchantInvoiceError,
  loadMerchantInvoiceSuccess,
  updateMerchantInvoice,
} from './actions';

const nothing = { merchantInvoice: null as MerchantCharge | null, error: null as string | null };

export const merchantInvoiceDetails = defineSlice({
  key: 'merchantInvoiceDetails',
  initial: nothing,
  on: on => {
    // Emptied as soon as a load starts, so the previous invoice or error does not stand under the
    // new id.
    on(loadMerchantInvoice, () => nothing);
    on(loadMerchantInvoiceSuccess, (_, { data }) => ({ merchantInvoice: data, error: null }));
    on(loadMerchantInvoiceError, (_, { message }) => ({ ...nothing, error: message }));
    // News of another charge, or news before the invoice has loaded, returns the very same state
    // and changes nothing.
    on(updateMerchantInvoice, (state, charge) =>
      state.merchantInvoice?.id === charge.id ? { ...state, merchantInvoice: charge } : state,
    );
  },
  resetAtLogout: true,
});
