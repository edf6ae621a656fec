import { type Amount, divide, exactly } from '@/core/amounts/decimals';
import { rateAfterFee } from '../bookFee';
import { maxDestinationPrecision, maxSourcePrecision } from '../pairPrecision';
import type { SwapPair } from '../records';
import { checkAbsorbSwapAvailableForCoins } from './availability';
import { calculateSwapAmount } from './calculateSwapAmount';
import { calculateLimitOrderSwapDestinationAmount, calculateLimitOrderSwapSourceAmount } from './limitAmounts';

const isMissing = (amount: Amount | null | undefined): amount is null | undefined | '' =>
  amount === '' || amount == null;

/**
 * What has to be exchanged so that the amount is left after the fee. It is cut far behind every coin's last digit: what it
 * costs is rounded up later, and must not go one unit too far.
 */
const beforeFee = (amount: Amount, { sourceCoin, destinationCoin }: SwapPair) =>
  exactly(amount)?.div(rateAfterFee(sourceCoin, destinationCoin)).round(28, 0).toFixed() ?? '';

interface MarketParams extends SwapPair {
  /** The unrounded number instead of a text with the pair's decimals. */
  isNumber?: boolean;
}

/** What an amount brings in the order books after their fee. "" without an amount or an offer, null without a price. */
export function calculateDestinationAmountBasedOnSourceAmount(
  params: MarketParams & { sourceAmount?: Amount | null },
): Amount | null {
  const { sourceCoin, destinationCoin, sourceAmount, isNumber } = params;
  if (isMissing(sourceAmount) || !checkAbsorbSwapAvailableForCoins(params)) return '';
  return calculateSwapAmount({
    fromCoin: sourceCoin,
    toCoin: destinationCoin,
    fromAmount: sourceAmount,
    precision: maxDestinationPrecision(params),
    adjustmentRate: rateAfterFee(sourceCoin, destinationCoin),
    isNumber,
  });
}

/** What an amount costs in the order books with their fee. "" without an amount or an offer, null without a price. */
export function calculateSourceAmountBasedOnDestinationAmount(
  params: MarketParams & { destinationAmount?: Amount | null },
): Amount | null {
  const { sourceCoin, destinationCoin, destinationAmount, isNumber } = params;
  if (isMissing(destinationAmount) || !checkAbsorbSwapAvailableForCoins(params)) return '';
  return calculateSwapAmount({
    fromCoin: destinationCoin,
    toCoin: sourceCoin,
    base: 'destination',
    fromAmount: beforeFee(destinationAmount, params),
    precision: maxSourcePrecision(params),
    isNumber,
  });
}

/** What a limit order keeps of its amount: its fee is taken off where prices are shown after it. */
export const getLimitOrderAdjustmentRate = (
  ammLimitOrderEnabled: boolean,
  showPriceBeforeFeeEnabled: boolean,
  sourceCoin: string,
  destinationCoin: string,
) => (ammLimitOrderEnabled && !showPriceBeforeFeeEnabled ? rateAfterFee(sourceCoin, destinationCoin) : 1);

interface LimitParams extends SwapPair {
  /** The coin that the limit price is named in. */
  counterCoin: string;
  limitPrice: Amount;
  isNumber?: boolean;
  ammLimitOrderEnabled?: boolean;
  showPriceBeforeFeeEnabled?: boolean;
}

const adjustmentRateOf = (params: LimitParams) =>
  getLimitOrderAdjustmentRate(
    !!params.ammLimitOrderEnabled,
    !!params.showPriceBeforeFeeEnabled,
    params.sourceCoin,
    params.destinationCoin,
  );

export const calculateDestinationAmountBasedOnSourceAmountWithLimitOrderSwap = ({
  sourceAmount,
  ...params
}: LimitParams & { sourceAmount?: Amount | null }): Amount | null =>
  isMissing(sourceAmount)
    ? ''
    : calculateLimitOrderSwapDestinationAmount({
        ...params,
        sourceAmount,
        precision: maxDestinationPrecision(params),
        adjustmentRate: adjustmentRateOf(params),
      });

export const calculateSourceAmountBasedOnDestinationAmountWithLimitOrderSwap = ({
  destinationAmount,
  ...params
}: LimitParams & { destinationAmount?: Amount | null; roundUp?: boolean }): Amount | null =>
  isMissing(destinationAmount)
    ? ''
    : calculateLimitOrderSwapSourceAmount({
        ...params,
        destinationAmount,
        precision: maxSourcePrecision(params),
        adjustmentRate: adjustmentRateOf(params),
      });

interface PriceParams extends SwapPair {
  sourceAmount: Amount;
  destinationAmount?: Amount | null;
  baseCoin: string;
  counterCoin: string;
}

/** The price of a quote in counter coin per base coin; nothing while it has no amount. */
export function calculatePrice(params: PriceParams) {
  const { sourceAmount, sourceCoin, destinationAmount, destinationCoin, baseCoin, counterCoin } = params;
  if (!destinationAmount || !Number(destinationAmount)) return undefined;
  return sourceCoin === baseCoin && destinationCoin === counterCoin
    ? divide(destinationAmount, sourceAmount)
    : divide(sourceAmount, destinationAmount);
}
