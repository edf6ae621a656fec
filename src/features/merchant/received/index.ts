/** What a charge costs in the coin that it is paid with, and what has come in for it: the same for shop and customer. */
export { amountIn, amountText, costOf, hasKeptCoins, isLateComing, missingAmount, payingCoin } from './amounts';
export { ReceivedNote } from './ReceivedNote';
