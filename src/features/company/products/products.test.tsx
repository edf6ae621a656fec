/*
 * Renders the whole page, presses each button on it and compares the places reached, in a set-up
 * that leaves lending out.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { renderApp } from '@/testing/renderApp';
import ProductsPage from '.';

test('each product is one press away, and a closed one is not offered', () => {
  setEnvConfig({
    serverEnv: { current_country: 'vn', current_currency: 'vnd', published_features: { amm: true, lending: false } },
    coinCurrencyConfig: {
      coin_currencies: ['btc'],
      p2p_coins: ['btc'],
      coin_names: {},
      not_coin_modes: ['swap', 'pool'],
    },
  });
  const places: unknown[] = [];
  // Notes the mode where the action has one and the type otherwise: the wallet action has no
  // payload, so it is recorded as 'root.dashboard.wallets'.
  function* watchMoves() {
    yield* takeEvery(stateGo, ({ payload }) => void places.push(payload.payload?.mode ?? payload.type));
  }
  renderApp(<ProductsPage />, { slices: [locationSlice], routines: { watchMoves } });
  for (const button of screen.getAllByRole('button', { name: 'Take a look' })) fireEvent.press(button);
  // Places come in the order of the sections. Lending, if offered, would stand between 'pool' and
  // the wallet.
  expect(places).toEqual(['btc', 'swap', 'pool', 'root.dashboard.wallets']);
});
