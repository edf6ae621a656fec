/*
 * Links the details page, its saga and its slice. A load ends in a success or an error, and
 * subscribing and unsubscribing mark the time in which news of charges is followed.
 */
import { action } from '@/core/store/action';
import type { MerchantCharge } from '../../payment/records';

const type = (name: string) => `vantorix/MerchantCharge/${name}`;

/**
 * The refreshingScreen is there when the load comes from the page module's refresh; the load saga
 * itself reads only the id.
 */
export const loadMerchantInvoice = action<{ id: string | number; refreshingScreen?: string }>(
  type('LOAD_MERCHANT_INVOICE'),
);
export const loadMerchantInvoiceSuccess = action<{ data: MerchantCharge }>(type('LOAD_MERCHANT_INVOICE_SUCCESS'));
export const loadMerchantInvoiceError = action<{ message: string }>(type('LOAD_MERCHANT_INVOICE_ERROR'));

export const subscribeMerchantInvoice = action(type('SUBSCRIBE_MERCHANT_INVOICE'));
export const unsubscribeMerchantInvoice = action(type('UNSUBSCRIBE_MERCHANT_INVOICE'));
/** A charge of the user's stands differently now. */
export const updateMerchantInvoice = action<MerchantCharge>(type('UPDATE_MERCHANT_INVOICE'));
