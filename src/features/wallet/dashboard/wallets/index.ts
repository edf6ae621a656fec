/** The wallets page: every currency that the user holds or can hold, and what can be done with it. */

export { DisplayBalanceView, renderHideBalance } from '@/core/accounts/hiding';
export { WalletCoinSelection } from './coin-selection/WalletCoinSelection';
export { figureType } from './display/figureType';
export { LastDay } from './display/LastDay';
export { MoneyBand } from './display/MoneyBand';
export { WalletBalance } from './display/WalletBalance';
export { WalletHead } from './display/WalletHead';
export { WarningComponent } from './display/WarningComponent';
export { WayButton, Ways } from './display/WayButton';
export { walletsFeature } from './feature';
export { giftBox, watchGiftBox } from './gift-box';
export { watchDashboardWallet } from './page/authReload';
export { useLiveBalances } from './page/useLiveBalances';
export * from './rules';
