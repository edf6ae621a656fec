/*
 * Renders the trade panel and the whole home page against a made-up server environment, and checks
 * what is shown and what is asked of the server. Each test sets the environment before it renders,
 * as the first amount, the prices and the request all follow from the country and its money. The
 * first two stay with the panel; the last changes the market while the page is open.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { updateServerEnvAction } from '@/core/env';
import { SERVER_ENV, setEnvConfig } from '@/core/env/globals';
import { handleAdsRatesUpdate } from '@/core/market';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { coinListFeature } from '../coin-list';
import HomePage from '.';
import { TradePanel } from './TradePanel';

test('an amount comes to what the market asks or gives for it today', () => {
  setEnvConfig({
    coinCurrencyConfig: { coin_currencies: ['btc'], coin_names: {}, not_coin_modes: [], precision_digits: { btc: 8 } },
    serverEnv: {
      current_country: 'vn',
      current_currency: 'vnd',
      coin_currency: 'btc',
      currency_rates: { VND: 25_400 },
    },
  });
  // Buying goes by the ask and selling by the bid: 5,000,000 / 1,600,000,000 = 0.003125 BTC, while
  // 5,000,000 / 1,250,000,000 = 0.004 BTC. The first amount is 200 × 25,400 = 5,080,000, shown as
  // the round 5,000,000.
  handleAdsRatesUpdate({ vn: { btc_ask: 1_600_000_000, btc_bid: 1_250_000_000 } });
  renderApp(<TradePanel />);
  // About 200 dollars to begin with.
  expect(screen.getByTestId('home-amount')).toHaveProp('value', '5,000,000');
  expect(screen.getByTestId('home-result')).toHaveTextContent('0.003125 BTC');
  fireEvent.press(screen.getByRole('tab', { name: 'Sell' }));
  expect(screen.getByTestId('home-result')).toHaveTextContent('0.004 BTC');
  fireEvent.changeText(screen.getByTestId('home-amount'), '');
  expect(screen.getByTestId('home-result')).toHaveTextContent('--');
});

test('where the money of a country has no rate yet, the field waits for an amount', () => {
  setEnvConfig({ serverEnv: { current_country: 'ng', current_currency: 'ngn', currency_rates: {} } });
  renderApp(<TradePanel />);
  expect(screen.getByTestId('home-amount')).toHaveProp('value', '');
});

test('whoever chooses another market on the phone reads its prices, in its money', async () => {
  const market = (current_country: string, current_currency: string) =>
    setEnvConfig({ serverEnv: { current_country, current_currency, fiat_token_name: `${current_currency}k` } });
  // Gives back a function, because waitFor calls it again and again until the expectation no
  // longer throws.
  const asked = (currency: string) => () =>
    expect(server.requests.map(({ path }) => path)).toContain(`/api/v1/coin_list?fiat_currency=${currency}`);
  server.answers('/api/v1/coin_list?fiat_currency=vnd', { coin_list: [] });
  server.answers('/api/v1/coin_list?fiat_currency=ngn', { coin_list: [] });
  market('vn', 'vnd');
  const { store } = renderApp(<HomePage />, coinListFeature);
  await waitFor(asked('vnd'));
  market('ng', 'ngn');
  // The copy is made after the change of market, so what the store receives already names ngn.
  act(() => void store.dispatch(updateServerEnvAction({ ...SERVER_ENV })));
  await waitFor(asked('ngn'));
});
