/*
 * Drives the whole wallets page against a fake server: real features, real store, and checks on
 * what the screen shows. A test first sets what the server answers, then calls open, which renders
 * the page and signs a user in; later answers are what the next load finds. From there it presses,
 * types, or dispatches as the socket and session would, and waits for the rows or the total to
 * follow. The last cases check chosenWallet by itself, without a page.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { accountsFeature } from '@/core/accounts';
import { HIDE_BALANCE_STRING } from '@/core/amounts';
import { locationSlice } from '@/core/location';
import { EventPool, handleExchangeRateUpdate } from '@/core/market';
import { marketFeature } from '@/core/market/feature';
import { logOut, setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { coinAccount, fiatAccount, openWalletMarket, rates } from '@/testing/wallet';
import { followBalances, unfollowBalances } from '../actions';
import { features as pageFeatures } from '.';
import { chosenWallet } from './chosenWallet';
import { WalletsPage } from './WalletsPage';

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

/**
 * Unless a test says otherwise the user owns 25,000,000 dong, which is 1,000 dollars at the test
 * rates. Pass an empty list for a user without money accounts.
 */
const answers = (coins: object[], fiats: object[] = [fiatAccount('25000000')]) => {
  server.answers('/api/v1/users/coin_accounts', coins);
  server.answers('/api/v1/fiat_accounts', { fiat_accounts: fiats });
};

/**
 * EventPool lives as long as the module, so its rates are emptied here: prices left by one test
 * would otherwise be known in the next. The user signs in after the render and has id 3, on which
 * the channel name in the socket test depends.
 */
function open(known: object = rates, settings: object = {}, params: Record<string, string> = {}) {
  openWalletMarket(settings);
  EventPool.exchangeRates = {};
  server.answers('/api/v1/rates/exchange', { exchange_rates: known });
  server.answers('/api/v1/rates/ads', {});
  const features = [sessionFeature, socketFeature, marketFeature, accountsFeature, ...(pageFeatures ?? [])];
  const app = renderApp(<WalletsPage match={{ params }} />, { slices: [locationSlice] }, ...features);
  act(() => void app.store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  return app;
}
/**
 * Currency codes in the order in which they are drawn. With no row at all getAllByTestId throws,
 * so this can't be used to expect an empty list.
 */
const rows = () =>
  screen.getAllByTestId(/ .*-balance-item$/).map(one => /(\w+)-balance-item$/.exec(one.props.testID)?.[1]);
/**
 * The blank in front and the end mark keep a code from matching as the tail of a longer one.
 */
const row = (currency: string) => within(screen.getByTestId(new RegExp(` ${currency}-balance-item$`)));

// The figures imply 50,000 dollars for a bitcoin, 2,000 for an ether and 25,000 dong for a dollar:
// 7,000 dollars are 175,000,000 dong or 0.14 BTC. Money leads although eth is worth five times as
// much.
test('the total is the sum of the wallets, money first, then coins by what they are worth', async () => {
  answers([coinAccount('btc', '0.02', { frozen_balance: '0.005' }), coinAccount('eth', '2.5')]);
  open();
  // 1,000 + 5,000 + 1,000 dollars
  expect(await screen.findByText('175,000,000 VND')).toBeOnTheScreen();
  expect(screen.getByText('≈ 0.14000000 BTC')).toBeOnTheScreen();
  expect(rows()).toEqual(['vnd', 'eth', 'btc']);
  expect(row('btc').getByText('25,000,000 VND')).toBeOnTheScreen();
  expect(row('btc').getByText('0.00500000')).toBeOnTheScreen();

  // Only the coin line changes its unit: 7,000 / 2,000 = 3.5 ETH, while the total in dong stays.
  fireEvent.press(screen.getByTestId('switch-coin'));
  expect(screen.getByText('≈ 3.500000 ETH')).toBeOnTheScreen();
  expect(screen.getByText('175,000,000 VND')).toBeOnTheScreen();
});

test('a hidden balance is hidden everywhere, and empty coins are there for who looks for them', async () => {
  answers([coinAccount('btc', '0.02')], [fiatAccount('0')]);
  open();
  await screen.findByText('≈ 0.02000000 BTC');
  fireEvent.press(screen.getByRole('button', { name: 'Hide balances' }));
  // Looks for a digit anywhere on the screen, so a figure added to the page later must be hidden
  // too.
  expect(screen.queryByText(/\d/)).toBeNull();
  expect(row('btc').getAllByText(HIDE_BALANCE_STRING)).toHaveLength(2);

  fireEvent.press(screen.getByRole('button', { name: 'Show balances' }));
  expect(rows()).toEqual(['vnd', 'btc']);
  // The code usdt doesn't contain these letters, so the match comes from elsewhere in the item,
  // whatever the case. It is also found although empty wallets are being hidden.
  fireEvent.changeText(screen.getByRole('searchbox'), 'TETH '); // phones add the blank
  expect(rows()).toEqual(['usdt']);
  fireEvent.changeText(screen.getByRole('searchbox'), '');
  // The box is ticked from the start, so this press unticks it. The dong wallet is listed both
  // times, though it holds 0.
  fireEvent.press(screen.getByRole('checkbox', { name: 'Hide empty' }));
  expect(rows()).toEqual(['vnd', 'btc', 'eth', 'usdt', 'kovra']);
});

test('what arrives is there without a reload', async () => {
  answers([coinAccount('btc', '0.02')], []);
  const { store } = open();
  await screen.findByText('0.02000000');
  // On the phone another screen with balances was open above this one.
  act(() => void store.dispatch(followBalances()));
  // follow counts two screens and is back at one, so the channel must stay subscribed. If the
  // first unfollow ended it, the message below would reach nobody.
  act(() => void store.dispatch(unfollowBalances()));
  answers([coinAccount('btc', '0.02'), coinAccount('eth', '1')], []);
  const channel = '3:user_balance_channel_3';
  const data = { channel, event: 'update' };
  // The message carries no balance. It only sets off a new load, after the debounce in
  // watchBalances, and that load finds the eth account.
  act(() => void store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:update`, data })));
  await waitFor(() => expect(row('eth').getByText('1.000000')).toBeOnTheScreen());
});

test('balances that cannot be loaded show no figure, and can be asked for again', async () => {
  server.isAway();
  open();
  server.isAway();
  expect(await screen.findByText(/couldn't load your balances/)).toBeOnTheScreen();
  expect(screen.queryByText(/\d/)).toBeNull();

  answers([coinAccount('btc', '0.02')], []);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('0.02000000')).toBeOnTheScreen();
});

// Coin accounts get no answer here, which makes the balances partial: useKnownWallets then drops
// wallets without an account instead of showing them as 0.
test('when only money could be loaded, coins are unknown and not empty', async () => {
  server.answers('/api/v1/fiat_accounts', { fiat_accounts: [fiatAccount('25000000')] });
  open();
  expect(await screen.findByText(/we can't show a total/)).toBeOnTheScreen();
  expect(rows()).toEqual(['vnd']);

  screen.unmount();
  // The detail pane of a single coin must hold back its total as well, not just the list.
  open(rates, {}, { currency: 'btc', action: 'history' });
  expect(await screen.findByText(/we can't show a total/)).toBeOnTheScreen();
  expect(screen.queryByTestId('coin-detail-info-total')).toBeNull();
});

test('beside the list, nobody reads that they own nothing while their coins are unknown', async () => {
  // Wide enough for the pane beside the list, where the text about owning nothing appears. The spy
  // is restored at the end, or later tests would be drawn at this width.
  const get = jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 1280, height: 800, scale: 1, fontScale: 1 });
  server.answers('/api/v1/fiat_accounts', { fiat_accounts: [] });
  open();
  expect(await screen.findByText(/we can't show a total/)).toBeOnTheScreen();
  expect(screen.queryByText(/^Nothing here yet/)).toBeNull();

  // Now both loads succeed and are empty, so owning nothing is a fact and may be said.
  answers([], []);
  fireEvent.press(screen.getByText('Reload'));
  expect(await screen.findByText(/^Nothing here yet/)).toBeOnTheScreen();
  get.mockRestore();
});

test('nobody sees the wallets of the user before', async () => {
  answers([coinAccount('btc', '0.02')], []);
  const { store } = open();
  await screen.findByText('0.02000000');
  answers([coinAccount('btc', '7', { user_id: 4 })], []);
  act(() => void store.dispatch(logOut()));
  await waitFor(() => expect(screen.queryByText('0.02000000')).not.toBeOnTheScreen());
  // Leaves a moment between the two sessions, so that work still running after the logout meets no
  // new user yet.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  act(() => void store.dispatch(setCurrentUser({ id: 4, username: 'chidi' })));
  expect(await screen.findByText('7.00000000')).toBeOnTheScreen();
});

test('no worth is invented while prices are unknown', async () => {
  answers([coinAccount('btc', '0.02')], []);
  open({});
  expect(await screen.findByText('0.02000000')).toBeOnTheScreen();
  expect(screen.queryByText(/VND$|≈/)).toBeNull();

  // Prices come in as an update, without a reload: 0.02 × 50,000 × 25,000 = 25,000,000.
  handleExchangeRateUpdate({ exchange_rates: rates });
  expect(await screen.findByTestId('estimated-fiat-balance')).toHaveTextContent('25,000,000 VND');
  expect(row('btc').getByText('25,000,000 VND')).toBeOnTheScreen();
});

test('money that the exchange has no rate for makes the total unknown, not nothing', async () => {
  answers([coinAccount('btc', '0.02')], []);
  // Without a rate for the dong the total can't be converted, but the BTC line doesn't need one
  // and stays.
  open(rates, { currency_rates: {} });
  expect(await screen.findByText('≈ 0.02000000 BTC')).toBeOnTheScreen();
  expect(screen.getByTestId('estimated-fiat-balance')).toHaveTextContent('--');
});

test('whoever has only one currency has just as much in total, whatever the rates', async () => {
  // These rates don't agree with each other. 25,000,000 dong at 0.0000399 are 997.50 dollars,
  // which at 25,000 would come back as 24,937,500, so a lone currency must not take that way
  // round.
  const uneven = { ...rates, binance_BTCUSD: '64013.37', usdt_USDTUSD: '1.0003', binance_VNDKUSD: '0.0000399' };
  answers([], [fiatAccount('25000000')]);
  open(uneven);
  expect(await screen.findByTestId('estimated-fiat-balance')).toHaveTextContent('25,000,000 VND');

  answers([coinAccount('usdt', '0.67')], []);
  screen.unmount();
  open(uneven);
  // The coin line goes from BTC to ETH to USDT, hence two presses.
  fireEvent.press(await screen.findByTestId('switch-coin'));
  fireEvent.press(screen.getByTestId('switch-coin'));
  expect(screen.getByText('≈ 0.67 USDT')).toBeOnTheScreen();
});

test('while one price is missing there is no total, but a reason and a way to ask again', async () => {
  const { binance_ETHUSD: _, ...others } = rates;
  answers([coinAccount('btc', '0.02'), coinAccount('eth', '2.5')], []);
  open(others);
  // This is the worth of the btc row, which has its price. The total is left out rather than shown
  // without eth.
  expect(await screen.findByText('25,000,000 VND')).toBeOnTheScreen();
  expect(screen.queryByTestId('estimated-fiat-balance')).toBeNull();
  expect(await screen.findByText(/we can't show a total/, {}, { timeout: 12_000 })).toBeOnTheScreen();

  server.answers('/api/v1/rates/exchange', { exchange_rates: rates });
  fireEvent.press(screen.getByRole('button', { name: 'Reload' }));
  // With the ether price back, 2.5 × 2,000 × 25,000 = 125,000,000 joins the 25,000,000 of btc.
  expect(await screen.findByText('150,000,000 VND')).toBeOnTheScreen();
}, 10_000);

test('pieces of projects are listed for those who own some', async () => {
  answers([coinAccount('artuvotokenid1', '0'), coinAccount('artuvotokenid4', '3'), coinAccount('btc', '0.02')], []);
  open(rates, { altcoin_currencies: ['kovra', 'artuvotokenid1', 'artuvotokenid3', 'artuvotokenid4'] });
  await screen.findByText('0.02000000');
  expect(rows()).toContain('artuvotokenid4');
  // Token 1 has an account with 0 and token 3 has none: neither may be listed.
  expect(rows()).not.toEqual(expect.arrayContaining([expect.stringMatching(/^artuvotokenid[13]$/)]));
});

test('what is left of a visit to another market is no wallet, and little money is not none', async () => {
  // At two digits 0.00999 kovra doesn't count as a balance for hasBalance, yet the row shows it in
  // full. The usd account gets no row.
  answers([coinAccount('kovra', '0.00999')], [fiatAccount('0'), fiatAccount('0', { currency: 'usd' })]);
  open();
  expect(await screen.findByText('0.00999')).toBeOnTheScreen();
  expect(rows()).toEqual(['vnd', 'btc', 'eth', 'usdt', 'kovra']);
});

// Case is ignored. An array is not a string and names nothing, and names that every object
// inherits find nothing because the words are looked up in lists, not as keys.
test.each([
  [
    { currency: 'BTC', action: 'History' },
    { currency: 'btc', currencyType: 'coin', actionType: 'history' },
  ],
  [
    { currency: 'vnd', action: 'history' },
    { currency: 'vnd', currencyType: 'fiat', actionType: 'history' },
  ],
  [{ currency: ['btc'], action: 'history' }, undefined],
  [{ currency: '__proto__', action: 'history' }, undefined],
  [{ currency: 'btc', action: 'constructor' }, undefined],
])('an address with %j opens %j', (params, expected) => {
  // chosenWallet reads the coin lists from the server settings, so they must be in place first.
  openWalletMarket();
  expect(chosenWallet(params)).toEqual(expected);
});
