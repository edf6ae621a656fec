import { useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';
import { divide, multiply } from '@/core/amounts';
import { type Amount, getExchangeReference, selectExchangeRate } from '@/core/market';
import { everyMoment } from '@/core/market/everyMoment';
import type { RootState } from '@/core/store';
import type { PriceRecord } from './records';
import { coinListSlice } from './slice';

/** What the market says of a pair ("btc_usdt"), in the currency ("USDT") that was asked for. */
export const selectBidAskPriceCoinPair = (
  state: RootState,
  currencyUnit: string,
  coinPair: string,
): PriceRecord | undefined => coinListSlice.select(state).bidAskPriceListMap[currencyUnit]?.[coinPair];

const usePriceRecord = (coinPair: string, currencyUnit: string) =>
  useSelector((state: RootState) => selectBidAskPriceCoinPair(state, currencyUnit, coinPair));

export const useCoinClosePrices7Days = (coinPair: string, currencyUnit: string) =>
  usePriceRecord(coinPair, currencyUnit)?.close_prices_7_days;

/** For how much the coin of a pair can be bought. Between two loads it moves as the coin's worth in dollars does. */
export function useAskPriceCoinPair(coinPair: string, currencyUnit: string): Amount | undefined {
  const record = usePriceRecord(coinPair, currencyUnit);
  return useSyncExternalStore(everyMoment, () => record && askNow(record, coinPair));
}

/** What the coin was worth in dollars when its price arrived. */
const worthThen = new WeakMap<PriceRecord, Amount>();

function askNow(record: PriceRecord, coinPair: string) {
  const now = selectExchangeRate(getExchangeReference(coinPair.split('_')[0] as string));
  const then = worthThen.get(record);
  if (now === undefined || then === now) return record.ask;
  if (then !== undefined) return multiply(record.ask, divide(now, then));
  worthThen.set(record, now);
  return record.ask;
}
