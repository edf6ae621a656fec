/*
 * Hands the store the invoice form's slice and its watcher, which untilLogout ties to the login.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchMerchantInvoiceCreate } from './routine';
import { merchantInvoiceCreate } from './slice';

export const invoiceCreateFeature: Feature = {
  slices: [merchantInvoiceCreate],
  routines: { merchantInvoiceCreate: untilLogout(watchMerchantInvoiceCreate) },
};
