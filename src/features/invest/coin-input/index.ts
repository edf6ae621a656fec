/** An amount with the coin that it is of: both can be changed. The loans' forms are made of it. */

export { AvailableBalanceView } from './AvailableBalanceView';
export { amountFault } from './amountFault';
export { CoinInput, type CoinInputProps } from './CoinInput';
export { CoinInputContainer } from './CoinInputContainer';
export { DepositPrompt } from './DepositPrompt';
export { digitsOf } from './digitsOf';
export { inCoin } from './inCoin';
export { useBalance } from './useBalance';
