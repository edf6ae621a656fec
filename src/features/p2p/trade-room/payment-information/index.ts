/** Where the money goes: the partner's account, the amount and the message of the transfer. */

export { TermsStep } from './TermsStep';
export { TradePaymentInfoSection as PaymentInformation } from './TradePaymentInfoSection';
export { useMustConfirmPayment } from './useMustConfirmPayment';
export { useMustReadTerms } from './useMustReadTerms';
