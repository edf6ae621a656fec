import { roundedDown, roundedUp } from '../amountText';
import type { ForDestination, ForSource, PoolQuoteEngine } from '../engine';
import { normalizeFeesOfSwapRoute } from '../fees';
import { decodeE18, encodeE18, MaxUint256 } from '../fixedPoint';
import { askForLittle, rateOf } from '../marginalRate';
import { maxDestinationPrecision, maxSourcePrecision } from '../pairPrecision';
import type { PoolQuoteParams, SwapFeeRecord } from '../records';
import { swappbleAmountIncludeFeeAboveMinPriceViaAllPossibleBridgeCoin } from './betterLevels';
import { bookFeePips, performSwapInOrderBook, performSwapInOrderBookInversely } from './performSwapInOrderBook';
import { bestDestination, bestSource } from './poolPart';

/** Of an amount too small to move the price: one in the eighth decimal, or in the last of a coin that has fewer. */
function calculateDefaultSwapRate(params: PoolQuoteParams) {
  const smallest = encodeE18(`1e-${Math.min(8, maxSourcePrecision(params))}`);
  const bring = (amount: bigint) => bestDestination(params, amount).maxAmountOut ?? 0n;
  const { found, amount } = askForLittle(smallest, bring, brought => brought);
  return rateOf(found, amount);
}

/** The levels of the order books whose price is at least as good as that of the pools. */
const betterLevels = (params: PoolQuoteParams, poolRate: number, mostSource: bigint) =>
  swappbleAmountIncludeFeeAboveMinPriceViaAllPossibleBridgeCoin(
    params.sourceCoin,
    params.destinationCoin,
    encodeE18(poolRate),
    mostSource,
    bookFeePips(params.feeIncluded),
    params.orderBooksMap,
  );

/** What was paid to whom. The fee of the order books stands first, if they took part. */
const routeOf = (pools: SwapFeeRecord[] = [], bookFee?: { sourceCoin: string; feeAmount: bigint }) => [
  ...(bookFee ? [{ ...bookFee, feeAmount: decodeE18(bookFee.feeAmount) }] : []),
  ...normalizeFeesOfSwapRoute(pools),
];

function calculateDestinationDataAmm({ sourceAmount, ...params }: ForSource) {
  const poolRate = calculateDefaultSwapRate(params);
  const noQuote = { destinationAmountAmm: null, swapRoute: null, swapRate: poolRate };
  const source = encodeE18(sourceAmount);
  if (source <= 0n) return noQuote;

  const levels = betterLevels(params, poolRate, source);
  const book = performSwapInOrderBook({ ...params, ...levels, swapAmountE18: source });
  const rest = source - levels.swappableSourceAmountIncludedFee;
  const pools = rest > 0n ? bestDestination(params, rest) : { maxAmountOut: 0n, bestSwapRoute: [] };
  if (pools.maxAmountOut === undefined) return noQuote; // the part that the books take is no answer for the whole

  const filled = book.orderBookFilledDestinationAmount;
  const destination = filled + pools.maxAmountOut;
  return {
    rawDestinationAmountAmm: decodeE18(destination),
    destinationAmountAmm: roundedDown(destination, maxDestinationPrecision(params)),
    swapRate: rateOf(destination, source),
    plannedSwapSteps: levels.plannedSwapSteps,
    swapRoute: routeOf(pools.bestSwapRoute, filled > 0n ? book.protocolFees : undefined),
  };
}

function calculateSourceDataAmm({ destinationAmount, ...params }: ForDestination) {
  const poolRate = calculateDefaultSwapRate(params);
  const noQuote = { sourceAmountAmm: null, swapRoute: null, swapRate: poolRate };
  const wanted = encodeE18(destinationAmount);
  if (wanted <= 0n) return noQuote;

  // The same levels that a payment would go through: what an amount costs has to bring that amount.
  const levels = betterLevels(params, poolRate, MaxUint256);
  const book = performSwapInOrderBookInversely({ ...params, ...levels, wantedAmountE18: wanted });
  const rest = wanted - book.orderBookFilledDestinationAmount;
  const pools = rest > 0n ? bestSource(params, rest) : { minAmountIn: 0n, bestSwapRoute: [] };
  if (pools.minAmountIn === undefined) return noQuote;

  const source = book.orderBookFilledSourceAmount + pools.minAmountIn;
  return {
    rawSourceAmountAmm: decodeE18(source),
    sourceAmountAmm: roundedUp(source, maxSourcePrecision(params)),
    swapRate: rateOf(wanted, source),
    plannedSwapSteps: levels.plannedSwapSteps,
    swapRoute: routeOf(pools.bestSwapRoute, rest < wanted ? book.protocolFees : undefined),
  };
}

/** Version 3: what the order books sell cheaper than the pools is taken there, the rest goes the best way through pools. */
export const hybridEngine: PoolQuoteEngine = {
  calculateDefaultSwapRate,
  calculateDestinationDataAmm,
  calculateSourceDataAmm,
  calculateDestinationAmountBasedOnSourceAmountAmm({ sourceAmount, ...params }) {
    const { maxAmountOut, bestSwapRoute } = bestDestination(params, encodeE18(sourceAmount));
    if (!maxAmountOut || !bestSwapRoute) return { destinationAmount: null, swapRoute: null };
    return { destinationAmount: decodeE18(maxAmountOut), swapRoute: normalizeFeesOfSwapRoute(bestSwapRoute) };
  },
  calculateSourceAmountBasedOnDestinationAmountAmm({ destinationAmount, ...params }) {
    const { minAmountIn, bestSwapRoute } = bestSource(params, encodeE18(destinationAmount));
    if (!minAmountIn || !bestSwapRoute) return { sourceAmount: null, swapRoute: null };
    return { sourceAmount: decodeE18(minAmountIn), swapRoute: normalizeFeesOfSwapRoute(bestSwapRoute) };
  },
};

const withoutBooks = <Params extends PoolQuoteParams>(params: Params) => ({ ...params, orderBooksMap: {} });

/** For every other version: the pools alone. */
export const poolsEngine: PoolQuoteEngine = {
  ...hybridEngine,
  calculateDestinationDataAmm: params => calculateDestinationDataAmm(withoutBooks(params)),
  calculateSourceDataAmm: params => calculateSourceDataAmm(withoutBooks(params)),
};
