import { action } from '@/core/store/action';
import type { MerchantCharge } from '../payment/records';
import type { ChargePage, ChargeQuery, ProductPage, Timeline } from './records';

const type = (name: string) => `vantorix/MerchantDashboard/${name}`;

export const loadMerchantCharges = action<ChargeQuery>(type('LOAD_MERCHANT_CHARGES'));
export const loadMerchantChargesSuccess = action<{ data: ChargePage }>(type('LOAD_MERCHANT_CHARGES_SUCCESS'));
export const loadMerchantProducts = action<{ page?: number }>(type('LOAD_MERCHANT_PRODUCTS'));
export const loadMerchantProductsSuccess = action<{ data: ProductPage }>(type('LOAD_MERCHANT_PRODUCTS_SUCCESS'));
/** Either list could not be loaded. */
export const loadMerchantListError = action<{ message: string }>(type('LOAD_MERCHANT_LIST_ERROR'));

/** Completed payments, as a file by mail. */
export const downloadMerchantCharges = action<ChargeQuery>(type('DOWNLOAD_MERCHANT_CHARGES'));
export const setSelectedTimeline = action<{ selectedTimeline: Timeline }>(type('SET_SELECTED_TIMELINE'));

export const subscribeMerchantCharges = action(type('SUBSCRIBE_MERCHANT_CHARGES'));
export const unsubscribeMerchantCharges = action(type('UNSUBSCRIBE_MERCHANT_CHARGES'));
/** Somebody is to pay, or has paid. */
export const merchantChargeChanged = action<MerchantCharge>(type('MERCHANT_CHARGE_CHANGED'));
