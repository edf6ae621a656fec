/*
 * Defines the actions that load the dashboard's lists and keep them live. A load carries its
 * query; its outcome is either a page of charges or a message.
 */
import { action } from '@/core/store/action';
import type { ChargePage } from '../dashboard/records';
import type { MerchantCharge } from '../payment/records';
import type { ChargeListQuery } from './records';

/**
 * The prefix keeps these types apart from like-named actions of other features.
 */
const type = (name: string) => `vantorix/PaymentGatewayUserDashboard/${name}`;

export const loadMerchantCharges = action<ChargeListQuery>(type('LOAD_MERCHANT_CHARGES'));
export const loadMerchantChargesSuccess = action<{ data: ChargePage }>(type('LOAD_MERCHANT_CHARGES_SUCCESS'));
export const loadMerchantChargesError = action<{ message: string }>(type('LOAD_MERCHANT_CHARGES_ERROR'));

/**
 * Both sections hand this pair to useLiveList.
 */
export const subscribeMerchantCharges = action(type('SUBSCRIBE_MERCHANT_CHARGES'));
export const unsubscribeMerchantCharges = action(type('UNSUBSCRIBE_MERCHANT_CHARGES'));
/** One is new, or stands differently now. */
export const updateMerchantCharge = action<{ charge: MerchantCharge; perpective: ChargeListQuery['perpective'] }>(
  type('UPDATE_MERCHANT_CHARGE'),
);
