/*
 * Checks the amount and the result that the trade panel shows, with environment and rates put in
 * by hand before it is drawn. The first test follows one amount through buying, selling and an
 * emptied field. The second covers a currency without a rate.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { handleAdsRatesUpdate } from '@/core/market';
import { renderApp } from '@/testing/renderApp';
import { TradePanel } from './TradePanel';

// Buying divides by the ask and selling by the bid, so the same money comes to less coin when
// buying.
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
  handleAdsRatesUpdate({ vn: { btc_ask: 1_600_000_000, btc_bid: 1_250_000_000 } });
  renderApp(<TradePanel />);
  // About 200 dollars to begin with.
  expect(screen.getByTestId('home-amount')).toHaveProp('value', '5,000,000');
  // 5,000,000 / 1,600,000,000 = 0.003125.
  expect(screen.getByTestId('home-result')).toHaveTextContent('0.003125 BTC');
  fireEvent.press(screen.getByRole('tab', { name: 'Sell' }));
  // The amount stays when the tab changes: 5,000,000 / 1,250,000,000 = 0.004.
  expect(screen.getByTestId('home-result')).toHaveTextContent('0.004 BTC');
  fireEvent.changeText(screen.getByTestId('home-amount'), '');
  expect(screen.getByTestId('home-result')).toHaveTextContent('--');
});

test('where the money of a country has no rate yet, the field waits for an amount', () => {
  setEnvConfig({ serverEnv: { current_country: 'ng', current_currency: 'ngn', currency_rates: {} } });
  renderApp(<TradePanel />);
  expect(screen.getByTestId('home-amount')).toHaveProp('value', '');
});
