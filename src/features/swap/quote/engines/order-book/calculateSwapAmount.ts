import { type Amount, exactly } from '@/core/amounts/decimals';
import { formatCoinAmount } from '@/core/amounts/formatAmount';
import { reportError } from '@/core/analytics';
import { SERVER_ENV } from '@/core/env/globals';
import {
  EventPool,
  selectAccumulatedPriceLaddersFromEventPool,
  selectExchangeRateFromEventPool as selectExchangeRate,
} from '@/core/market/EventPool';
import { getExchangeReference } from '@/core/market/rates';
import { isMarketStale } from '@/core/market/staleness';
import { calculateSwapAmountWithPriceLadders, type LadderQuoteParams } from './ladderQuote';

/** What one coin costs in another by their prices in US dollars; exactly, or nothing while one is unknown. */
function exactRate(coinA: string, coinB: string) {
  const [a, b] = [coinA, coinB].map(coin => exactly(selectExchangeRate(getExchangeReference(coin))));
  return a?.gt(0) && b?.gt(0) ? a.div(b) : null;
}

export const calculateSwapRate = (coinA: string, coinB: string) => exactRate(coinA, coinB)?.toNumber() ?? null;

export function reportCalculateSwapAmountFailedError({ fromCoin, toCoin, fromAmount, steps = [] }: LadderQuoteParams) {
  const pairs = Object.entries(selectAccumulatedPriceLaddersFromEventPool())
    .filter(([, { asks, bids }]) => asks?.length || bids?.length)
    .map(([pair]) => pair);
  // Nothing was asked, or not everything is loaded yet.
  if (!exactly(fromAmount)?.gt(0) || pairs.length === 0 || !EventPool.hasAllPriceLadders) return;
  reportError(
    new Error(
      `failed to calculate swap amount with accumulated price ladders, fromCoin=${fromCoin}, toCoin=${toCoin}, ` +
        `fromAmount=${fromAmount}, steps=${steps.join('|')}, accumulatedPriceLadderPairs=[${pairs.join(',')}]`,
    ),
  );
}

/** The quote of the ladders, exactly; a failed one is reported. */
function quoteLadders(params: LadderQuoteParams) {
  const steps: string[] = [];
  const amount = exactly(calculateSwapAmountWithPriceLadders({ ...params, steps }));
  if (!amount) reportCalculateSwapAmountFailedError({ ...params, steps });
  return amount;
}

const hasMoney = ({ fromCoin, toCoin }: LadderQuoteParams) =>
  [fromCoin, toCoin].some(code => SERVER_ENV.fiat_wallet_currencies?.includes(code));

interface SwapAmountParams extends Omit<LadderQuoteParams, 'steps'> {
  precision?: number;
  /** What is left after the fee, or has to be added for it. */
  adjustmentRate?: Amount;
  /** The unrounded number instead of a text. */
  isNumber?: boolean;
}

/**
 * What an amount brings or costs at the market's price. As text it is rounded so that nobody is promised too much: what
 * has to be paid goes up, what is got goes down.
 */
export function calculateSwapAmount({ precision, adjustmentRate = 1, isNumber, ...params }: SwapAmountParams) {
  if (hasMoney(params) || isMarketStale()) return null;
  const { fromCoin, toCoin, fromAmount, base = 'source' } = params;
  const given = exactly(fromAmount);
  const quoted =
    (SERVER_ENV.investment_valuator_enabled && quoteLadders(params)) ||
    (given && exactRate(fromCoin, toCoin)?.times(given));
  const amount = quoted && exactly(adjustmentRate)?.times(quoted);
  if (!amount) return null;
  if (isNumber) return amount.toNumber();
  return formatCoinAmount(amount.toFixed(), toCoin, {
    precision,
    stripInsignificantZeros: false,
    roundUp: base === 'destination',
  });
}

/** What a paid amount brings in the order books alone, whatever the settings say. Not rounded. */
export function calculateSwapAmountWithNewAlgorithm({
  adjustmentRate = 1,
  ...params
}: Omit<SwapAmountParams, 'base' | 'precision' | 'isNumber'>) {
  if (hasMoney(params) || isMarketStale()) return null;
  const quoted = quoteLadders(params);
  return (quoted && exactly(adjustmentRate)?.times(quoted).toNumber()) ?? null;
}

/** What an amount is worth in usdt; null when the order books do not tell. */
export function equivalentUsdtValue(coin: string, amount: Amount, isNumber = false) {
  const value =
    coin === 'usdt'
      ? exactly(amount)
      : exactly(calculateSwapAmountWithPriceLadders({ fromCoin: coin, toCoin: 'usdt', fromAmount: amount }));
  if (!value) return null;
  return isNumber ? value.toNumber() : value.toFixed();
}
