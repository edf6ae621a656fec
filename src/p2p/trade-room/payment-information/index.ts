/** Where the money goes: the partner's account, the amount and the message of the transfer. */
export { PaymentInformation } from './PaymentInformation';
