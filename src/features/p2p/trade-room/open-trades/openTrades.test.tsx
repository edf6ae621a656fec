/*
 * Renders OpenTrades with the real store features over a faked server and reads what a person
 * would see. The answer of /api/v2/trades is set before rendering, so that it is there as soon as
 * the list is asked for. From there trades go into the store one by one and their refs into the
 * openTrades slice; later changes reach the screen through the trade itself, not through a new
 * list. Timers are matched by their minutes alone, since their seconds run on while a test waits.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { accountsFeature } from '@/core/accounts';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { coinAccount } from '@/testing/wallet';
import { trade } from '../example';
import { tradeFeature } from '../feature';
import { OpenTrades } from '.';

test('of many open trades the one that waits for the reader is shown, and how many more there are', async () => {
  const others = ['T1', 'T2', 'T3'].map(ref => trade({ ref, status: 'paid' }));
  // T4 stands last, so being first in the answer cannot be what gets it chosen. Its 1782 seconds
  // are 29:42, which leaves 42 seconds before the minutes below would change.
  const trades = [...others, trade({ ref: 'T4', payment_seconds_to_deadline: 1782 })];
  server.answers('/api/v2/trades', { trades });
  const { store } = renderApp(<OpenTrades />, sessionFeature, socketFeature, tradeFeature);
  // A new active_trades_count is what makes useFreshOpenTrades ask the servers again.
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', active_trades_count: 4 })));
  expect(await screen.findByText('+3 more')).toBeOnTheScreen();
  const timers = screen.getAllByRole('timer');
  expect(timers).toHaveLength(1);
  expect(timers[0]).toHaveTextContent(/^29:\d\d$/);
});

test('an open trade leads back to its page, says how it stands, and goes when it is over', async () => {
  server.answers('/api/v2/trades', { trades: [trade()] });
  const { store } = renderApp(<OpenTrades />, sessionFeature, socketFeature, tradeFeature);
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', active_trades_count: 1 })));
  const link = await screen.findByRole('link', { name: /^Pay now/ });
  // The text of the link's parts is joined without spaces, hence no gap between the words, the
  // amount and the timer.
  expect(link).toHaveTextContent(/^Pay now[\d,.]+ VND to minhanh\d\d:\d\d$/);

  const channel = '3:trade_T1';
  const data = { channel, event: 'updated', trade_with_role: trade({ status: 'cancelled_automatically' }) };
  // No new list is asked for here: T1 stays among the refs, and the link goes because
  // selectOpenTrades drops a trade whose own status is closed.
  act(() => void store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:updated`, data })));
  await waitFor(() => expect(screen.queryByRole('link')).not.toBeOnTheScreen());
});

test('a seller who has to look for the money reads that, not that somebody else checks', async () => {
  server.answers('/api/v2/trades', { trades: [trade({ status: 'paid' }, { role: 'seller' })] });
  renderApp(<OpenTrades />, sessionFeature, socketFeature, tradeFeature);
  expect(await screen.findByText('Check for the money, then release')).toBeOnTheScreen();
  expect(screen.getByText(/^[\d,.]+ VND from linh$/)).toBeOnTheScreen();
});

test('whoever has to accept a trade first reads how long they have for that', async () => {
  // Both deadlines are given so that the timer tells which one is read: 282 seconds are 04:42, 900
  // would be 15:00.
  const facts = { enable_picking_checkpoint: true, picking_seconds_to_deadline: 282, payment_seconds_to_deadline: 900 };
  server.answers('/api/v2/trades', { trades: [trade(facts)] });
  renderApp(<OpenTrades />, sessionFeature, socketFeature, tradeFeature);
  expect(await screen.findByText('Accept the trade')).toBeOnTheScreen();
  expect(screen.getByRole('timer')).toHaveTextContent(/^04:\d\d$/);
});

// The two balances lie 0.00001 BTC apart, around what the example trade needs: exactly 0.001 is
// still too little, 0.00101 is enough.
test.each([
  ['0.001', 'Deposit your coins'],
  ['0.00101', 'Waiting for the coins'],
])('a seller whose wallet holds %s BTC by now reads "%s"', async (held, words) => {
  server.answers('/api/v2/trades', { trades: [trade({ status: 'awaiting' }, { role: 'seller' })] });
  server.answers('/api/v1/coin_accounts/me', coinAccount('btc', held));
  const { store } = renderApp(<OpenTrades />, sessionFeature, accountsFeature, socketFeature, tradeFeature);
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', active_trades_count: 1 })));
  // Gives the trades and the balance time to arrive. Without the pause, words shown before the
  // balance is known could satisfy the search.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(await screen.findByText(words)).toBeOnTheScreen();
});
