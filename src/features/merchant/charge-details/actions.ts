import { action } from '@/core/store/action';
import type { MerchantCharge } from '../payment/records';

const type = (name: string) => `vantorix/MerchantCharge/${name}`;

export const loadMerchantCharge = action<{ id: string; refreshingScreen?: string }>(type('LOAD_MERCHANT_CHARGE'));
export const loadMerchantChargeSuccess = action<{ data: MerchantCharge }>(type('LOAD_MERCHANT_CHARGE_SUCCESS'));
export const loadMerchantChargeError = action<{ message: string }>(type('LOAD_MERCHANT_CHARGE_ERROR'));

export const subscribeMerchantCharge = action(type('SUBSCRIBE_MERCHANT_CHARGE'));
export const unsubscribeMerchantCharge = action(type('UNSUBSCRIBE_MERCHANT_CHARGE'));
/** One of this user's charges, perhaps the open one, stands differently now. */
export const merchantChargeHeard = action<MerchantCharge>(type('MERCHANT_CHARGE_HEARD'));
