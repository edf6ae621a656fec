/** What an entered amount would change, and whether it can be sent. */
export { calculateDestinationAmount, calculateFormattedAmount } from './amounts';
export { calculateBorrowLimitChange } from './borrowLimitChange';
export { isClosed } from './closed';
export { checkDisabledButton, getDisableButtonText } from './submitButton';
export { calculateUtilizationChange } from './utilizationChange';
