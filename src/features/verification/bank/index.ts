/** Whether a bank account is the user's own: what is known of it, for every page that shows it. */
export { bankVerificationFeature } from './feature';
export { watchBankVerification } from './routine';
export { bankVerification } from './slice';
export { useBankVerification } from './useBankVerification';
