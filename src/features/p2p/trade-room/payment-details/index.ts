export { TradePaymentDetailsForm } from './TradePaymentDetailsForm';
