/*
 * Reads prices out of `EventPool`, which lies outside the Redux store, so the selectors here need
 * no state and their results can change without an action. The hooks close that gap:
 * `useSyncExternalStore` reads the selector again when `everyMoment` signals, and renders only
 * when the value differs. A component that calls a plain selector is not told of later changes.
 */
import { useSyncExternalStore } from 'react';
import { getServerEnvFromStore } from '@/core/env';
import {
  selectAccumulatedPriceLaddersFromEventPool,
  selectAdsRatesFromEventPool,
  selectExchangeRateFromEventPool,
  selectExchangeRatesFromEventPool,
  selectOrderBookPriceLevelStateChangeFromEventPool,
} from './EventPool';
import { everyMoment } from './everyMoment';
import type { ExchangeReference } from './records';

/** Under which key a coin's price in US dollars is found. */
export const getExchangeReference = (coin: string): ExchangeReference =>
  coin === 'usdt' ? 'usdt_USDTUSD' : `binance_${coin.toUpperCase()}USD`;

export const selectExchangeRates = selectExchangeRatesFromEventPool;
export const selectExchangeRate = selectExchangeRateFromEventPool;
export const selectIsEmptyExchangeRates = () => Object.keys(selectExchangeRates()).length === 0;

export const selectAccumulatedPriceLadders = selectAccumulatedPriceLaddersFromEventPool;
/**
 * Null both without a pair and for a pair that has no ladder. Ladder keys join the coins, as in
 * "btcusdt", while order books use "btc_usdt".
 */
export const selectAccumulatedPriceLadderByPair = (pair?: string) =>
  (pair && selectAccumulatedPriceLadders()[pair]) || null;
export const selectOrderBooksMap = selectOrderBookPriceLevelStateChangeFromEventPool;

export const selectAdsRates = selectAdsRatesFromEventPool;
/** For how much the market buys ("bid") or sells ("ask") the coin, in the country's own money. */
export const selectAdsRate = (
  country = getServerEnvFromStore('current_country', ''),
  coin = getServerEnvFromStore('coin_currency', ''),
  side: 'bid' | 'ask' = 'bid',
) => selectAdsRates()[country]?.[`${coin}_${side}`];

export const useExchangeRateByExchange = (reference: ExchangeReference) =>
  useSyncExternalStore(everyMoment, () => selectExchangeRate(reference));

/** US dollars for one coin; absent until it is known. */
export const useExchangeRate = (coin: string) => useExchangeRateByExchange(getExchangeReference(coin));

/**
 * Bid and ask are read separately because a snapshot that built `{ bid, ask }` anew would differ
 * at each read and keep React rendering. An omitted country or coin falls back to the defaults of
 * `selectAdsRate`.
 */
export function useBidAskAdsRate(country?: string, coin?: string) {
  const bid = useSyncExternalStore(everyMoment, () => selectAdsRate(country, coin, 'bid'));
  const ask = useSyncExternalStore(everyMoment, () => selectAdsRate(country, coin, 'ask'));
  return { bid, ask };
}
