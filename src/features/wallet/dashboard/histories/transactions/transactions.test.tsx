/*
 * Runs the history against a test server and a store with the real session, socket and history
 * features. Most cases open a wallet, send socket messages and compare the amounts on screen from
 * top to bottom. The table at the end calls the function that picks a row's page directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { locationSlice } from '@/core/location';
import { sessionFeature } from '@/core/session/feature';
import { socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import { TransactionHistory, transactionHistoryFeature } from '.';
import { loadTransactionList } from './actions';
import { getStateGoTransactionParams } from './getStateGoTransactionParams';
import type { CoinTransaction } from './records';

/**
 * The id is written into the amount, so a row can be recognised by it: 8 gives 0.08 and 11 gives
 * 0.011. The trade_ref is set by default and has to be blanked to reach the other targets.
 */
const transaction = (id: number, facts: Partial<CoinTransaction> = {}): CoinTransaction => ({
  id,
  details_key: 'transaction_trade_operation',
  trade_ref: `T${id}`,
  amount: `0.0${id}`,
  created_at_timestamp: 1_800_000_000,
  ...facts,
});
const page = (channel: string, ...coin_transactions: CoinTransaction[]) => ({
  coin_transactions,
  meta: { pusher_channel: channel, current_page: 1, total_pages: 1 },
});
const BTC = '/api/v1/coin_transactions?coin_currency=btc&page=1';
const ETH = '/api/v1/coin_transactions?coin_currency=eth&page=1';

beforeEach(() => openWalletMarket());

function open(coin: string) {
  const features = [sessionFeature, socketFeature, transactionHistoryFeature, { slices: [locationSlice] }];
  const app = renderApp(<TransactionHistory coinCurrency={coin} />, ...features);
  // Enters where the socket's own messages do, so the choice by channel and event is tested too.
  const arrives = (channel: string, one: CoinTransaction) => {
    const event = 'update_coin_transaction';
    const data = { ...one, channel, event };
    act(() => void app.store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:${event}`, data })));
  };
  return { ...app, arrives };
}
const amounts = () => screen.getAllByText(/ (BTC|ETH|VND)$/).map(one => one.props.children);

test('what happens meanwhile comes on top, what changed stays in its place', async () => {
  server.answers(BTC, page('3:btc', transaction(8), transaction(5)));
  const { arrives } = open('btc');
  await screen.findByText('+0.08000000 BTC');
  // 9 is above the top id 8, 5 is in the list already, and 6 is new but older than 8.
  arrives('3:btc', transaction(9, { amount: '-0.2' }));
  arrives('3:btc', transaction(5, { amount: '0.7' }));
  arrives('3:btc', transaction(6));
  await waitFor(() => expect(amounts()).toEqual(['-0.20000000 BTC', '+0.08000000 BTC', '+0.70000000 BTC']));
  // The class serves as testID, so this counts the rows marked as new: 9 alone, not the changed 5.
  expect(screen.getAllByTestId('animate-row')).toHaveLength(1);
});

test('what happens while an older page is open does not come on top of it', async () => {
  const older = page('3:btc', transaction(5));
  // The later meta overrides the first page that the helper writes.
  server.answers(BTC, { ...older, meta: { ...older.meta, current_page: 3, total_pages: 4 } });
  const { arrives } = open('btc');
  await screen.findByText('+0.05000000 BTC');
  arrives('3:btc', transaction(9));
  // Sent after 9, so once this change is visible, 9 has been dealt with too and its absence means
  // something.
  arrives('3:btc', transaction(5, { amount: '0.7' }));
  await waitFor(() => expect(amounts()).toEqual(['+0.70000000 BTC']));
});

test('another wallet begins with its own changes and hears only of its own', async () => {
  server.answers(BTC, page('3:btc', transaction(8)));
  // The delay leaves a while in which the second wallet is open but has no list yet.
  server.answers(ETH, page('3:eth', transaction(2)), { delay: 50 });
  const { arrives, rerender, store } = open('btc');
  await screen.findByText('+0.08000000 BTC');
  const { Provider } = jest.requireActual<typeof import('react-redux')>('react-redux');
  // The store stays the same, while the new key makes React unmount the first history instead of
  // giving it other props.
  rerender(
    <Provider store={store}>
      <TransactionHistory key="eth" coinCurrency="eth" />
    </Provider>,
  );
  arrives('3:btc', transaction(9));
  expect(await screen.findByText('+0.020000 ETH')).toBeOnTheScreen();
  // 10 is above the only id shown, 2, so it would come on top if the first wallet's channel were
  // still followed. 11 follows it to show that the new channel is.
  arrives('3:btc', transaction(10));
  arrives('3:eth', transaction(11));
  await waitFor(() => expect(amounts()).toEqual(['+0.011000 ETH', '+0.020000 ETH']));
});

test('a late answer does not show the changes of the wallet before', async () => {
  server.answers(BTC, page('3:btc', transaction(8)), { delay: 60 });
  server.answers(ETH, page('3:eth', transaction(2)));
  const { store } = open('eth');
  act(() => {
    // The second request follows before the first is answered, so takeLatest drops the first.
    store.dispatch(loadTransactionList({ coinCurrency: 'btc' }));
    store.dispatch(loadTransactionList({ coinCurrency: 'eth' }));
  });
  await screen.findByText('+0.020000 ETH');
  // Waits longer than the 60 ms of the slow answer; without this the test would end before that
  // answer could do harm.
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  expect(amounts()).toEqual(['+0.020000 ETH']);
});

test('money is asked for as money, also that of other countries, and a failure can be tried again', async () => {
  server.refuses('/api/v1/fiat_transactions', 'Closed for an hour.');
  open('usd');
  expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();
  const list = { fiat_transactions: [transaction(1, { amount: '12.5' })], meta: {} };
  // Replaces the refusal, so the press on the button must send a new request to get this list.
  server.answers('/api/v1/fiat_transactions?currency=usd&page=1', list);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('+12.50 USD')).toBeOnTheScreen();
});

// In turn: a trade wins over the kind, 0 is a valid ref, a withdrawal's ref is passed as id, null
// leads nowhere, and so does an inherited key.
test.each([
  [{ details_key: 'transaction_amm_order_operation' }, 'root.trade', { ref: 'T1' }],
  [{ trade_ref: '', details_key: 'transaction_amm_order_operation', ref: 0 }, 'root.swapAmmDetails', { ref: 0 }],
  [
    { trade_ref: '', details_key: 'transaction_coin_withdrawal_operation', ref: 7 },
    'root.withdrawalCoinDetails',
    { id: 7 },
  ],
  [{ trade_ref: '', details_key: 'transaction_amm_order_operation', ref: null }, undefined, undefined],
  [{ trade_ref: '', details_key: 'toString', ref: 7 }, undefined, undefined],
])('%j leads to %s', (facts, type, payload) => {
  const target = getStateGoTransactionParams(transaction(1, facts));
  expect(target?.type).toBe(type);
  // The match is partial, so further fields such as mode aren't checked.
  if (payload) expect(target).toMatchObject({ payload, query: { backPage: 'wallet' } });
});
