/** The price chart of a pair of coins. */

export { ChartWebViewContainer, type ChartWebViewContainerProps } from './ChartWebViewContainer';
export {
  CHART_FROM_COIN,
  CHART_TO_COIN,
  calcCoinPricePrecision,
  generatePairFromQuery,
  isCoin,
  parseFullSymbol,
} from './pair';
