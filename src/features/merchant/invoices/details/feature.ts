/*
 * Hands the store the invoice's slice and its watcher, which untilLogout ties to the login.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchMerchantInvoiceDetails } from './routine';
import { merchantInvoiceDetails } from './slice';

export const invoiceDetailsFeature: Feature = {
  slices: [merchantInvoiceDetails],
  routines: { merchantInvoiceDetails: untilLogout(watchMerchantInvoiceDetails) },
};
