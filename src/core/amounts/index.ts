/**
 * Amounts and currencies: exact arithmetic, amounts as people read and type them, and what the codes of coins and money
 * stand for. Code without a screen, such as the sandbox, takes texts from `./amountText`, which draws nothing.
 */
export {
  ammTokensGroup,
  getCounterCoinAndBaseCoin,
  getCurrentCoin,
  getCurrentCoins,
  getCurrentCoinsName,
  getP2pSupportedCoins,
  getSimplexFiatCurrency,
  getSymbolForPair,
  hasP2pMarket,
} from './coins';
export * from './currencies';
export { type Amount, add, divide, multiply, subtract, withPrecision } from './decimals';
export {
  applyDepositFee,
  getDepositFee,
  getMinDeposits,
  getMinWithdrawals,
  isFiatWalletTechnicallyPossible,
  withdrawalTerms,
} from './fees';
export { getSymbolByFiat } from './fiatSymbols';
export { type AmountOptions, formatCoinAmount, formatFiatAmount, formatUniAmount } from './formatAmount';
export { HIDE_BALANCE_STRING, hideBalance, hideZeroBalance } from './hideBalance';
export { formatLongNumberWithCurrency } from './longNumber';
export { formatCurrency, formatFixedNumber, formatNumber } from './numberText';
export { formatCoinRate, getDisplayPrice } from './prices';
export { getCoinPairRatePrecision, getCoinRatePrecision } from './ratePrecision';
export { forceString, toLowerCase, toUpperCase, truncateString } from './strings';
export {
  decimalDelimiter,
  invalidAmount,
  normalizeAmountString,
  parseFloatAmount,
  parseIntAmount,
  thousandDelimiter,
} from './typedAmounts';
