/*
 * Reads the rates that are kept in the redux store, for components by hook and for other code by
 * `getState`.
 */
import { useSelector } from 'react-redux';
import { getState, type RootState } from '@/core/store';
import { ammPoolStatesSlice, ratesManagerSlice } from './slices';

/** US dollars for each coin, as the liquidity pools have it. */
export const selectAmmExchangeRates = (state: RootState) => ammPoolStatesSlice.select(state).ammExchangeRates;
export const selectCoinAmmExchangeRates = (state: RootState, coin: string) => selectAmmExchangeRates(state)[coin];
/**
 * Draws again only when the value of this one coin changes, whatever happens to the others.
 */
export const useAmmExchangeRates = (coin: string) =>
  useSelector((state: RootState) => selectCoinAmmExchangeRates(state, coin));
export const getCoinAmmExchangeRates = (coin: string) => selectCoinAmmExchangeRates(getState(), coin);

export const selectRecentExchangeRates = (state: RootState) => ratesManagerSlice.select(state).recentExchangeRates;
/**
 * Hands out the whole table, so a new table object draws the component again even if its figures
 * are equal.
 */
export const useRecentExchangeRates = () => useSelector(selectRecentExchangeRates);
