/*
 * Runs the deposit screen with its real slices and routines against a test server, mostly to prove
 * that no wrong address is ever on show. `answers` sets what the account request returns, `open`
 * renders the screen for a logged-in user, `load` asks for an account once more, and `shown` reads
 * the address on the screen. Most tests go through these in that order, because the screen asks
 * for its account as soon as it is open.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { accountsFeature } from '@/core/accounts';
import type { DepositAddress } from '@/core/accounts/records';
import { updateServerEnvAction } from '@/core/env';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { rootSlice } from '@/core/env/rootSlice';
import { locationSlice } from '@/core/location';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import * as toast from '@/core/toast';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { coinAccount, openWalletMarket } from '@/testing/wallet';
import { coinDepositFeature } from '../../dashboard/histories/coin-deposits/feature';
import { fetchCoinAccount } from './actions';
import { CoinDepositScreen } from './CoinDepositScreen';
import { depositAddressFeature } from './feature';

const onTron = 'TJRabPrwbZy45sbavfcjinPJC18kjpRTv8';
const onEthereum = '0x52908400098527886E0F7030069857D2E4169EE7';
const ofBitcoin = 'bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq';
const message = 'Deposits take an hour today.';

/**
 * The tests call this again for the same coin to change what the next question gets. With a delay
 * the answer comes late, so that a newer one can overtake it.
 */
const answers = (coin: string, addresses: DepositAddress[], delay = 0) => {
  const account = coinAccount(coin, '1', { address_with_type_arr: addresses });
  server.answers(`/api/v1/coin_accounts/me?coin_currency=${coin}`, account, { delay });
};

/**
 * The settings are spread last and can replace the network names. `load` takes any coin, not just
 * the one on the screen.
 */
function open(coin: string, settings: object = {}) {
  const layer_to_names = { tron: { chain_name: 'Tron' }, ethereum: { chain_name: 'Ethereum' } };
  openWalletMarket({ layer_to_names, ...settings });
  const features = [
    sessionFeature,
    accountsFeature,
    depositAddressFeature,
    coinDepositFeature,
    { slices: [locationSlice, rootSlice] },
  ];
  const { store } = renderApp(<CoinDepositScreen currency={coin} />, ...features);
  // The load routine drops an account whose user_id isn't that of the current user, so without a
  // login no address would appear.
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  const load = async (coinCurrency: string) => {
    const before = server.requests.length;
    act(() => void store.dispatch(fetchCoinAccount({ coinCurrency })));
    // Waits for the request to go out before waiting for its answer.
    await waitFor(() => expect(server.requests.length).toBeGreaterThan(before));
    // Time for a prompt answer to pass through routine and slice to the screen; one delayed by 100
    // is still under way after it.
    await act(() => new Promise(resolve => setTimeout(resolve, 20)));
  };
  return { store, load };
}
/**
 * Undefined when no address is on show. The pattern covers the beginnings of the Tron, Ethereum
 * and Bitcoin addresses used here, and passes over other images.
 */
const shown = () => screen.queryByRole('img', { name: /^(T|0x|bc1)/ })?.props['aria-label'];

test('each network shows its own address, also when the list comes again', async () => {
  answers('usdt', [
    { type: 'tron', address: onTron },
    { type: 'ethereum', address: onEthereum, message },
  ]);
  const { load } = open('usdt');
  await waitFor(() => expect(shown()).toBe(onTron));
  expect(screen.getByText('Your USDT address on Tron')).toBeOnTheScreen();
  // The message belongs to the ethereum entry and must not appear under the tron address.
  expect(screen.queryByText(message)).toBeNull();

  fireEvent.press(screen.getByTestId('network-field'));
  fireEvent.press(await screen.findByTestId('network-ethereum'));
  // The list that comes again still begins with tron, yet the reader's choice of ethereum has to
  // outlast it.
  await load('usdt');
  expect(shown()).toBe(onEthereum);
  expect(screen.getByText(message)).toBeOnTheScreen();
});

test('a notice of the operator is there as soon as it is published', async () => {
  answers('btc', []);
  const { store } = open('btc');
  expect(screen.queryByTestId('wallet-coin-deposit-messages')).toBeNull();
  const notice = { id: 1, place: 'wallet_coin_deposit' as const, bootstrap_class: 'warning', message };
  // Published while the screen is open: the notice has to appear without a reload.
  act(() => void store.dispatch(updateServerEnvAction({ notice_msgs: [notice] })));
  expect(await screen.findByText(message)).toBeOnTheScreen();
});

test('no coin ever shows the address of another one, whoever loads it', async () => {
  answers('btc', [{ type: 'btc', address: ofBitcoin }]);
  // Both entries have the type 'btc', so a match by type alone would put the eth address on the
  // btc screen.
  answers('eth', [{ type: 'btc', address: onEthereum }]);
  const { load } = open('btc');
  await waitFor(() => expect(shown()).toBe(ofBitcoin));
  await load('eth');
  // No address for the moment is right here; the one just loaded would lose coins.
  expect(shown()).toBeUndefined();
  await load('btc');
  expect(shown()).toBe(ofBitcoin);
});

test('who logs in as somebody else in another tab does not see their address here', async () => {
  answers('btc', [{ type: 'btc', address: ofBitcoin }]);
  const { load } = open('btc');
  await waitFor(() => expect(shown()).toBe(ofBitcoin));
  // User 4 owns this account while the store still holds user 3, so the routine returns before it
  // stores anything.
  const ofOther = coinAccount('btc', '1', {
    user_id: 4,
    address_with_type_arr: [{ type: 'btc', address: 'bc1q-other' }],
  });
  server.answers('/api/v1/coin_accounts/me?coin_currency=btc', ofOther);
  await load('btc');
  expect(shown()).toBe(ofBitcoin);
});

test('a new address takes the place of the old one, and a late answer does not bring that back', async () => {
  answers('btc', [{ type: 'btc', address: 'bc1q-old' }]);
  const { load } = open('btc');
  await waitFor(() => expect(shown()).toBe('bc1q-old'));
  // This old address is asked for first but answered last. If that question is number 2 and the
  // one after the new address number 3, newestAnswer is already 3 when 2 is answered, and 2 < 3
  // drops it.
  answers('btc', [{ type: 'btc', address: 'bc1q-old' }], 100);
  await load('btc');

  // The body has to be truthy, as askForAddress asks for the account again only then.
  server.answers('/api/v1/coin_accounts/regenerate', true, { method: 'POST' });
  answers('btc', [{ type: 'btc', address: ofBitcoin }]);
  fireEvent.press(screen.getByRole('button', { name: 'New address' }));
  await waitFor(() => expect(shown()).toBe(ofBitcoin));
  const { body } = server.requests.find(({ method }) => method === 'POST') ?? {};
  expect(body).toEqual({ coin_currency: 'btc', address_type: 'btc' });
  // Outlasts the delay of 100, so the late answer has come by the time of the last check.
  await act(() => new Promise(resolve => setTimeout(resolve, 120)));
  expect(shown()).toBe(ofBitcoin);
});

// The second column just completes the title. In coin_restrictions a plain list under `deposit`
// closes the coin on all networks, while 'kovra' has to be closed without any setting.
test.each([
  ['usdt', 'is closed as a whole', { coin_restrictions: { deposit: ['usdt'] } }],
  ['kovra', 'never comes from outside', {}],
])('%s, which %s, leads neither to another network nor to a new address', async (coin, _, settings) => {
  answers(coin, []);
  open(coin, settings);
  expect(await screen.findByText(/^You can't deposit \w+ right now/)).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Create address' })).toBeNull();
});

test('where the user has no address yet they can ask for one, and a closed network gives none', async () => {
  answers('usdt', [{ type: 'tron', address: onTron }]);
  // Keyed by network, the restriction closes usdt on tron alone, so the text has to point to
  // another network.
  open('usdt', { coin_restrictions: { deposit: { tron: ['usdt'] } } });
  expect(await screen.findByText(/^This network isn't available/)).toBeOnTheScreen();
  // The account does hold a tron address; that the network is closed goes before it.
  expect(shown()).toBeUndefined();

  fireEvent.press(screen.getByTestId('network-field'));
  fireEvent.press(await screen.findByTestId('network-ethereum'));
  const path = '/api/v1/coin_accounts/generate_coin_address_for_current_deposit_account';
  server.answers(path, true, { method: 'POST' });
  // Set before the press, because the account is asked for again as soon as the POST succeeds.
  answers('usdt', [{ type: 'ethereum', address: onEthereum }]);
  fireEvent.press(screen.getByRole('button', { name: 'Create address' }));
  await waitFor(() => expect(shown()).toBe(onEthereum));
});

test('who asks for an address and gets none is told why', async () => {
  // Replaced by an empty function, so the test sees the text handed over and no toast is shown.
  const told = jest.spyOn(toast, 'noticeError').mockImplementation();
  answers('btc', []);
  const path = '/api/v1/coin_accounts/generate_coin_address_for_current_deposit_account';
  // The server's own words have to reach the reader, by way of failureOf and noticeError.
  server.refuses(path, 'Only one a day.', { method: 'POST' });
  open('btc');
  fireEvent.press(await screen.findByRole('button', { name: 'Create address' }));
  await waitFor(() => expect(told).toHaveBeenCalledWith('Only one a day.'));
});

test('who waits beside their address sees the coins come, and nothing of older ones', async () => {
  answers('usdt', [{ type: 'tron', address: onTron }]);
  const now = Math.floor(Date.now() / 1000);
  // The amount equals the id, so '25 USDT' on the screen can only be deposit 25.
  const deposit = (id: number, status: string, at: number) => ({
    ...{ id, status, coin_currency: 'usdt', coin_address: onTron, coin_amount: `${id}`, created_at_timestamp: at },
  });
  // Expected on screen are 25, 24 and 3. Left out are 26, which is being refunded, 2, which is
  // below the minimum of 4, and 7, whose timestamp of 9 seconds is long before the page was
  // opened. Deposit 3 is below the minimum as well, but a rejection is told all the same.
  const coin_deposits = [
    deposit(26, 'refunding', now + 6), // on its way back
    deposit(25, 'pending', now + 5),
    deposit(24, 'processed', now + 4),
    deposit(3, 'illegal', now + 3),
    deposit(2, 'pending', now + 2), // too little to be credited
    deposit(7, 'processed', 9),
  ];
  server.answers('/api/v1/coin_deposits', { coin_deposits, meta: { current_page: 1 } });
  open('usdt');
  COIN_CURRENCY_CONFIG.min_deposits = { usdt_tron: '4' };
  expect(await screen.findByText(/^25 USDT is on its way/)).toBeOnTheScreen();
  expect(screen.getByText('24 USDT has arrived in your wallet.')).toBeOnTheScreen();
  expect(screen.getByText('3 USDT: Rejected')).toBeOnTheScreen();
  expect(screen.queryByText(/^(2|7|26) USDT/)).toBeNull();
});
