/*
 * Runs the page with its real slices and routines against a fake server, and checks what a user
 * reads and where a press leads. open() renders the app, moves the location to a wallet and
 * gathers the navigation requests; goTo() then changes the wallet under the mounted page. Answers
 * have to be set before the step that asks for them. The last test leaves the page out and checks
 * the wording of transactions alone.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { walletConfigSlice } from '@/core/amounts/walletConfig';
import { locationSlice } from '@/core/location';
import { locationChanged, stateGo } from '@/core/location/actions';
import { marketFeature } from '@/core/market/feature';
import { socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { offerPages } from '@/navigation';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { coinAccount, fiatAccount, openWalletMarket } from '@/testing/wallet';
import { setHideBalance } from '../wallets/actions';
import CoinDetailPage, { features } from '.';
import type { DepositWithdrawalHistoryItem } from './records';
import { getTransactionText } from './transactionText';

/**
 * An empty page is enough: a route has to be on offer for isBuilt to let a row or button lead
 * there, but none of these tests draws it.
 */
const page = async () => ({ default: () => null });
beforeEach(() => {
  openWalletMarket();
  server.answers('/api/v1/amm_pools', { amm_pools: [] });
  offerPages({
    'root.withdrawalCoinDetails': page,
    'root.depositCoinDetails': page,
    'root.fiatDepositDetails': page,
  });
});
/**
 * The address repeats the query that the routine builds, with the currency under three names and
 * the limit of 30 twice, so a change to either has to be made in both. Ids count up from 0.
 */
const changes = (currency: string, ...amounts: string[]) =>
  server.answers(
    `/api/v1/coin_transactions?coin_currency=${currency}&fiat_currency=${currency}&currency=${currency}&per_page=30&page=1&limit=30`,
    {
      coin_transactions: amounts.map((amount, id) => ({
        id,
        amount,
        created_at_timestamp: 1_800_000_000,
        details_key: 'transaction_amm_order_operation',
      })),
    },
  );
/**
 * Defaults come before the entry's own fields, so a test can replace the status, as the fiat
 * deposit with 'ready' does.
 */
const latest = (type: 'coin' | 'fiat', ...entries: Partial<DepositWithdrawalHistoryItem>[]) =>
  server.answers(
    `/api/v2/${type}_histories/latest_${type}_deposits_and_withdrawals`,
    entries.map(entry => ({ status: 'pending', created_at_timestamp: 1_800_000_000, ...entry })),
  );

const press = (row: Parameters<typeof fireEvent.press>[0]) => fireEvent.press(row, { nativeEvent: {} });

function open(currency: string, currencyType = 'coin') {
  // Gathers the payload of each stateGo in the order of the presses, so a test can check the
  // targets without drawing another page.
  const moves: unknown[] = [];
  function* watchMoves() {
    yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
  }
  const app = { slices: [locationSlice, walletConfigSlice], routines: { watchMoves } };
  const { store } = renderApp(<CoinDetailPage />, app, socketFeature, marketFeature, ...(features ?? []));
  // The store comes out of renderApp, so the first wallet is set after the page has mounted. The
  // query is empty each time, which puts the list back to transactions.
  const goTo = (code: string, type = 'coin') =>
    act(() => {
      const payload = { currency: code, currencyType: type };
      const place = { type: 'root.currencies.details', payload, query: {}, search: '', pathname: '' };
      store.dispatch(locationChanged(place));
    });
  goTo(currency, currencyType);
  return { store, goTo, moves };
}

// Goes from a loaded btc wallet to an eth wallet that fails, then succeeds, and looks for
// leftovers of the 0.5 BTC at each stage.
test('nobody sees the amounts of one wallet in another, also when that cannot be loaded', async () => {
  server.answers('/api/v1/coin_accounts/me?coin_currency=btc&currency=btc', coinAccount('btc', '0.5'));
  changes('btc', '0.5');
  const { goTo, store } = open('btc');
  expect(await screen.findByText(/^0.50000000 BTC/)).toBeOnTheScreen();
  expect(await screen.findByText('+0.50000000 BTC')).toBeOnTheScreen();
  // 0.5 BTC at 50,000 dollars, of 25,000 dong each
  expect(screen.getByTestId('estimated-fiat-balance')).toHaveTextContent(/≈ 625,000,000 VND/);

  // Set before the move, because the page asks for the account as soon as the location changes.
  server.refuses('/api/v1/coin_accounts/me?coin_currency=eth&currency=eth', 'No balances for now.');
  goTo('eth');
  // Checked without waiting: the store still holds the btc account at this moment, and the page's
  // own comparison has to hide it.
  expect(screen.queryByText(/0.5/)).toBeNull();
  expect(await screen.findByText('No balances for now.')).toBeOnTheScreen();
  expect(screen.queryByText(/0.5/)).toBeNull();

  server.answers('/api/v1/coin_accounts/me?coin_currency=eth&currency=eth', coinAccount('eth', '2'));
  // The entries can offer the same button when they fail; the first one belongs to the balance,
  // which is drawn above them.
  fireEvent.press(screen.getAllByRole('button', { name: 'Try again' })[0] as never);
  expect(await screen.findByText(/^2.000000 ETH/)).toBeOnTheScreen();
  // Hiding has to take away the estimate as well as the amount, hence the ≈ in the pattern.
  act(() => void store.dispatch(setHideBalance({ hideBalance: true })));
  expect(screen.queryByText(/2.000000|≈/)).toBeNull();
});

test('money that arrives while somebody looks is in the balance', async () => {
  const path = '/api/v1/fiat_accounts/me?coin_currency=vnd&currency=vnd';
  server.answers(path, fiatAccount('90000'));
  const earlier = { id: 1, amount: '70000', created_at_timestamp: 1_800_000_000, details_key: 'deposit' };
  const paid = { ...earlier, id: 2, amount: '-20000', details_key: 'transaction_trade_operation' };
  server.answers('/api/v1/fiat_transactions', { fiat_transactions: [earlier, paid] });
  const { store } = open('vnd', 'fiat');
  expect(await screen.findByText(/^90,000 VND/)).toBeOnTheScreen();
  expect(await screen.findByText('+70,000 VND')).toBeOnTheScreen();
  // What was paid to another trader isn't taken for a withdrawal.
  expect(screen.getByText('P2P trade')).toBeOnTheScreen();
  // The new amount is in place before the socket speaks, since the message itself carries no
  // balance and merely makes the page load again.
  server.answers(path, fiatAccount('1090000'));
  // No user id is in the store here, so the routine's template really gives 'undefined' on both
  // sides of the name, and the channel has to match that.
  const channel = 'undefined:user_balance_channel_undefined';
  const data = { channel, event: 'update_coin_transaction', currency: 'vnd' };
  const eventFullName = `socket:${channel}:update_coin_transaction`;
  act(() => void store.dispatch(socketMessageReceived({ eventFullName, data })));
  // The entries stay while they are loaded anew.
  expect(screen.getByText('+70,000 VND')).toBeOnTheScreen();
  expect(await screen.findByText(/^1,090,000 VND/)).toBeOnTheScreen();
});

// The page has to ask for the pools itself; the swap button depends on the btc and usdt pool that
// comes back.
test('what some pool trades can be swapped, also when this is the first page that asks for pools', async () => {
  // Without this offer isBuilt would hold the button back, whatever the pools say.
  offerPages({ 'root.swapForm': page });
  server.answers('/api/v1/amm_pools', { amm_pools: [{ id: 1, token0: 'btc', token1: 'usdt' }] });
  server.answers('/api/v1/coin_accounts/me', coinAccount('btc', '0.5'));
  changes('btc');
  const { moves } = open('btc');
  press(await screen.findByRole('button', { name: 'Swap' }));
  expect(moves).toMatchObject([{ type: 'root.swapForm', payload: { currency: 'btc', destinationCurrency: 'usdt' } }]);
});

test('what came and went leads to its own page', async () => {
  server.answers('/api/v1/coin_accounts/me', coinAccount('usdt', '0.001'));
  changes('usdt');
  // Both entries have id 4 on purpose: the type has to pick the page, as the id can't tell them
  // apart.
  latest(
    'coin',
    { id: 4, type: 'withdrawal', coin_amount: '7', coin_address: 'TJRab', receiver_username: 'minh' },
    { id: 4, type: 'deposit', coin_amount: '9', coin_address: 'TXyz' },
  );
  const { moves, goTo, store } = open('usdt');
  // So little of it is seen all the same.
  expect(await screen.findByText(/^0.001 USDT/)).toBeOnTheScreen();
  // The tab writes the kind of list into the address, and that change is what sends the request
  // for these entries.
  fireEvent.press(screen.getByRole('tab', { name: 'In and out' }));
  press(await screen.findByText('minh'));
  press(screen.getByText('TXyz'));
  // The address names the list: whoever comes back from an entry finds it again.
  expect(locationSlice.select(store.getState()).query).toEqual({ history: 'DEPOSIT_WITHDRAWAL' });
  expect(moves).toMatchObject([
    {
      type: 'root.withdrawalCoinDetails',
      payload: { id: 4 },
      query: { withdrawalType: 'withdraw_to_wallet', coinCurrency: 'usdt' },
    },
    { type: 'root.depositCoinDetails', payload: { id: 4 }, query: { currency: 'usdt' } },
  ]);

  server.answers('/api/v1/fiat_accounts/me?coin_currency=vnd&currency=vnd', fiatAccount('90000'));
  // No settled_amount is given, so the row falls back to the fiat_amount of 90000.
  latest('fiat', { id: 5, type: 'deposit', fiat_amount: '90000', ref: 'D7K', status: 'ready', money_sent: true });
  goTo('vnd', 'fiat');
  // Pressed again because goTo emptied the query, which brought the transaction list back.
  fireEvent.press(screen.getByRole('tab', { name: 'In and out' }));
  press(await screen.findByText('D7K'));
  expect(screen.getByText('Payment reported')).toBeOnTheScreen();
  expect(screen.queryByText(/your wallet/)).toBeNull(); // nothing has come yet, and perhaps never will
  // The third move, after the two coin entries pressed above.
  await waitFor(() => expect(moves[2]).toMatchObject({ type: 'root.fiatDepositDetails', payload: { id: 5 } }));
  expect(screen.getAllByText(/^90,000 VND$/)).toHaveLength(2);
});

// The key alone doesn't settle the words, the sign counts too: pool liquidity of -1 is 'Added to a
// pool', of 1 'Back in your wallet'.
test.each([
  ['transaction_trade_operation', '-1', 'Withdrawal'],
  ['transaction_trade_operation', '1', 'Added to your wallet'],
  ['transaction_trade_operation', '0', 'P2P trade'],
  ['transaction_amm_order_operation', '-1', 'Swap'],
  ['transaction_add_liquidity_operation', '-1', 'Added to a pool'],
  ['transaction_add_liquidity_operation', '1', 'Back in your wallet'],
  ['transaction_fixed_loan_collateral_operation', '-1', 'Collateral for a loan'],
  ['transaction_fixed_loan_collateral_operation', '1', 'Back in your wallet'],
  ['transaction_coin_withdrawal_operation', '1', 'Back in your wallet'],
])('%s of %s is called %s', (key, amount, text) => {
  expect(getTransactionText(key, amount)).toBe(text);
});
