/** The wallets page: every currency that the user holds or can hold, and what can be done with it. */

export { DisplayBalanceView, renderHideBalance } from '@/core/accounts/hiding';
export { WalletCoinSelection } from './coin-selection/WalletCoinSelection';
export { BalanceBanner } from './display/BalanceBanner';
export { CurrencyTitle } from './display/CurrencyTitle';
export { inOneLine } from './display/inOneLine';
export { WarningComponent } from './display/WarningComponent';
export { walletsFeature } from './feature';
export { giftBox, watchGiftBox } from './gift-box';
export { watchDashboardWallet } from './page/authReload';
export { useLiveBalances } from './page/useLiveBalances';
export * from './rules';
