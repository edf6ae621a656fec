import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { fileUploadFeature } from '@/core/file-upload';
import { locationSlice } from '@/core/location';
import { assignStore, createAppStore } from '@/core/store';

const rates = { exchangeRates: { bitstamp_BTCUSD: 10000, usdt_USDTUSD: 1, binance_POLYUSD: 1.1235 } };

/** As much of the store as components need by themselves. Files go to the exchange, which takes them from its users. */
const { appStore } = createAppStore({
  features: [{ slices: [locationSlice] }, fileUploadFeature],
  report: console.error,
});
appStore.injectReducer('offerPriceReducer', () => rates);
assignStore(appStore);

export const CatalogueStoreProvider = ({ children }: { children?: ReactNode }) => (
  <Provider store={appStore}>{children}</Provider>
);
