import { action } from '@/core/store/action';
import type { BuyCoinPartner, LoadFailure, MerchantCharge, PaymentChoice, PaymentRefusal } from './records';

const type = (name: string) => `vantorix/MerchantPayment/${name}`;

type OfCharge = { ref: string };

export const loadMerchantPayment = action<OfCharge>(type('LOAD_MERCHANT_PAYMENT'));
export const loadMerchantPaymentSuccess = action<{ data: MerchantCharge }>(type('LOAD_MERCHANT_PAYMENT_SUCCESS'));
export const loadMerchantPaymentError = action<OfCharge & LoadFailure>(type('LOAD_MERCHANT_PAYMENT_ERROR'));

export const payMerchantPayment = action<OfCharge & PaymentChoice>(type('PAY_MERCHANT_PAYMENT'));
export const payMerchantPaymentFail = action<{ data: OfCharge & PaymentRefusal }>(type('PAY_MERCHANT_PAYMENT_FAIL'));
export const resetPaymentFailResponse = action(type('RESET_PAYMENT_FAIL_RESPONSE'));
/** Lets the payer choose another way. */
export const resetPaymentMethod = action<OfCharge>(type('RESET_PAYMENT_METHOD'));
export const createBuyingCoinFromPartner = action<OfCharge & BuyCoinPartner>(type('CREATE_BUYING_COIN_FROM_PARTNER'));
/** One of the commands above is over, whatever came of it. */
export const doneSubmitting = action(type('DONE_SUBMITTING'));

/** Asks the server to look for the coin that was sent. */
export const confirmCoinDeposited = action<OfCharge>(type('CONFIRM_COIN_DEPOSITED'));

/** Follows the charge with this ref for as long as its page is in front. */
export const subscribeMerchantPaymentStatusChange = action<string>(type('SUBSCRIBE_MERCHANT_PAYMENT_STATUS_CHANGE'));
export const unsubscribeMerchantPaymentStatusChange = action<string>(
  type('UNSUBSCRIBE_MERCHANT_PAYMENT_STATUS_CHANGE'),
);

/** Whether the payer is about to be taken back to the merchant. */
export const setShowingRedirectButton = action<{ redirectCountdownRunning: boolean }>(
  type('SET_SHOWING_REDIRECT_BUTTON'),
);
