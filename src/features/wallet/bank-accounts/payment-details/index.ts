/** Where somebody is paid: the fields of every payment method, and the look-up of whose account it is. */
export { AccountFields, type AccountFieldsProps } from './AccountFields';
export { PaymentDetails, type PaymentDetailsProps } from './PaymentDetails';
export { shouldAutoPopulateBankAccountName } from './shouldAutoPopulateBankAccountName';
export { useAccountHolder } from './useAccountHolder';
