import type { Amount } from '@/core/amounts';
import { action } from '@/core/store/action';
import type { SimplexPaymentData, SimplexPaymentRequest, SimplexQuoteRequest } from './records';

const type = (name: string) => `vantorix/simplex-create/${name}`;

export const getCalculatedAmount = action<SimplexQuoteRequest>(type('GET_CALCULATED_AMOUNT'));
export const getCalculatedAmountSuccess = action<{ fiatAmount: Amount; coinAmount: Amount; quoteId: string }>(
  type('GET_CALCULATED_AMOUNT_SUCCESS'),
);
export const getCalculatedAmountError = action<{ error: string; fiatAmount?: Amount; coinAmount?: Amount }>(
  type('GET_CALCULATED_AMOUNT_ERROR'),
);
/** Nothing is typed in: there is nothing to ask a price for. */
export const resetAmount = action(type('RESET_AMOUNT'));
/** The payment is left, whether it was begun or not. */
export const resetPayment = action(type('RESET_PAYMENT'));
export const validatePayment = action<SimplexPaymentRequest>(type('VALIDATE_PAYMENT'));
export const validatePaymentSuccess = action<SimplexPaymentData>(type('VALIDATE_PAYMENT_SUCCESS'));
export const validatePaymentError = action<{ error: string; isUnsent: boolean }>(type('VALIDATE_PAYMENT_ERROR'));
