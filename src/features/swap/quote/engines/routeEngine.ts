import { roundedDown, roundedUp } from './amountText';
import { feePipsOf } from './bookFee';
import type { PoolQuoteEngine } from './engine';
import { decodeE18, encodeE18, minOf } from './fixedPoint';
import type { HopParams } from './hops/hop';
import { askForLittle, rateOf } from './marginalRate';
import { maxDestinationPrecision, maxSourcePrecision } from './pairPrecision';
import type { PoolQuoteParams, SwapRoute } from './records';
import { totalsOf } from './routeTotals';

/** Finds the routes that an amount goes, or comes, by; none when they take less than all of it. */
interface RouteSearch {
  routesFor(params: HopParams, sourceAmount: bigint): SwapRoute[];
  routesForInversely(params: HopParams, destinationAmount: bigint): SwapRoute[];
}

const hopParams = ({ sourceCoin, destinationCoin, orderBooksMap }: PoolQuoteParams): HopParams => ({
  sourceCoin,
  destinationCoin,
  orderBooks: orderBooksMap,
  feePips: feePipsOf(sourceCoin, destinationCoin),
});

/** What is said of a quote whichever side was given. The rate can be the one before fees; the amounts never are. */
function quoteOf(routes: SwapRoute[], feeIncluded = true) {
  const { swappableSourceAmount, swappableDestinationAmount, swappableFeeAmount, ...route } = totalsOf(routes);
  const paid = feeIncluded ? swappableSourceAmount : swappableSourceAmount - swappableFeeAmount;
  const swapRate = rateOf(swappableDestinationAmount, paid);
  return { source: swappableSourceAmount, destination: swappableDestinationAmount, swapRate, ...route };
}

/** What the smaller side of all routes comes to: it has the fewest digits. */
const sizeOf = (routes: SwapRoute[]) => {
  const { swappableSourceAmount, swappableDestinationAmount } = totalsOf(routes);
  return minOf(swappableSourceAmount, swappableDestinationAmount);
};

/** The routes of the amount that was given; without one, those of an amount that moves no price. */
const search = (given: bigint, smallest: string, routesFor: (amount: bigint) => SwapRoute[]) =>
  given > 0n ? routesFor(given) : askForLittle(encodeE18(smallest), routesFor, sizeOf).found;

const noRoute = { swapRoute: [], swapRate: 0 };

/**
 * Quotes by routes through pools and order books. Without an amount, one too small to move it tells the rate, and
 * the amounts are null; without a route they are 0.
 */
export function routeEngine({ routesFor, routesForInversely }: RouteSearch): PoolQuoteEngine {
  const engine: PoolQuoteEngine = {
    calculateDestinationDataAmm({ sourceAmount, ...params }) {
      const given = encodeE18(sourceAmount);
      const hops = hopParams(params);
      const routes = search(given, `1e-${maxSourcePrecision(params)}`, amount => routesFor(hops, amount));
      if (routes.length === 0) return { rawDestinationAmountAmm: 0, destinationAmountAmm: 0, ...noRoute };
      const { destination, swapRate, swapRoute, swapRouteInfo } = quoteOf(routes, params.feeIncluded);
      if (given <= 0n) return { rawDestinationAmountAmm: null, destinationAmountAmm: null, swapRoute, swapRate };
      return {
        rawDestinationAmountAmm: decodeE18(destination),
        destinationAmountAmm: roundedDown(destination, maxDestinationPrecision(params)),
        swapRoute,
        swapRate,
        swapRouteInfo,
      };
    },

    calculateSourceDataAmm({ destinationAmount, ...params }) {
      const given = encodeE18(destinationAmount);
      const hops = hopParams(params);
      const routes = search(given, `1e-${maxDestinationPrecision(params)}`, amount => routesForInversely(hops, amount));
      if (routes.length === 0) return { rawSourceAmountAmm: 0, sourceAmountAmm: 0, ...noRoute };
      const { source, swapRate, swapRoute, swapRouteInfo } = quoteOf(routes, params.feeIncluded);
      if (given <= 0n) return { rawSourceAmountAmm: null, sourceAmountAmm: null, swapRoute, swapRate };
      return {
        rawSourceAmountAmm: decodeE18(source),
        sourceAmountAmm: roundedUp(source, maxSourcePrecision(params)),
        swapRoute,
        swapRate,
        swapRouteInfo,
      };
    },

    calculateDefaultSwapRate: params => engine.calculateDestinationDataAmm({ ...params, sourceAmount: null }).swapRate,

    calculateUsedSwapRoutes: ({ sourceAmount, ...params }) => routesFor(hopParams(params), encodeE18(sourceAmount)),

    calculateDestinationAmountBasedOnSourceAmountAmm(params) {
      const { destinationAmountAmm, swapRoute } = engine.calculateDestinationDataAmm(params);
      return { destinationAmount: destinationAmountAmm, swapRoute };
    },
    calculateSourceAmountBasedOnDestinationAmountAmm(params) {
      const { sourceAmountAmm, swapRoute } = engine.calculateSourceDataAmm(params);
      return { sourceAmount: sourceAmountAmm, swapRoute };
    },
  };
  return engine;
}
