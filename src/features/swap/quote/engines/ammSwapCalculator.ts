import { SERVER_ENV } from '@/core/env/globals';
import { EventPool } from '@/core/market/EventPool';
import { isMarketStale } from '@/core/market/staleness';
import type { ForDestination, ForSource, PoolQuoteEngine } from './engine';
import { hybridEngine, poolsEngine } from './hybrid/hybridEngine';
import { manyRoutesEngine } from './manyRoutesEngine';
import type { PoolQuoteParams, TestingFeatures } from './records';
import { silentEngine } from './silentEngine';
import { singleRouteEngine } from './singleRouteEngine';

interface Switches {
  /** Those of the current user, who may try another engine than everybody else. */
  testingFeatures?: TestingFeatures;
}

const engines = new Map<unknown, PoolQuoteEngine>([
  ['3', hybridEngine],
  ['4', manyRoutesEngine],
  ['4.2', singleRouteEngine],
]);

const versionOf = ({ testingFeatures }: Switches) =>
  testingFeatures?.amm_swapper_version_fe || SERVER_ENV.amm_swapper_version_fe;

/**
 * Asked anew for each quote: the exchange may choose another engine at any moment. Those that know the order books wait for
 * them: through the pools alone an amount brings less.
 */
function engineOf(switches: Switches) {
  if (isMarketStale()) return silentEngine;
  const withBooks = engines.get(versionOf(switches));
  if (!withBooks) return poolsEngine;
  return EventPool.orderBooks.getState().hasAll ? withBooks : silentEngine;
}

/** What an amount brings through the pools, with all that the form shows of the quote. */
export const calculateDestinationDataAmm = ({ testingFeatures, ...params }: ForSource & Switches) =>
  engineOf({ testingFeatures }).calculateDestinationDataAmm(params);
/** What an amount costs through the pools, with all that the form shows of the quote. */
export const calculateSourceDataAmm = ({ testingFeatures, ...params }: ForDestination & Switches) =>
  engineOf({ testingFeatures }).calculateSourceDataAmm(params);
/** What one unit brings while an amount is too small to move the price; 0 when nobody trades the pair. */
export const calculateDefaultSwapRate = ({ testingFeatures, ...params }: PoolQuoteParams & Switches) =>
  engineOf({ testingFeatures }).calculateDefaultSwapRate(params);

export const calculateDestinationAmountBasedOnSourceAmountAmm = ({
  testingFeatures,
  ...params
}: ForSource & Switches) => engineOf({ testingFeatures }).calculateDestinationAmountBasedOnSourceAmountAmm(params);
export const calculateSourceAmountBasedOnDestinationAmountAmm = ({
  testingFeatures,
  ...params
}: ForDestination & Switches) => engineOf({ testingFeatures }).calculateSourceAmountBasedOnDestinationAmountAmm(params);

/** The routes that a swap would be spread over; null while the engine in use looks for none. */
export const calculateUsedSwapRoutes = ({ testingFeatures, ...params }: ForSource & Switches) =>
  engineOf({ testingFeatures }).calculateUsedSwapRoutes?.(params) ?? null;
