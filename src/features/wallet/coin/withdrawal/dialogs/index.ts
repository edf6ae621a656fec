/** What is asked and explained while coins are sent. */
export { CoinWithdrawalLimitsDialog } from './CoinWithdrawalLimitsDialog';
export { ConfirmWithdrawalDialog } from './ConfirmWithdrawalDialog';
export { DerivativesDisclaimerDialog } from './DerivativesDisclaimerDialog';
export { NetworkCongestionWarningDialog } from './NetworkCongestionWarningDialog';
