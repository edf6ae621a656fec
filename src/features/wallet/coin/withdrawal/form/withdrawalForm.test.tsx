/*
 * Drives the withdrawal form through its rendered view, with a scripted server behind it, and
 * checks what the user reads and what is posted. Each test starts with `open`, which sets the fees
 * and limits, prepares the answers and puts a user and a balance in the store. Tests then change
 * single answers or settings, so those lines have to come after `open` and before the step that
 * relies on them. Input goes through `type` and `press`, and `sent` reads the posted bodies back
 * from the server's list of requests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { takeEvery } from 'typed-redux-saga';
import { accountsFeature } from '@/core/accounts';
import { assignDailyRemainingQuota, assignNewAccount } from '@/core/accounts/actions';
import { saveActiveDomain } from '@/core/env';
import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '@/core/env/globals';
import { stateGo } from '@/core/location/actions';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { coinAccount, openWalletMarket } from '@/testing/wallet';
import { fetchSavedAddresses } from '../actions';
import { features } from '../screens';
import { withdrawalCreate } from '../slice';
import type { FirstChoices } from './useWithdrawalForm';
import { WithdrawalCreateView } from './WithdrawalCreateView';

const ofTron = 'TJRabPrwbZy45sbavfcjinPJC18kjpRTv8';
/**
 * Can be on tron alone, like `ofTron`, but isn't among the saved addresses, so the form can still
 * offer to save it.
 */
const other = 'TR7NHqjeKQxGTCi8q8ZY4pL8otSzgjLj6t';
const ofBitcoin = 'bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq';
/**
 * Can be on more than one usdt network, so the address alone doesn't settle which. The saved entry
 * with id 6 ties it to ethereum.
 */
const ofEthereum = '0x8617E340B3D01FA5F11F306F4090FD50E238070D';
const saved = { id: 5, address_name: 'Cold', coin_address: ofTron, destination_tag: '', coin_layer: 'tron' };

/**
 * Renders the form for one coin with a known balance. What `user` holds is spread last and so wins
 * over the defaults, for example to take away the verified phone number.
 */
function open(first: FirstChoices, balance = '412.5', user: object = {}) {
  // btc has one fee, usdt one for each network, so the usdt fee is open until a network is
  // settled. Without percentages the fee is simply subtracted: of 412.5 usdt, 411.5 can arrive
  // over tron. bsc starts out closed for usdt.
  openWalletMarket({
    withdraw_fees: { btc: '0.0005', usdt_tron: '1', usdt_ethereum: '3' },
    withdrawal_fee_percentages: {},
    layer_to_names: { tron: { chain_name: 'Tron', layer_name: 'TRC20' } },
    lucky_money_enabled: true,
    coin_restrictions: { withdrawal: { bsc: ['usdt'] } },
  });
  // Above the tron fee of 1 on purpose: a balance can cover the fee and still be too small to
  // send.
  COIN_CURRENCY_CONFIG.min_withdrawals = { usdt_tron: '3' };
  const { coinCurrency: coin } = first;
  server.answers('/api/v1/coin_accounts/me', coinAccount(coin, balance));
  server.answers(
    `/api/v1/settings/saved_addresses/${coin}`,
    coin === 'usdt'
      ? [
          { ...saved, coin_currency: coin },
          { ...saved, id: 6, coin_address: ofEthereum, coin_layer: 'ethereum', coin_currency: coin },
        ]
      : [],
  );
  // Ethereum is busy but open, unlike bsc above, which is closed: the first brings a warning, the
  // second can't be chosen.
  server.answers('/api/v1/network_congestions', { ethereum: ['usdt'] });
  server.answers('/api/v1/estimated_withdrawal_durations/coin', { durations: { 'usdt-tron': 'in 2 minutes' } });
  // The answer is held back a little, so that the request is still under way when a test does the
  // next thing. The id 42 comes back in the move to the confirmation.
  server.answers('/api/v1/coin_withdrawals', { id: 42 }, { method: 'POST', delay: 20 });
  const moves: unknown[] = [];
  // Records where the app wants to go, so a test can check the move without the next screen being
  // there.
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
  // Put straight into the store, so no test has to wait for the balance. The server answers with
  // the same account, and a later fetch changes nothing.
  act(() => {
    app.store.dispatch(setCurrentUser({ id: 3, username: 'linh', phone_number_verified: true, ...user }));
    app.store.dispatch(assignNewAccount({ account: coinAccount(coin, balance) }));
  });
  return { ...app, moves };
}

/**
 * The async `act` lets Formik's promises settle before the next line looks at the screen. What
 * hangs on a server answer or on the pause before a name is looked up still needs `waitFor` or
 * `findBy`.
 */
const type = (testID: string, text: string) => act(async () => fireEvent.changeText(screen.getByTestId(testID), text));
const press = (testID: string) => act(async () => fireEvent.press(screen.getByTestId(testID)));
/**
 * Compares the whole path, so looking up a receiver doesn't count as sending coins.
 */
const sent = (path = '/api/v1/coin_withdrawals') =>
  server.requests
    .filter(one => one.method === 'POST' && one.path === path)
    .map(({ body }) => {
      // The key of the request isn't known to the tests and would spoil an exact comparison. Some
      // bodies wrap their fields in `coin_withdrawal`, others are flat; both come out flat.
      const { request_key, ...sent } = body as Record<string, unknown>;
      return sent.coin_withdrawal ?? sent;
    });

test('coins leave once, after a last look at what arrives and what it costs, and wait for their confirmation', async () => {
  const { moves } = open({ coinCurrency: 'btc' }, '0.5');
  await type('coin_address', ofBitcoin);
  await type('coin-amount-input', '0.01');
  await press('btc-btn');
  // The three amounts are what arrives, the fee and what leaves the wallet: 0.01 + 0.0005 =
  // 0.0105.
  expect(screen.getByTestId('modal-dialog')).toHaveTextContent(/0\.01000000 BTC.*Fee:0\.00050000 BTC.*0\.01050000 BTC/);
  expect(sent()).toEqual([]);

  // Looked up once for both presses: the first one releases the form, and the sheet may be gone
  // before a second lookup.
  const confirm = screen.getByTestId('dialog-confirm');
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  await waitFor(() => expect(moves).toEqual([{ type: 'root.actionConfirmationConfirm', payload: { id: 42 } }]));
  // The list has to match as a whole, so a second withdrawal from the second press would fail
  // here.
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

test('"Max" leaves nothing behind, also when the address brings the fee later', async () => {
  open({ coinCurrency: 'usdt' });
  await press('max-btn');
  // No network is settled, so no fee is taken off yet and the whole balance counts as the most
  // that can be sent.
  expect(screen.getByTestId('coin-amount-input')).toHaveProp('value', '412.5');
  // The fee depends on the network, and with it the total.
  expect(screen.queryByTestId('withdrawal-fee-info')).toBeNull();
  expect(screen.queryByText('Leaves your wallet')).toBeNull();
  await press('usdt-btn');
  expect(screen.getByText("This can't be empty.")).toBeOnTheScreen();
  await act(async () => fireEvent(screen.getByTestId('coin_address'), 'focus')); // as the first fault it is entered at once
  expect(screen.getByText("This can't be empty.")).toBeOnTheScreen();
  expect(screen.getByText('Choose the network.')).toBeOnTheScreen();

  // This address can be on tron alone, which settles the network and the fee of 1 without a
  // choice.
  await type('coin_address', other);
  expect(screen.getByTestId('network-auto-match-notice')).toBeOnTheScreen();
  // The amount was exactly the old maximum, so it follows the new one: 412.5 - 1 = 411.5. The
  // change comes from an effect after the render, hence the wait. An amount typed by hand that
  // differs from the maximum would stay.
  await waitFor(() => expect(screen.getByTestId('coin-amount-input')).toHaveProp('value', '411.5'));
  expect(screen.getByText('in 2 minutes')).toBeOnTheScreen();
  await press('usdt-btn');
  await press('dialog-confirm');
  await waitFor(() => expect(sent()).toMatchObject([{ coin_amount: '411.5', withdrawal_fee: 1, coin_layer: 'tron' }]));
});

test('who closes the last look has the form back, and sends what it says then', async () => {
  open({ coinCurrency: 'btc' }, '0.5');
  await type('coin_address', ofBitcoin);
  await type('coin-amount-input', '0.01');
  await press('btc-btn');
  // Closing has to end Formik's submitting state as well as the sheet, or the form would stay
  // busy.
  await press('dialog-close');
  await type('coin-amount-input', '0.02');
  await press('btc-btn');
  // Set after the sheet has opened, but before the press that posts.
  server.refuses('/api/v1/coin_withdrawals', 'Not now.', { method: 'POST' });
  await press('dialog-confirm');
  await waitFor(() => expect(sent()).toMatchObject([{ coin_amount: '0.02' }]));
  // Refused: nothing has to be typed again.
  await waitFor(() => expect(screen.getByTestId('btc-btn')).toBeEnabled());
  expect(screen.getByTestId('coin-amount-input')).toHaveProp('value', '0.02');
  expect(screen.getByLabelText(ofBitcoin)).toBeOnTheScreen();
});

// In order: the words for the title, the way of sending, the field, what is typed and the
// receiver's part of the body. " Chidi" covers the tidying: blanks go and capitals become small.
// One field takes a username or an email, and the body has a different key for each.
test.each<[string, FirstChoices['withdrawalType'], string, string, object]>([
  ['another user', 'donate_to_username', 'receiver_username', ' Chidi', { receiver_username: 'chidi' }],
  ['a username', 'lucky_money', 'receiver_username_or_email', 'chidi', { receiver_username: 'chidi', message: '' }],
  [
    'an email',
    'lucky_money',
    'receiver_username_or_email',
    'chidi@example.com',
    { receiver_email: 'chidi@example.com', message: '' },
  ],
])('coins for %s cost nothing and need no network', async (_, withdrawalType, field, receiver, to) => {
  open({ coinCurrency: 'usdt', withdrawalType });
  // The name has to be found: a `null` from this check would be a fault and keep the sheet closed.
  server.answers('/api/v1/coin_withdrawals/check_receiver', { username: 'chidi' });
  const path = `/api/v1/${withdrawalType === 'lucky_money' ? 'coin_gifts' : 'coin_withdrawals'}`;
  server.answers(path, {}, { method: 'POST' });
  await type(field, receiver);
  // These ways are free, so the maximum is the full 412.5, with no network to wait for.
  await press('max-btn');
  await press('usdt-btn');
  expect(screen.getByTestId('modal-dialog')).toHaveTextContent(/Fee:free/);
  expect(screen.queryByTestId('saved-coin-layer')).toBeNull();
  await press('dialog-confirm');
  const coins = { coin_currency: 'usdt', coin_amount: '412.5', withdrawal_fee: 0, withdrawal_type: withdrawalType };
  await waitFor(() => expect(sent(path)).toEqual([{ ...coins, ...to }]));
  // The next ones begin with an empty form.
  await waitFor(() => expect(screen.getByTestId('coin-amount-input')).toHaveProp('value', ''));
});

test('nobody sends to a name that no one has', async () => {
  // A username without a way of sending, as from a scanned code, opens the form on sending to a
  // username.
  open({ coinCurrency: 'usdt', username: 'chidii' });
  server.answers('/api/v1/coin_withdrawals/check_receiver', { username: null });
  await type('coin-amount-input', '5');
  // The lookup starts only after a pause of 500 ms. Until its answer is there the receiver is
  // merely unknown, which isn't a fault, so pressing earlier could open the sheet.
  await waitFor(() => expect(server.requests.some(({ path }) => path.includes('receiver_username=chidii'))).toBe(true));
  await press('usdt-btn');
  expect(await screen.findByText(/No one has this username/)).toBeOnTheScreen();
  expect(screen.queryByTestId('modal-dialog')).toBeNull();
});

test('an address that is no longer the pasted one is told, and a mistyped one goes nowhere', async () => {
  open({ coinCurrency: 'btc' }, '0.5');
  await type('coin_address', ofBitcoin);
  await type('coin-amount-input', '0.01');
  // One character differs. The checksum in a bech32 address catches that, so the form can tell
  // that it is no BTC address.
  const changed = ofBitcoin.replace('ar0', 'ar9');
  // Once filled in, the address is shown as a whole; pressing it brings the input back.
  fireEvent.press(screen.getByTestId('whole-address'));
  await type('coin_address', changed);
  expect(screen.getByTestId('not-as-pasted')).toBeOnTheScreen();
  fireEvent(screen.getByTestId('coin_address'), 'blur');
  await press('btc-btn');
  expect(screen.getByText(/can't send BTC to this address/)).toBeOnTheScreen();
  expect(screen.queryByTestId('modal-dialog')).toBeNull();

  await act(async () => fireEvent.press(screen.getByText('Use this one')));
  expect(screen.queryByTestId('not-as-pasted')).toBeNull();
  expect(screen.getByLabelText(ofBitcoin)).toBeOnTheScreen();
});

test('who takes the pasted address back keeps its tag', async () => {
  const ofRipple = 'rHb9CJAWyB4rj91VRWn96DkukG4bwdtyTh';
  open({ coinCurrency: 'xrp' }, '50');
  await type('coin_address', ofRipple);
  await act(async () => fireEvent.changeText(screen.getByLabelText('Destination tag'), '12345'));
  fireEvent.press(screen.getByTestId('whole-address'));
  // One letter too many, as from a slip while editing. The tag must outlast this, because it
  // belongs to the pasted address that is taken back next.
  await type('coin_address', `${ofRipple}x`);
  await act(async () => fireEvent.press(screen.getByText('Use this one')));
  expect(screen.getByTestId('coin_address')).toHaveProp('value', ofRipple);
  expect(screen.getByLabelText('Destination tag')).toHaveProp('value', '12345');

  // Another address has another tag, or none.
  await type('coin_address', 'rPT1Sjq2YGrBMTttX4GZHjKu9dyfzbpAYe');
  expect(screen.getByLabelText('Destination tag')).toHaveProp('value', '');
  // Filled in again so that the empty tag checked below comes from clearing the address, not from
  // the change before it.
  await act(async () => fireEvent.changeText(screen.getByLabelText('Destination tag'), '77'));
  expect(screen.getByLabelText('Destination tag')).toHaveProp('value', '77');
  await type('coin_address', '');
  expect(screen.getByLabelText('Destination tag')).toHaveProp('value', '');
});

test('saved addresses that did not come can be asked for again', async () => {
  // With the whitelist on, the form shows the saved addresses in place of the input, and so also
  // what went wrong while loading them.
  const { store } = open({ coinCurrency: 'btc' }, '0.5', { withdrawal_whitelist_enabled: true });
  const path = '/api/v1/settings/saved_addresses/btc';
  server.refuses(path, 'Closed for an hour.');
  act(() => void store.dispatch(fetchSavedAddresses({ coin_currency: 'btc' })));
  expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();
  // A failed fetch must not read like an empty list: the user may well have saved addresses.
  expect(screen.queryByText(/^You haven't saved an address/)).toBeNull();
  // btc goes without a network here, so the `tron` of the shared entry is replaced by null.
  server.answers(path, [{ ...saved, coin_currency: 'btc', coin_address: ofBitcoin, coin_layer: null }]);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByTestId('saved-5')).toBeOnTheScreen();
});

test('who lets coins go to saved addresses only chooses among those', async () => {
  open({ coinCurrency: 'usdt' }, '412.5', { withdrawal_whitelist_enabled: true });
  expect(screen.queryByTestId('coin_address')).toBeNull();
  // Nobody reads that they saved none while they are still to come.
  expect(screen.queryByText(/^You haven't saved an address/)).toBeNull();
  await act(async () => fireEvent.press(await screen.findByTestId('saved-5')));
  expect(screen.getByTestId('saved-coin-address')).toBeOnTheScreen();
  // Put together from the key of the network and the two names that `open` gives it in
  // `layer_to_names`.
  expect(screen.getByTestId('saved-coin-layer')).toHaveTextContent('TRON Tron (TRC20)');
  await type('coin-amount-input', '10');
  await press('usdt-btn');
  await press('dialog-confirm');
  // The network comes from the saved entry; nobody chose one in this test.
  await waitFor(() => expect(sent()).toMatchObject([{ coin_address: ofTron, coin_layer: 'tron' }]));
});

test('an address is saved along with the withdrawal, for a code', async () => {
  open({ coinCurrency: 'usdt' }, '412.5', { authenticator_enabled: true });
  const path = '/api/v1/settings/saved_addresses';
  server.answers(path, { success: true }, { method: 'POST' });
  await type('coin_address', other);
  await type('coin-amount-input', '10');
  await press('save-address');
  await type('address_name', 'Minh');
  await press('usdt-btn');
  await press('dialog-confirm');
  expect(sent()).toEqual([]); // the code is missing
  await type('authy-code', '123456');
  await press('dialog-confirm');
  const address = { coin_address: other, coin_layer: 'tron', address_name: 'Minh', authy_code: '123456' };
  await waitFor(() => expect(sent(path)).toMatchObject([{ ...address, coin_currency: 'usdt' }]));
  // The confirm without a code sent nothing, and the one with a code posts the withdrawal and the
  // address together. So there is one withdrawal, not two.
  expect(sent()).toHaveLength(1);
});

test('a busy network is told when it is chosen, and over a closed one nothing goes', async () => {
  open({ coinCurrency: 'usdt' });
  await type('coin_address', '0x52908400098527886E0F7030069857D2E4169EE7');
  await type('coin-amount-input', '10');
  // It can be on two networks: nobody guesses.
  expect(screen.getByTestId('network-manual-match-required')).toBeOnTheScreen();
  await press('usdt-btn');
  expect(screen.getByText('Choose the network.')).toBeOnTheScreen();
  // The keyboard submits without the button, so this way in has to be stopped by the same faults.
  await act(async () => fireEvent(screen.getByTestId('coin-amount-input'), 'submitEditing'));
  expect(screen.queryByTestId('modal-dialog')).toBeNull();

  fireEvent.press(screen.getByTestId('network-field'));
  // Closed through `coin_restrictions`, yet still in the list.
  expect(await screen.findByTestId('network-bsc')).toBeDisabled();
  await act(async () => fireEvent.press(screen.getByTestId('network-ethereum')));
  expect(screen.getByTestId('network-congestion-warning-dialog')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Got it' }));
  expect(screen.getByTestId('network-congestion-warning')).toBeOnTheScreen();
  // Congestion warns but doesn't block: with the network chosen, the coins can go.
  expect(screen.getByTestId('usdt-btn')).toBeEnabled();
});

test('whoever has an address on a closed network is not sent to another one, where the coins could be lost', async () => {
  open({ coinCurrency: 'usdt' });
  // Replaces the restrictions from `open`, so bsc is open again and tron is the one that is
  // closed.
  SERVER_ENV.coin_restrictions = { withdrawal: { tron: ['usdt'] } };
  await type('coin_address', ofTron);
  // The address still names tron although tron is closed. Were closed networks left out of the
  // matching, the form might ask for another one.
  expect(screen.getByText("You can't withdraw USDT (TRON) right now. Try again later.")).toBeOnTheScreen();
  expect(screen.getByTestId('usdt-btn')).toBeDisabled();
});

test('nor is anybody asked to choose a network where all that the address can be on are closed', async () => {
  open({ coinCurrency: 'usdt' });
  SERVER_ENV.coin_restrictions = { withdrawal: { ethereum: ['usdt'], bsc: ['usdt'] } };
  await type('coin_address', '0x52908400098527886E0F7030069857D2E4169EE7');
  await type('coin-amount-input', '10');
  await press('usdt-btn');
  // Two networks fit and both are closed, so the message names both. Asking for a choice would
  // lead nowhere.
  expect(screen.getByText(/^You can't withdraw USDT \(ETHEREUM.+BSC\) right now/)).toBeOnTheScreen();
  expect(screen.queryByText(/^Choose the network( for|\.)/)).toBeNull();
});

test('an address is the saved one once it goes over the same network, and the next one brings no network along', async () => {
  open({ coinCurrency: 'usdt' });
  // The form recognises a saved address only from the loaded list, so that request has to be out
  // first.
  await waitFor(() => expect(server.requests.some(({ path }) => path.includes('saved_addresses'))).toBe(true));
  await type('coin_address', ofEthereum);
  fireEvent.press(screen.getByTestId('network-field'));
  await act(async () => fireEvent.press(await screen.findByTestId('network-ethereum')));
  // The address alone fits two networks and is taken for the saved one only now that the chosen
  // network is the saved one too.
  expect(screen.getByTestId('saved-coin-layer')).toHaveTextContent('ETHEREUM');
  expect(screen.getByTestId('usdt-btn')).toBeEnabled();

  await act(async () => fireEvent.press(screen.getByText('Other address')));
  // This address can be on ethereum as well, so a choice left over from before would be accepted
  // silently. Being asked again shows that the choice was dropped.
  await type('coin_address', '0x52908400098527886E0F7030069857D2E4169EE7');
  expect(screen.getByTestId('network-manual-match-required')).toBeOnTheScreen();
});

test('when the fee has changed, the form shows the new one, and all stays all', async () => {
  open({ coinCurrency: 'btc' }, '0.5');
  await saveActiveDomain('https://exchange.test');
  // Everything but the fee stays as it was, so what changes on the form comes from the fee: 0.0005
  // becomes 0.001.
  const env = { ...SERVER_ENV, withdraw_fees: { btc: '0.001' } };
  server.answers('/frontend-api/betakiro/env-config', { serverEnv: env, coinCurrencyConfig: COIN_CURRENCY_CONFIG });
  // The code, not the message, tells the app that its fees are out of date and have to be fetched
  // again.
  server.refuses('/api/v1/coin_withdrawals', 'The fee is now 0.001 BTC.', {
    method: 'POST',
    error_code: 'fee_changed',
  });
  await type('coin_address', ofBitcoin);
  await press('max-btn');
  await press('btc-btn');
  await press('dialog-confirm');
  await waitFor(() => expect(screen.getByTestId('withdrawal-fee-info')).toHaveTextContent(/0\.00100000/));
  // "Max" gave 0.5 - 0.0005 = 0.4995. Neither the network nor the way of sending has changed, so
  // the new fee alone has to move the amount to 0.5 - 0.001 = 0.499.
  await waitFor(() => expect(screen.getByTestId('coin-amount-input')).toHaveProp('value', '0.499'));
});

test('who comes back from the confirmation finds the way of sending that they used', async () => {
  const { store, rerender } = open({ coinCurrency: 'usdt', withdrawalType: 'donate_to_username' });
  server.answers('/api/v1/coin_withdrawals/check_receiver', { username: 'chidi' });
  await type('receiver_username', 'chidi');
  await press('max-btn');
  await press('usdt-btn');
  await press('dialog-confirm');
  await waitFor(() => expect(withdrawalCreate.select(store.getState()).loading).toBe(false));
  // The way of sending is read from the store when the form mounts. Another `key` forces a new
  // mount; a plain rerender would keep the old state and prove nothing.
  const comeBack = (coin: string) =>
    rerender(
      <Provider store={store}>
        <WithdrawalCreateView key={coin} coinCurrency={coin} />
      </Provider>,
    );
  // The remembered way belongs to usdt, so btc opens on its default, sending to an address.
  comeBack('btc');
  expect(screen.queryByTestId('receiver_username')).toBeNull();
  comeBack('usdt');
  expect(screen.getByTestId('receiver_username')).toBeOnTheScreen();
});

test('another way of sending keeps what was typed, and all stays all', async () => {
  open({ coinCurrency: 'btc' }, '0.5');
  await press('max-btn');
  expect(screen.getByTestId('coin-amount-input')).toHaveProp('value', '0.4995');
  await act(async () => fireEvent.press(screen.getByRole('tab', { name: 'To a Vantorix user' })));
  // Sending to a user costs nothing, so the maximum rises from 0.4995 to the full 0.5 and the
  // amount goes with it.
  await waitFor(() => expect(screen.getByTestId('coin-amount-input')).toHaveProp('value', '0.5'));
  await press('lucky_money');
  // The name that `open` gives the user. It is compared with the user's own, so no lookup has to
  // come back first.
  await type('receiver_username_or_email', 'linh');
  await press('btc-btn');
  expect(screen.getByText(/That's you/)).toBeOnTheScreen();
});

test('what keeps coins in the wallet is said before anything is filled in, or beside it', async () => {
  const { store } = open({ coinCurrency: 'usdt' }, '412.5', { phone_number_verified: false });
  expect(await screen.findByText(/^You need it to send coins/)).toBeOnTheScreen();
  await type('coin_address', ofTron);
  // Just over the quota of 150 set below, and well within the balance.
  await type('coin-amount-input', '150.01');
  expect(screen.getByTestId('usdt-btn')).toBeDisabled();

  const dailyRemainingQuota = { coin_currency: 'usdt', currency: 'USD', amount: '150' };
  act(() => {
    store.dispatch(setCurrentUser({ id: 3, username: 'linh', phone_number_verified: true }));
    // The quota is in USD and the amount in usdt; the values here are close enough to the limit to
    // tell 150.01 from 150.
    store.dispatch(assignDailyRemainingQuota({ dailyRemainingQuota }));
  });
  expect(screen.queryByText(/^You need it to send coins/)).toBeNull();
  await press('usdt-btn');
  expect(await screen.findByText(/you can still send coins worth 150.00 USD/)).toBeOnTheScreen();
  // The wallet has enough for 411.5, which the limit would refuse next.
  await type('coin-amount-input', '500');
  expect(await screen.findByText(/you can still send coins worth 150.00 USD/)).toBeOnTheScreen();
  // The network takes no less than 3 USDT.
  act(
    () =>
      void store.dispatch(assignDailyRemainingQuota({ dailyRemainingQuota: { ...dailyRemainingQuota, amount: '2' } })),
  );
  // Now the quota of 2 lies below the minimum of 3, so no amount could pass. The message has to
  // give both limits, or the user would try a smaller amount in vain.
  await type('coin-amount-input', '2');
  expect(await screen.findByText(/coins worth 2.00 USD\. The least you can withdraw is 3 USDT/)).toBeOnTheScreen();
  act(() => void store.dispatch(assignDailyRemainingQuota({ dailyRemainingQuota })));
  // Exactly the quota: the limit itself may still be sent.
  await type('coin-amount-input', '150');
  await press('usdt-btn');
  expect(screen.getByTestId('modal-dialog')).toBeOnTheScreen();
});

// The fee of 1 decides these cases. Of 1 nothing is left to arrive; of 3.5 at most 2.5 is, which
// is below the minimum of 3. Typing 2 is too little and 100 too much, but both get the same
// answer, since advice to go up or down would end in the next refusal.
test.each([
  ['1', '2'],
  ['3.5', '2'],
  ['3.5', '100'],
])('who has %s and types %s is not sent to an amount that cannot leave either', async (balance, amount) => {
  open({ coinCurrency: 'usdt' }, balance);
  await type('coin_address', ofTron);
  await type('coin-amount-input', amount);
  await press('usdt-btn');
  const words =
    balance === '1' ? "You don't have enough USDT available." : /^You can send up to 2.50 USDT. The least .* is 3 USDT/;
  expect(await screen.findByText(words)).toBeOnTheScreen();
});

// A destination tag is an unsigned 32-bit number, so 4294967295 is the last one that can exist and
// the next is already wrong. "12a" isn't a number at all.
test.each([
  ['4294967295', false],
  ['4294967296', true],
  ['12a', true],
])('the tag %s can be none: %s', async (tag, isWrong) => {
  open({ coinCurrency: 'xrp' }, '50');
  await type('coin_address', 'rHb9CJAWyB4rj91VRWn96DkukG4bwdtyTh');
  await type('coin-amount-input', '5');
  await act(async () => fireEvent.changeText(screen.getByLabelText('Destination tag'), tag));
  await press('xrp-btn');
  expect(screen.queryAllByText(/^This tag can't exist/)).toHaveLength(isWrong ? 1 : 0);
});
