/*
 * Runs the phone's list against a fake server and the real feature, from the requests to the rows
 * on screen. The first test goes through growing, searching, ordering and switching the currency
 * in one sequence, where each step starts from the state that the last one left. The second leaves
 * the list and comes back to it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { setEnvConfig } from '@/core/env/globals';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { selectFiat } from '../actions';
import { setSelectedCurrency } from '../currencies';
import { coinListFeature, HomeCoinList } from '../index';

/**
 * The order matters: the server lists the coins so, and it differs from the order by code, so the
 * two can be told apart.
 */
const names = { btc: 'Bitcoin', eth: 'Ethereum', bch: 'Bitcoin Cash', sol: 'Solana', ada: 'Cardano' };
/**
 * Gives the codes of the drawn coins from top to bottom: `coin-list-item-btc` becomes `btc`.
 */
const rows = () => screen.queryAllByTestId(/^coin-list-item-/).map(({ props }) => props.testID.split('-').at(-1));

test('coins are found by name or code, put in order, and priced in USDT on demand', async () => {
  // `offered` needs both the currency and the token's name to give vnd and usdt; with one of them
  // missing, the price title would not be a button.
  const serverEnv = { current_currency: 'vnd', fiat_token_name: 'vndk', currencies: ['VND'] };
  const coin_currencies = Object.keys(names);
  setEnvConfig({ serverEnv, coinCurrencyConfig: { coin_currencies, coin_names: names, not_coin_modes: [] } });
  for (const currency of ['vnd', 'usdt']) {
    const pairs = coin_currencies.map(coin => ({ coin, coin_pair: `${coin}_${currency}`, is_popular: false }));
    // Each coin grew more than the one before.
    const prices = pairs.map(({ coin_pair }, index) => {
      const ask = currency === 'vnd' ? '25000' : '7';
      // Growth runs from 10 / 10 = 1 for btc to 14 / 10 = 1.4 for ada.
      return [coin_pair, { ask, bid: ask, close_prices_1_day: [], close_prices_7_days: [10, 10 + index] }];
    });
    server.answers(`/api/v1/coin_list?fiat_currency=${currency}`, { coin_list: pairs });
    const unit = currency.toUpperCase();
    server.answers(`/api/v1/bid_ask_prices?currency_unit=${unit}`, { bid_ask_prices: Object.fromEntries(prices) });
  }
  renderApp(<HomeCoinList />, coinListFeature);
  // Four of the five coins are drawn at first; the press below raises the limit to 54.
  await waitFor(() => expect(rows()).toEqual(['btc', 'eth', 'bch', 'sol']));
  fireEvent.press(screen.getByRole('button', { name: 'Show more' }));
  await waitFor(() => expect(rows()).toHaveLength(5));

  // Waits for the field, whose code is imported apart. The text matches two names in spite of its
  // capitals, and no code.
  fireEvent.changeText(await screen.findByTestId('search-coin'), 'BITCOIN');
  await waitFor(() => expect(rows()).toEqual(['btc', 'bch']));
  fireEvent.changeText(screen.getByTestId('search-coin'), 'xyz');
  expect(await screen.findByTestId('coin-empty-row')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByTestId('search-coin'), '');

  // The first press puts the greatest growth on top, the second the smallest, which here equals
  // the server's order.
  const order = screen.getByRole('button', { name: '7 days' });
  fireEvent.press(order);
  await waitFor(() => expect(rows()[0]).toBe('ada'));
  fireEvent.press(order);
  await waitFor(() => expect(rows()).toEqual(['btc', 'eth', 'bch', 'sol', 'ada']));
  // The third press ends the order by growth. The first press on the coin's title then ascends,
  // unlike the first on this one.
  fireEvent.press(order);
  fireEvent.press(screen.getByRole('button', { name: 'Coin' }));
  await waitFor(() => expect(rows()).toEqual(['ada', 'bch', 'btc', 'eth', 'sol']));

  fireEvent.press(screen.getByRole('button', { name: 'Price (VND)' }));
  // Counts the five prices of 7; the lookahead keeps out the title "7 days".
  await waitFor(() => expect(screen.getAllByText(/^7(?! days)/)).toHaveLength(5));
  // Mounted anew, the list opens in USDT, although vnd is the first currency offered.
  screen.unmount();
  renderApp(<HomeCoinList />, coinListFeature);
  expect(await screen.findByRole('button', { name: 'Price (USDT)' })).toBeOnTheScreen();
});

test('whoever comes back to the list reads it in the currency that they chose there', async () => {
  setEnvConfig({ serverEnv: { current_currency: 'vnd', fiat_token_name: 'vndk', currencies: ['VND'] } });
  for (const currency of ['vnd', 'usdt']) {
    // Empty lists are enough, since the price title is drawn with or without coins.
    server.answers(`/api/v1/coin_list?fiat_currency=${currency}`, { coin_list: [] });
    server.answers(`/api/v1/bid_ask_prices?currency_unit=${currency.toUpperCase()}`, { bid_ask_prices: {} });
  }
  // Must be stored before the list is rendered, because `openingCurrency` prefers a stored
  // currency that is on offer to the country's own.
  await setSelectedCurrency('usdt');
  // Changes only the focus and keeps the list mounted, so coming back is not a new mount.
  function Tab() {
    const [isInFront, setInFront] = useState(true);
    return (
      <FocusedContext value={isInFront}>
        <Text onPress={() => setInFront(!isInFront)}>Other tab</Text>
        <HomeCoinList />
      </FocusedContext>
    );
  }
  const { store } = renderApp(<Tab />, coinListFeature);
  expect(await screen.findByText('Price (USDT)')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Other tab'));
  // Chosen while the list is out of focus; its title still follows the store.
  act(() => void store.dispatch(selectFiat('vnd')));
  expect(await screen.findByText('Price (VND)')).toBeOnTheScreen();
  // Back in focus, the list returns to the stored usdt in place of the vnd dispatched meanwhile.
  fireEvent.press(screen.getByText('Other tab'));
  expect(await screen.findByText('Price (USDT)')).toBeOnTheScreen();
});
