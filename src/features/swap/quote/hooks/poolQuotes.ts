import { useState } from 'react';
import { useSelector } from 'react-redux';
import { type Amount, toLowerCase } from '@/core/amounts';
import { selectTestingFeatures } from '@/core/session';
import { isDeepEqual } from '@/ui/shared';
import {
  calculateDefaultSwapRate,
  calculateDestinationDataAmm,
  calculateSourceDataAmm,
  calculateUsedSwapRoutes,
  type DestinationData,
  type SourceData,
  type SwapPair,
  type SwapRoute,
} from '../engines';
import { marketNow } from './marketNow';
import { useQuoting } from './useQuoting';

interface Told {
  /** Called with true after each quote: until then nobody knows whether there is one. */
  setIsCalculated?: (isCalculated: true) => void;
}
interface PoolQuoteParams extends SwapPair, Told {
  feeIncluded?: boolean;
}

/** A quote through the pools that follows what is asked and the market. */
function usePoolQuote<Params extends SwapPair, Quote, Before>(
  calculate: (params: Params & ReturnType<typeof marketNow>) => Quote,
  params: Params,
  before: Before,
  setIsCalculated?: Told['setIsCalculated'],
) {
  const [quote, setQuote] = useState<Quote | Before>(before);
  const testingFeatures = useSelector(selectTestingFeatures);
  useQuoting(() => {
    const found = calculate({ ...params, ...marketNow() });
    // The market moves several times a second, and mostly elsewhere.
    setQuote(known => (isDeepEqual([known], [found]) ? known : found));
    setIsCalculated?.(true);
  }, [JSON.stringify(params), testingFeatures]);
  return quote;
}

/** What one unit brings while an amount is too small to move the price; 0 before the first quote, and without one. */
export const useCalculatedDefaultSwapRate = ({ setIsCalculated, ...params }: PoolQuoteParams): number =>
  usePoolQuote(calculateDefaultSwapRate, params, 0, setIsCalculated);

/** What an amount costs; 0 before the first quote. */
export const useCalculatedSourceDataAmm = (
  params: Omit<PoolQuoteParams, 'setIsCalculated'> & { destinationAmount?: Amount | null },
): SourceData | 0 => usePoolQuote(calculateSourceDataAmm, params, 0);

/** What an amount brings; 0 before the first quote. */
export const useCalculatedDestinationDataAmm = ({
  setIsCalculated,
  ...params
}: PoolQuoteParams & { sourceAmount?: Amount | null }): DestinationData | 0 =>
  usePoolQuote(calculateDestinationDataAmm, params, 0, setIsCalculated);

interface FiatToCoin extends Told {
  fiatCurrency: string;
  coinCurrency: string;
}
const pairOf = ({ fiatCurrency, coinCurrency }: FiatToCoin) => ({
  sourceCoin: toLowerCase(fiatCurrency),
  destinationCoin: toLowerCase(coinCurrency),
});

/** How much of the coin one unit of the money brings. */
export const useCalculatedAmmFiatToCoinRate = (params: FiatToCoin) =>
  useCalculatedDefaultSwapRate({ ...pairOf(params), setIsCalculated: params.setIsCalculated });

/** What an amount of money brings. */
export const useCalculatedFiatToCoinDataAmm = ({
  fiatAmount,
  ...params
}: FiatToCoin & { fiatAmount?: Amount | null }) =>
  useCalculatedDestinationDataAmm({
    ...pairOf(params),
    sourceAmount: fiatAmount,
    setIsCalculated: params.setIsCalculated,
  });

const noRoutes: SwapRoute[] = [];

/** The routes that an amount is spread over; none for engines that look for none. */
export const useCalculatedSwapRoutes = (params: SwapPair & { sourceAmount?: Amount | null }) =>
  usePoolQuote(calculateUsedSwapRoutes, params, noRoutes) ?? noRoutes;
