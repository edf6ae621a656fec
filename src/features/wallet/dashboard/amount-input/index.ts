/** Fields for an amount of a coin, which know how much of it there is. */
export { CoinAmountView as CoinAmount, CoinAmountView as default, UnwrappedCoinAmount } from './CoinAmountView';
export { SimpleCoinAmount } from './SimpleCoinAmount';
