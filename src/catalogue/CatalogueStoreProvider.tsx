import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { locationSlice } from '@/core/location';

const rates = { exchangeRates: { bitstamp_BTCUSD: 10000, usdt_USDTUSD: 1, binance_POLYUSD: 1.1235 } };

/** As much of the store as components read by themselves. */
const store = createStore(combineReducers({ location: locationSlice.reducer, offerPriceReducer: () => rates }));

export const CatalogueStoreProvider = ({ children }: { children?: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);
