/*
 * Drives the whole withdrawal form against a stubbed server, from typing an address and an amount
 * to the move to the confirmation page. A test calls open to prepare settings, answers, user and
 * account, then acts through type and press. What comes out is read in two places: the POST bodies
 * that sent collects, and the location payloads that a saga pushes into moves. The answers have to
 * be set before rendering, as the form may ask for them once it mounts.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { accountsFeature } from '@/core/accounts';
import { assignNewAccount } from '@/core/accounts/actions';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { stateGo } from '@/core/location/actions';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { coinAccount, openWalletMarket } from '@/testing/wallet';
import { features } from '../screens';
import type { FirstChoices } from './useWithdrawalForm';
import { WithdrawalCreateView } from './WithdrawalCreateView';

const ofTron = 'TJRabPrwbZy45sbavfcjinPJC18kjpRTv8';
const ofBitcoin = 'bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq';
const saved = { id: 5, address_name: 'Cold', coin_address: ofTron, destination_tag: '', coin_layer: 'tron' };

function open(first: FirstChoices, balance = '412.5', user: object = {}) {
  openWalletMarket({
    withdraw_fees: { btc: '0.0005', usdt_tron: '1', usdt_ethereum: '3' },
    withdrawal_fee_percentages: {},
    layer_to_names: { tron: { chain_name: 'Tron', layer_name: 'TRC20' } },
    lucky_money_enabled: true,
  });
  // This writes to a shared module object, so the minimum stays in place after the test until
  // something assigns it again.
  COIN_CURRENCY_CONFIG.min_withdrawals = { usdt_tron: '3' };
  const { coinCurrency: coin } = first;
  server.answers('/api/v1/coin_accounts/me', coinAccount(coin, balance));
  // Only usdt has a saved address; for btc the list is empty, so the address has to be typed.
  server.answers(
    `/api/v1/settings/saved_addresses/${coin}`,
    coin === 'usdt' ? [{ ...saved, coin_currency: coin }] : [],
  );
  server.answers('/api/v1/network_congestions', { ethereum: ['usdt'] });
  server.answers('/api/v1/estimated_withdrawal_durations/coin', { durations: { 'usdt-tron': 'in 2 minutes' } });
  // The delay keeps the first request open while a second press arrives. The id 42 comes back in
  // the payload of the confirmation page.
  server.answers('/api/v1/coin_withdrawals', { id: 42 }, { method: 'POST', delay: 20 });
  const moves: unknown[] = [];
  // Pushes into the same array that open returns, so a test that took moves at the start sees
  // later entries too.
  function* watchMoves() {
    yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
  }
  const app = renderApp(
    <WithdrawalCreateView {...first} />,
    { slices: [], routines: { watchMoves } },
    sessionFeature,
    accountsFeature,
    ...(features ?? []),
  );
  act(() => {
    app.store.dispatch(setCurrentUser({ id: 3, username: 'linh', ...user }));
    app.store.dispatch(assignNewAccount({ account: coinAccount(coin, balance) }));
  });
  return { ...app, moves };
}

/**
 * The async act lets promise work that the change sets off settle before the next step.
 */
const type = (testID: string, text: string) => act(async () => fireEvent.changeText(screen.getByTestId(testID), text));
const press = (testID: string) => act(async () => fireEvent.press(screen.getByTestId(testID)));
const sent = (path = '/api/v1/coin_withdrawals') =>
  server.requests
    .filter(one => one.method === 'POST' && one.path === path)
    .map(({ body }) => {
      // The request_key is left out of the comparison; the rest is taken from coin_withdrawal when
      // the body wraps it, otherwise from the body itself.
      const { request_key, ...sent } = body as Record<string, unknown>;
      return sent.coin_withdrawal ?? sent;
    });

test('coins leave once, after a last look at what arrives and what it costs, and wait for their confirmation', async () => {
  const { moves } = open({ coinCurrency: 'btc' }, '0.5');
  await type('coin_address', ofBitcoin);
  await type('coin-amount-input', '0.01');
  await press('btc-btn');
  // The last figure is the sum that leaves the account: 0.01 + 0.0005 = 0.0105.
  expect(screen.getByTestId('modal-dialog')).toHaveTextContent(/0\.01000000 BTC.*Fee:0\.00050000 BTC.*0\.01050000 BTC/);
  expect(sent()).toEqual([]);

  // Both presses go to the one element found here, with no await between them, so the second comes
  // before the first request is answered. A single entry in sent shows that it started no other
  // withdrawal.
  const confirm = screen.getByTestId('dialog-confirm');
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  await waitFor(() => expect(moves).toEqual([{ type: 'root.actionConfirmationConfirm', payload: { id: 42 } }]));
  expect(sent()).toEqual([
    {
      withdrawal_type: 'withdraw_to_wallet',
      coin_currency: 'btc',
      coin_amount: '0.01',
      coin_address: ofBitcoin,
      destination_tag: '',
      withdrawal_fee: 0.0005,
    },
  ]);
});
