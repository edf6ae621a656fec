/*
 * Follows the redirects of the landing route in a store that holds only the location, and compares
 * where they end.
 */
import { setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { createAppStore } from '@/core/store';
import { followRedirects } from '@/navigation/router/followRedirects';
import { makeRouteAction } from '@/navigation/router/makeRouteAction';
import { offerPages } from '@/navigation/router/pageList';

test('where buying in one step is open the market of a coin leads there, to that coin and that side', () => {
  setEnvConfig({
    coinCurrencyConfig: {
      coin_currencies: ['btc', 'usdt'],
      p2p_coins: ['btc', 'usdt'],
      coin_names: {},
      not_coin_modes: [],
    },
    serverEnv: { current_country: 'vn', vantorix_express_enabled: true },
  });
  // The switch in the environment is not enough: the redirect also asks whether this page exists,
  // so an empty one is offered.
  offerPages({ 'root.vantorixExpress.home': async () => ({ default: () => null }) });
  const { appStore } = createAppStore({ features: [{ slices: [locationSlice] }], report: console.error });
  const from = (mode: string, type?: string, toQuery?: object) => {
    const { payload, meta, ...found } = followRedirects(
      makeRouteAction({ type: 'root.landing', toParams: { mode, type }, toQuery: { ...toQuery } }),
      appStore.getState(),
    );
    // The coin is read from the payload and the side from the query, since the redirect moves the
    // type there.
    return [found.type, payload.currency, meta?.query];
  };
  expect(from('btc')).toEqual(['root.vantorixExpress.home', 'btc', {}]);
  expect(from('btc', 'sell')).toEqual(['root.vantorixExpress.home', 'btc', { type: 'sell' }]);
  // A longer type is cut down to its side, "buy" or "sell".
  expect(from('usdt', 'buy-via-techcombank')).toEqual(['root.vantorixExpress.home', 'usdt', { type: 'buy' }]);
  // What the query already held survives the redirect.
  expect(from('btc', 'buy', { amount: '5' })[2]).toEqual({ amount: '5', type: 'buy' });
  // The dollar types are exempt and stay on the landing page.
  expect(from('btc', 'sell-via-usd')[0]).toBe('root.landing');
});
