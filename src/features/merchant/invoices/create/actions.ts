/*
 * Names the request to send an invoice, and the two marks the saga puts around it to switch
 * submitting on and off.
 */
import { action } from '@/core/store/action';
import type { MerchantInvoiceRequest } from '../records';

const type = (name: string) => `vantorix/MerchantInvoice/${name}`;

export const createMerchantInvoice = action<MerchantInvoiceRequest>(type('CREATE_MERCHANT_INVOICE'));
export const startSubmitting = action(type('START_SUBMITTING'));
export const doneSubmitting = action(type('DONE_SUBMITTING'));
