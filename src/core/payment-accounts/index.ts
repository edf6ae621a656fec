/** The accounts that people are paid to: what names one, and one rule for each detail, wherever it is typed. */
export { accountFieldsOf } from './accountFields';
export { isAccountNumber, plainAccountNumber } from './accountNumber';
export { accountProblems, isAccountDetail } from './accountProblem';
export { getBankInfoByCountryAndName, getBankInfoByCurrencyAndName, getCountryCodesByCurrency } from './banks';
export { detailsOf, validatePaymentDetails } from './detailsOf';
export { fieldLabel } from './fieldLabel';
export { getShowDelayMessage } from './getShowDelayMessage';
export { maskBankNumber } from './maskBankNumber';
