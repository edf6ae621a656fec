/*
 * Renders the wallet buttons with a real store and checks what a press leads to: which sheet
 * appears, which route action is dispatched and which buttons are off. The server's answers and
 * settings are prepared before rendering, and the user is changed afterwards through the store.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { marketFeature } from '@/core/market/feature';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import type { CurrencyType } from '../records';
import { WalletItemActionsContainer } from './WalletItemActions';

/**
 * Settings have to be in place before the render, so they come in as an argument. The spy is set
 * after it, which leaves the actions dispatched while starting up out of moves; it still passes
 * calls on to the real dispatch.
 */
function open(currency: string, currencyType: CurrencyType, settings: object = {}) {
  openWalletMarket(settings);
  server.answers('/api/v1/rates/exchange', {});
  server.answers('/api/v1/rates/ads', {});
  const buttons = <WalletItemActionsContainer {...{ currency, currencyType }} onClick={jest.fn()} />;
  const { store } = renderApp(buttons, sessionFeature, marketFeature, { slices: [locationSlice] });
  const moves = jest.spyOn(store, 'dispatch');
  return { store, moves };
}

test('a coin can be sent in several ways, which are asked for first where the newer pages are on', () => {
  const { moves } = open('btc', 'coin', { coin_withdrawal_new_url_enabled: true });
  fireEvent.press(screen.getByText('Withdraw'));
  expect(screen.getByText('Withdraw BTC')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('donate-to-username'));
  // Has to match what WithdrawCoinOptions builds, key by key, since the whole action is compared.
  const target = { payload: { coinCurrency: 'btc' }, query: { withdrawalType: 'donate_to_username' } };
  expect(moves).toHaveBeenCalledWith(stateGo({ type: 'root.withdrawalCoin', ...target }));
  expect(screen.queryByText('Withdraw BTC')).toBeNull();
});

test('who sends coins to saved addresses only is offered no other way', () => {
  const { store } = open('btc', 'coin', { coin_withdrawal_new_url_enabled: true });
  // The user arrives after the first render, and act lets the buttons draw again before the press.
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', withdrawal_whitelist_enabled: true })));
  fireEvent.press(screen.getByText('Withdraw'));
  expect(screen.getByTestId('withdraw-to-wallet')).toBeOnTheScreen();
  expect(screen.queryByTestId('donate-to-username')).toBeNull();
});

test('money moves only where its country has banks for it, and not for contestants', () => {
  // An empty country_fiat_deposits leaves no country with banks. The button can still be pressed,
  // so the proof is that nothing is dispatched.
  const { store, moves } = open('vnd', 'fiat', { country_fiat_deposits: {} });
  fireEvent.press(screen.getByText('Deposit'));
  expect(moves).not.toHaveBeenCalled();
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', investment_contest_enabled: true })));
  // The contest rule works differently from the one for banks: it turns the deposit button off,
  // while history stays usable.
  expect(screen.getByTestId('deposit-vnd')).toBeDisabled();
  expect(screen.getByTestId('history-vnd')).toBeEnabled();
});
