/*
 * Tests of the accounts feature against a real store and a fake server: which balances are asked
 * for and when, what the selectors say about them, and what a withdrawal costs. Most tests call
 * start, tell the server what to answer, dispatch fetches and wait for a selector to change. The
 * fee tests at the end need no store, just the market settings.
 */
import { waitFor } from '@testing-library/react-native';
import { take } from 'typed-redux-saga';
import { post } from '@/core/http';
import { logOut, setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { startUserChannels } from '@/core/session/userChannels';
import { socketClient, socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { assignStore, createAppStore, type Feature } from '@/core/store';
import { server } from '@/testing/server';
import { coinAccount, fiatAccount, openWalletMarket } from '@/testing/wallet';
import currentFiat, {
  accountsFeature,
  getAvailableWithdrawableBalance,
  getCoinWithdrawalFee,
  getCoinWithdrawalFeeFromLayer,
  getCoinWithdrawalFeeWithAmountPercentage,
  selectAccountInfo,
  selectAvailableCoinBalance,
  selectBalancesState,
  selectEstimatedBalanceInBtc,
  selectOwnAccount,
} from '.';
import {
  fetchAllCoinAccounts,
  fetchAllFiatAccounts,
  fetchCoinAccount,
  fetchCoinAccounts,
  fetchFiatAccountIfApplicable,
} from './actions';

/**
 * The id of the first user, 3, also appears in the socket channel names below.
 */
const [linh, chidi] = [
  { id: 3, username: 'linh' },
  { id: 4, username: 'chidi' },
];

// What fails is also reported; here it fails on purpose.
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

/**
 * Builds a fresh store with a user already logged in. Extra features are registered before that
 * login, so their routines can react to it.
 */
function start(...more: Feature[]) {
  openWalletMarket();
  const { appStore } = createAppStore({
    features: [socketFeature, sessionFeature, accountsFeature, ...more],
    report: console.error,
  });
  // Makes this store the current one for code that is not handed a store, such as currentFiat.
  assignStore(appStore);
  appStore.dispatch(setCurrentUser(linh));
  const state = appStore.getState;
  return { store: appStore, btc: () => selectAvailableCoinBalance(state(), linh.id, 'btc'), state };
}
/**
 * The two lists differ in shape: coin accounts come as a bare array, fiat accounts inside an
 * object.
 */
const answersCoins = (...accounts: object[]) => server.answers('/api/v1/users/coin_accounts', accounts);
const answersFiats = (...accounts: object[]) => server.answers('/api/v1/fiat_accounts', { fiat_accounts: accounts });
const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

// Covers both ways a balance could leak: one already stored, and one whose answer is still under
// way at logout.
test('the next user of a device gets nothing of the last one, neither kept nor on its way', async () => {
  const { store, state } = start();
  server.answers('/api/v1/fiat_accounts/me', fiatAccount('500'));
  server.answers('/api/v1/coin_accounts/me', coinAccount('btc', '1'), { delay: 50 });
  store.dispatch(fetchFiatAccountIfApplicable());
  await waitFor(() => expect(currentFiat.currentFiatAccount()?.balance).toBe('500'));

  store.dispatch(fetchCoinAccount({ coinCurrency: 'btc' }));
  store.dispatch(logOut());
  store.dispatch(setCurrentUser(chidi));
  // Longer than the 50 ms delay of the coin answer, so it has arrived by the time of the checks.
  await pause(100);
  expect(currentFiat.currentFiatAccount()).toBeUndefined();
  expect([selectAccountInfo(state(), linh.id), selectAccountInfo(state(), chidi.id)]).toEqual([undefined, undefined]);
});

// Asking for vndk sends a single request, for the vnd account, and the balance can then be read
// under the name vndk.
test("tokens of a country's money are those in its wallet", async () => {
  const { store, state } = start();
  server.answers('/api/v1/fiat_accounts/me', fiatAccount('2000000'));
  store.dispatch(fetchCoinAccount({ coinCurrency: 'vndk' }));
  await waitFor(() => expect(selectOwnAccount(state(), 'vndk')?.available_balance).toBe('2000000'));
  expect(server.requests.map(({ path }) => path)).toEqual(['/api/v1/fiat_accounts/me?currency=vnd']);
});

test('whoever has some money is not said to have no coins before these are known', async () => {
  const { store, btc, state } = start();
  server.answers('/api/v1/fiat_accounts/me', fiatAccount('500'));
  store.dispatch(fetchFiatAccountIfApplicable());
  await waitFor(() => expect(selectOwnAccount(state(), 'vnd')).toBeDefined());
  // Undefined means not known yet. The empty list that follows turns it into 0, a known lack of
  // coins.
  expect(btc()).toBeUndefined();
  answersCoins();
  store.dispatch(fetchAllCoinAccounts());
  await waitFor(() => expect(btc()).toBe(0));
});

// The first request is answered after 60 ms, the later one at once, so the older balance arrives
// last and must be dropped.
test('an answer that was overtaken by a newer one brings no old balance back', async () => {
  const { store, btc } = start();
  server.answers('/api/v1/coin_accounts/me', coinAccount('btc', '1'), { delay: 60 });
  store.dispatch(fetchCoinAccount({ coinCurrency: 'btc' }));
  answersCoins(coinAccount('btc', '0.4'));
  store.dispatch(fetchAllCoinAccounts());
  await waitFor(() => expect(btc()).toBe('0.4'));
  // Lets the late answer come in; without this wait the last check would pass before it had a
  // chance to do harm.
  await pause(80);
  expect(btc()).toBe('0.4');
});

test('pages that open one after the other ask for balances once, but at once when money may have moved', async () => {
  // With a live socket, changes would be announced, so an answer can be used again until something
  // happens.
  const live = jest.spyOn(socketClient, 'isLive').mockReturnValue(true);
  const { store } = start();
  answersCoins(coinAccount('btc', '1'));
  server.answers('/api/v1/swap_orders', {}, { method: 'POST', delay: 40 });
  /** How often the next page asks. */
  const open = async () => {
    // Forgets earlier requests, so the count covers this opening alone. Counting GET leaves out
    // the swap's own POST.
    server.requests.length = 0;
    store.dispatch(fetchAllCoinAccounts());
    await pause(10);
    return server.requests.filter(({ method }) => method === 'GET').length;
  };
  expect([await open(), await open()]).toEqual([1, 0]);

  const channel = '3:user_balance_channel_3';
  const data = { channel, event: 'other' };
  // Any message on the balance channel makes the next page ask again, even one whose event is not
  // an update.
  store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:other`, data }));
  expect([await open(), await open()]).toEqual([1, 0]);

  const command = post('/api/v1/swap_orders');
  // The swap takes 40 ms and this waits 10, so the balances that come back may predate it. That is
  // why the next page after the swap has to ask once more.
  expect(await open()).toBe(1); // and answered before the swap is done
  await command;
  expect([await open(), await open()]).toEqual([1, 0]);

  live.mockReturnValue(false); // nobody would tell
  // Moves the clock 2.5 seconds ahead, by when an answer is too old to use without a live socket.
  // The inner Date.now() still gives the real time, as the spy has no value of its own yet.
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2500);
  expect(await open()).toBe(1);
  later.mockRestore();
  live.mockRestore();
});

test.each([
  ['btc', '/api/v1/coin_accounts/me?coin_currency=btc'],
  ['artuvotokenid1', '/api/v1/coin_accounts/me?coin_currency=artuvotokenid1'],
  ['vnd', '/api/v1/fiat_accounts/me?currency=vnd'],
])('a balance that has moved is asked for where it is kept: %s', async (currency, path) => {
  const { store } = start({
    routines: {
      // Has to be waiting before start sets the user, as take sees just the actions that come
      // after it. The channels are opened from then on.
      *follow() {
        yield* take(setCurrentUser);
        yield* startUserChannels();
      },
    },
  });
  const channel = '3:user_balance_channel_3';
  const data = { channel, event: 'update', currency };
  // The message names a currency but holds no balance, so the new one must be fetched. The path is
  // matched in part, as requests may carry further parameters.
  store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:update`, data }));
  await waitFor(() =>
    expect(server.requests.map(request => request.path)).toContainEqual(expect.stringContaining(path)),
  );
});

// Goes through the states in order, each step building on what the one before left in the store.
test('what is known of the balances is said in one word', async () => {
  const { store, state } = start();
  const load = async (expected: string) => {
    store.dispatch(fetchAllCoinAccounts());
    store.dispatch(fetchAllFiatAccounts());
    await waitFor(() => expect(selectBalancesState(state())).toBe(expected));
  };
  expect(selectBalancesState(state())).toBe('loading');
  server.isAway();
  await load('failed');
  // Coins now answer while fiat accounts still fail, hence "partial". An empty fiat list
  // afterwards counts as known.
  answersCoins(coinAccount('btc', '1'));
  await load('partial');
  answersFiats();
  await load('current');
  // The same failure as at first, but balances are held by now, so they are "old" and not
  // "failed".
  server.isAway();
  await load('old');
});

// The sum is 11,000 dollars at 50,000 a Bitcoin, which gives 0.22. The 1000 kovra have no price
// and add nothing.
test('all that a user has adds up, and what has no price counts as nothing', async () => {
  const { store, state } = start();
  answersCoins(coinAccount('btc', '0.1'), coinAccount('eth', '2.5'), coinAccount('kovra', '1000'));
  answersFiats(fiatAccount('25000000'));
  store.dispatch(fetchAllCoinAccounts());
  store.dispatch(fetchAllFiatAccounts());
  // 5,000 + 5,000 + 1,000 dollars
  await waitFor(() => expect(selectEstimatedBalanceInBtc(state(), linh.id)).toBe(0.22));
});

test('of the coins in use only coins are asked for', async () => {
  const { store } = start();
  // Replaces the market that start has opened. Its counter coin is vnd, which is money and must
  // not be asked for.
  openWalletMarket({ pair: 'btcusdt', mode: 'invest', counter_coin: 'vnd' });
  store.dispatch(fetchCoinAccounts());
  await pause(20);
  const asked = server.requests.map(one => one.path);
  // Compared as a set, so asking twice for the same account would pass, but any other path would
  // not.
  expect(new Set(asked)).toEqual(new Set(['/api/v1/coin_accounts/me?coin_currency=btc&coin_layer=']));
});

describe('what sending costs', () => {
  // Fees may be strings, numbers or "free", and are kept by coin or by coin and network.
  beforeEach(() =>
    openWalletMarket({
      withdraw_fees: { btc: '0.0001', usdt_tron: 1, usdt_bsc: 'free', eth: 0.5 },
      withdrawal_fee_percentages: { usdt_tron: 0.1, eth: 1, btc: 0 },
      default_layers: { usdt: 'tron' },
    }),
  );

  test('a coin with several networks costs nothing until one is chosen', () => {
    expect(getCoinWithdrawalFeeFromLayer('usdt')).toBe(0);
    expect(getCoinWithdrawalFeeFromLayer('usdt', 'tron')).toBe(1);
    expect(getCoinWithdrawalFeeFromLayer('usdt', 'bsc')).toBe(0);
    // Without a network this one falls back on the default, tron, while
    // getCoinWithdrawalFeeFromLayer does not.
    expect(getCoinWithdrawalFee('usdt')).toBe(1);
    expect(getCoinWithdrawalFeeWithAmountPercentage('usdt', 200)).toBeNull();
    // 0.1 percent of 200. The null results stand for no percentage: no network chosen above, a
    // percentage of 0 below.
    expect(getCoinWithdrawalFeeWithAmountPercentage('usdt', 200, 'tron')).toBe(0.2);
    expect(getCoinWithdrawalFeeWithAmountPercentage('btc', 200)).toBeNull();
  });

  // A fixed fee is taken off and the result stops at 0. Where a percentage applies it replaces the
  // fixed fee: 101 eth at 1 percent leaves 100, as 100 plus its fee of 1 is 101. The last case is
  // cut to two decimals, since rounding would give 11, more than there is.
  test.each([
    ['btc', '10', 0.5, 9.5],
    ['btc', '0.3', 0.5, 0],
    ['eth', '101', 0.5, 100],
    ['usdt', '10.999', 0, 10.99],
  ])('%s %s with a fee of %s leaves %s to send', (coin_currency, available_balance, withdrawal_fee, expected) => {
    expect(getAvailableWithdrawableBalance({ account: { coin_currency, available_balance }, withdrawal_fee })).toBe(
      expected,
    );
  });
});
