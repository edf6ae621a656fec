/*
 * Renders the order pages with a faked server and drives them as a user and the socket would. A
 * test first registers the order's answer, then calls `open`, which sets up the market, logs a
 * user in and hands back ways to send order updates or move to another order. The tests then read
 * the status header, the amounts and the buttons, and for swapping back also the requests that
 * went out. Figures rest on a fee of 0.25 % and, where tax is switched on, 1 % of what is left.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { selectAvailableCoinBalance } from '@/core/accounts';
import { accountsFeature } from '@/core/accounts/feature';
import { serverSeconds } from '@/core/clock';
import type { PageModule } from '@/core/location/records';
import { EventPool } from '@/core/market';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { messagesMissed, socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { DOUBLE_PRESS } from '@/platform/doublePress';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openSwapMarket, setPoolPrice } from '@/testing/swapMarket';
import { coinAccount } from '@/testing/wallet';
import { exampleOrder } from '../example';
import type { SwapOrder } from '../records';
import { SwapAmmDetailsPage, SwapAmmLimitDetailsPage, SwapDetailsPage } from '.';

/**
 * Opens a page for a logged-in user who holds 1 BTC. `settings` changes the market's setup; with
 * `hasAccounts` false the balances are refused, so they stay unknown rather than zero. The order's
 * own answer must be registered before this is called, as the page may ask for it at once.
 */
function open({ default: Page, features = [] }: PageModule, ref: string, settings: object = {}, hasAccounts = true) {
  openSwapMarket(settings);
  server.answers('/api/v1/amm_pools', { amm_pools: [] });
  server.answers('/api/v1/accumulated_price_ladders', {});
  if (hasAccounts) server.answers('/api/v1/users/coin_accounts', [coinAccount('btc', '1')]);
  else server.refuses('/api/v1/users/coin_accounts', 'Not now.');
  // Does nothing until `Router` has rendered, which puts the real setter in its place. That is why
  // the returned `goTo` is a wrapper: it looks the variable up at the time of the call.
  let goTo = (_: string) => {};
  const Router = () => {
    const [shown, setShown] = useState(ref);
    goTo = next => act(() => setShown(next));
    // Nothing of the page is mounted until the user is set below, so its first fetch already
    // happens as somebody logged in.
    return useIsLoggedIn() && <Page match={{ params: { ref: shown } }} />;
  };
  const { store } = renderApp(<Router />, sessionFeature, socketFeature, accountsFeature, ...features);
  const linh = { id: 3, username: 'linh', default_referral_link: { id: 3, code: 'linh' } };
  act(() => void store.dispatch(setCurrentUser(linh)));
  // Plays an order update on the private channel of user 3, the id of the user set above. The
  // order's fields lie beside `channel` and `event`, not under a key of their own.
  const hear = (order: SwapOrder) => {
    const data = { channel: '3:swap_orders', event: 'update', ...order };
    act(() => void store.dispatch(socketMessageReceived({ eventFullName: 'socket:3:swap_orders:update', data })));
  };
  return { store, hear, goTo: (next: string) => goTo(next) };
}
const status = () => screen.findByTestId('swap-order-status');

test.each([
  ['book', SwapDetailsPage, '/api/v1/swap_orders'],
  ['pool', SwapAmmDetailsPage, '/api/v1/amm_orders'],
  ['pool limit', SwapAmmLimitDetailsPage, '/api/v1/limit_orders'],
])('a %s order is followed to its end, and the page of one never shows another', async (_, page, path) => {
  // The two orders differ in `source_amount`, which is how the test tells later whose page it
  // sees.
  const first = exampleOrder({ ref: 'A1' });
  const second = exampleOrder({ ref: 'A2', source_amount: '0.25' });
  server.answers(`${path}/A1`, first);
  server.answers(`${path}/A2`, second, { delay: 50 });
  const { store, hear, goTo } = open(page, 'A1');
  expect(await status()).toHaveTextContent(/^In progress/);
  // News of A2 comes in on the same channel while A1 is shown. The page has to compare references,
  // or A1 would read as cancelled.
  hear({ ...second, status: 'cancelled' });
  expect(await status()).toHaveTextContent(/^In progress/);
  expect(screen.queryByTestId('referral-reward')).toBeNull();
  hear({ ...first, status: 'filled', destination_amount: '30000', filled_at_timestamp: 1_700_000_100 });
  expect(await status()).toHaveTextContent(/^Done/);
  expect(await screen.findByRole('button', { name: 'Invite friends' })).toBeOnTheScreen();

  // A2's answer takes 50 ms, so right after the move there is nothing to show. A status header at
  // this point could only be what was left of A1.
  goTo('A2');
  expect(screen.queryByTestId('swap-order-status')).toBeNull();
  expect(await screen.findByText('0.25')).toBeOnTheScreen();
  // The server changes its answer without a socket message. The page learns of it because
  // `messagesMissed` makes it fetch again.
  server.answers(`${path}/A2`, { ...second, status: 'cancelled' });
  act(() => void store.dispatch(messagesMissed()));
  await waitFor(async () => expect(await status()).toHaveTextContent(/^Cancelled/));
});

test('the price that is said to include the fee does', async () => {
  // The two prices differ, so finding 63,840 proves that the one after the fee is shown and not
  // 64,000.
  const prices = { executed_price: '64000', executed_price_after_fee: '63840', destination_coin: 'usdt' };
  server.answers(
    '/api/v1/amm_orders/A1',
    exampleOrder({ ref: 'A1', status: 'filled', is_amm_order: true, source_coin: 'btc', ...prices }),
  );
  open(SwapAmmDetailsPage, 'A1');
  expect(await screen.findByText('63,840.00')).toBeOnTheScreen();
});

test('an order that was turned down does not look as if it were still on its way', async () => {
  // `rejected` has an entry of its own in `headerOf`; without it the order would fall back to the
  // words for one in progress.
  server.answers('/api/v1/amm_orders/A1', exampleOrder({ ref: 'A1', status: 'rejected', order_type: 'market' }));
  open(SwapAmmDetailsPage, 'A1');
  expect(await status()).toHaveTextContent(/^Rejected.*back in your wallet/);
  expect(screen.queryByText(/^You pay/)).toBeNull(); // nothing was
});

test('nobody is promised a swap within a minute while we look into it', async () => {
  // For a halted status the title stays that of an order in progress, while the note names the
  // status itself. The usual time, which a market order would otherwise be told, must not appear.
  server.answers('/api/v1/amm_orders/A1', exampleOrder({ ref: 'A1', status: 'verifying', order_type: 'market' }));
  open(SwapAmmDetailsPage, 'A1');
  expect(await status()).toHaveTextContent(/^In progress.*Being checked$/);
  expect(screen.queryByText(/The swap goes on/)).toBeNull();
});

// One wait on either side of the 300 seconds in `headerOf`.
test.each([
  [10, /within a minute/],
  [1200, /isn't done yet/],
])('who has waited %i seconds for a swap at market price reads how it stands', async (waited, text) => {
  // Counted back from the server's clock as the test runs, because a fixed time would be late in
  // both cases.
  const facts = { status: 'pending', order_type: 'market', created_at_timestamp: serverSeconds() - waited } as const;
  server.answers('/api/v1/amm_orders/A1', exampleOrder({ ref: 'A1', ...facts }));
  open(SwapAmmDetailsPage, 'A1');
  expect(await status()).toHaveTextContent(text);
});

test('an order of which a part was swapped says so, and where the rest is', async () => {
  // Rejected, yet 0.25 was swapped before that. `headerOf` has to see the part first, so the title
  // is "Partly done" and not "Rejected".
  const facts = {
    status: 'rejected',
    order_type: 'market',
    filled_amount: '0.25',
    destination_amount: '14962.5',
  } as const;
  server.answers('/api/v1/swap_orders/A1', exampleOrder({ ref: 'A1', ...facts }));
  open(SwapDetailsPage, 'A1');
  expect(await status()).toHaveTextContent(/^Partly done.*back in your wallet/);
  expect(screen.getByText('You got')).toBeOnTheScreen();
  // What was asked for, but never paid, stands nowhere.
  expect(screen.getByText('0.25')).toBeOnTheScreen();
});

test('an order whose tax was kept says what arrived in the wallet', async () => {
  // The tax is not yet taken off `destination_amount_after_fee`: 5,485.05 less 54.85 leaves the
  // 5,430.20 that is expected below.
  const amounts = { destination_amount: '5485.05', destination_amount_after_fee: '5485.05' };
  const tax = { tds_deduction_amount: '54.85', tds_deduction_currency: 'usdt' };
  const order = exampleOrder({ ref: 'A1', status: 'filled', destination_coin: 'usdt', ...amounts, ...tax });
  server.answers('/api/v1/amm_orders/A1', order);
  open(SwapAmmDetailsPage, 'A1');
  expect(await screen.findByText('5,430.20 USDT')).toBeOnTheScreen();
  // The same sum without its last zero, as `CoinFigure` strips it. The two texts come from
  // different places on the page, and both must have the tax taken off.
  expect(screen.getByText('5,430.2')).toBeOnTheScreen();
  // Nor is more than that swapped back.
  fireEvent.press(await screen.findByRole('button', { name: 'Swap back now' }));
  // The user holds BTC but no USDT, so the dialog names what is needed, and that must be the sum
  // after tax.
  expect(await screen.findByText(/need 5,430.20 USDT/)).toBeOnTheScreen();
});

test('while a coin can not be deposited nobody is told to do so before they swap back', async () => {
  const order = { source_coin: 'btc', destination_coin: 'usdt', destination_amount: '5485.05' };
  server.answers('/api/v1/amm_orders/A1', exampleOrder({ ref: 'A1', status: 'filled', ...order }));
  // The balance is as short as in the test before, but USDT is now restricted for deposits, so the
  // dialog must state the lack without advising a deposit.
  open(SwapAmmDetailsPage, 'A1', { coin_restrictions: { deposit: ['usdt'] } });
  fireEvent.press(await screen.findByRole('button', { name: 'Swap back now' }));
  expect(await screen.findByText(/don't have enough USDT available/)).toBeOnTheScreen();
  expect(screen.queryByText(/Deposit/)).toBeNull();
});

test('what an open order will bring in India is told after the tax, as before it was placed', async () => {
  server.answers('/api/v1/limit_orders/A1', exampleOrder({ ref: 'A1', is_amm_order: true }));
  open(SwapAmmLimitDetailsPage, 'A1', { current_country: 'in', tds_deduction_enabled: true });
  // 30,000 at its price, less 0.25 % and then 1 %.
  expect(await screen.findByText('29,625.75 USDT')).toBeOnTheScreen();
  // The tax is taken from what the fee leaves: 30,000 less 0.25 % is 29,925, and less 1 % is
  // 29,625.75. Taking 1.25 % off in one go would give 29,625.00.
  expect(screen.getByText('~ 29,625.75')).toBeOnTheScreen();
});

test.each([
  ['filled', '0.5', 'Withdraw VND'],
  ['pending', '0', 'See your balance'],
  ['rejected', '0', 'See your balance'],
] as const)('money can be withdrawn once it is there: an order that is %s', async (status, filled_amount, button) => {
  // VND can be withdrawn to a bank or the like only when the order has brought some, so the button
  // follows the status and not the coin alone.
  const order = exampleOrder({ ref: 'A1', order_type: 'market', destination_coin: 'vnd', status, filled_amount });
  server.answers('/api/v1/amm_orders/A1', order);
  open(SwapAmmDetailsPage, 'A1');
  expect(await screen.findByRole('button', { name: /Withdraw|balance/ })).toHaveTextContent(button);
});

test('what was swapped for a position in a pool is found there, and cannot be swapped back', async () => {
  // `amm_position_ref` is what marks the coins as gone into a pool. It changes the note in the
  // header as well as the buttons.
  const toPool = { source_coin: 'usdt', destination_coin: 'btc', destination_amount: '1', amm_position_ref: 'POOL7' };
  server.answers('/api/v1/amm_orders/A1', exampleOrder({ ref: 'A1', status: 'filled', ...toPool }));
  open(SwapAmmDetailsPage, 'A1');
  expect(await status()).toHaveTextContent(/BTC was for your position/);
  expect(screen.getByRole('button', { name: 'See your position' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /Swap back now|balance/ })).toBeNull();
});

test('an order can be cancelled half way, and tells exactly what it has brought', async () => {
  // Half of the 0.5 asked for is swapped: 15,000 less a fee of 0.25 % is 14,962.5.
  const half = exampleOrder({
    ref: 'A1',
    status: 'partial_filled',
    filled_amount: '0.25',
    destination_amount: '14962.5',
  });
  server.answers('/api/v1/swap_orders/A1', half);
  const { hear } = open(SwapDetailsPage, 'A1');
  expect(await screen.findByRole('button', { name: 'Cancel order' })).toBeOnTheScreen();
  expect(await status()).toHaveTextContent(/The rest waits/);
  expect(screen.getByText('You got:')).toBeOnTheScreen();
  // While the order is being stopped, what it has already brought must stay on the page.
  hear({ ...half, status: 'stopping' });
  expect(screen.getByText('14,962.5')).toBeOnTheScreen();
  // The same part as in the rejected order above, but a cancelled one keeps the title "Cancelled".
  // The label also changes from "You got:" to "You got", since nothing more will come.
  hear({ ...half, status: 'cancelled' });
  expect(await status()).toHaveTextContent(/^Cancelled/);
  expect(screen.getByText('You got')).toBeOnTheScreen();
  expect(screen.getAllByText('0.25').length).toBeGreaterThan(0); // paid, of 0.5
  expect(screen.queryByText('0.5')).toBeNull();
  // A tilde marks an estimate, and an order that has ended has none.
  expect(screen.queryByText(/~/)).toBeNull();
});

test('nobody is promised anything of an order that is being cancelled', async () => {
  server.answers('/api/v1/swap_orders/A1', exampleOrder({ ref: 'A1', status: 'stopping' }));
  const { hear } = open(SwapDetailsPage, 'A1');
  expect(await status()).toHaveTextContent(/Being cancelled/);
  // 30,000 is what the whole order would bring at its price, which no longer holds once it is
  // stopping.
  expect(screen.queryByText(/30,000/)).toBeNull();
  expect(screen.getByTestId('swap-step-swapping')).not.toHaveTextContent(/2/); // crossed out
  hear(exampleOrder({ ref: 'A1', status: 'verifying' }));
  expect(screen.queryByText('Waiting for your price')).toBeNull();
});

test('an address that names no order does not load for ever', () => {
  // Looked up at once and not awaited, so the page has to say so on its first drawing instead of
  // showing that it loads.
  open(SwapDetailsPage, '');
  expect(screen.getByText("This page doesn't exist")).toBeOnTheScreen();
});

// Selling 1 BTC at 60,000 less 0.25 % brings 59,850; a further 1 % of tax leaves 59,251.50.
test.each([
  ['all of it arrives', {}, /~ 59,850/],
  ['a part is kept as tax', { current_country: 'in', tds_deduction_enabled: true }, /~ 59,251/],
])('what was bought can be swapped back at the price of now, where %s', async (_, settings, arrives) => {
  const bought = {
    source_coin: 'usdt',
    destination_coin: 'btc',
    source_amount: '40000',
    order_type: 'market',
  } as const;
  const order = exampleOrder({ ref: 'A1', status: 'filled', is_amm_order: true, destination_amount: '1', ...bought });
  server.answers('/api/v1/amm_orders/A1', order);
  // The delay keeps the request under way long enough to see the button disabled.
  server.answers('/api/v1/amm_orders', { ref: 'A2' }, { method: 'POST', delay: 20 });
  // Somebody pays 60,000 in the order book, the pool 50,000. The page was opened by itself: nobody has loaded either.
  server.answers('/api/v1/order_books', { usdt_btc: '0.25' });
  // The price is in BTC for one USDT, the inverse of the 60,000 that somebody pays for one BTC.
  server.answers('/api/v1/order_book_levels', { usdt_btc: { priceLevels: [{ price: 1 / 60_000, amount: '90000' }] } });
  const { store } = open(SwapAmmDetailsPage, 'A1', settings);
  // Empties the order books, so the page has to load them itself. With the pool's price alone it
  // would promise about 49,875 and the test would fail.
  EventPool.orderBooks.setState(() => ({ states: {}, hasAll: false }));
  // The press has to wait for the balance, since what the dialog offers depends on whether the 1
  // BTC is known to be there.
  await waitFor(() => expect(selectAvailableCoinBalance(store.getState(), 3, 'btc')).toBe('1'));
  fireEvent.press(await screen.findByRole('button', { name: 'Swap back now' }));
  expect(screen.getByText(arrives)).toBeOnTheScreen();
  expect(screen.getByText('0.0025 BTC')).toBeOnTheScreen(); // the fee
  fireEvent.press(await screen.findByRole('button', { name: 'Swap' }));
  // One swap at a time: a second one would be lost.
  expect(screen.getByRole('button', { name: 'Swap back now' })).toBeDisabled();
  await waitFor(() => expect(server.requests.find(({ method }) => method === 'POST')).toBeDefined());
  const { path, body } = server.requests.find(({ method }) => method === 'POST') ?? {};
  expect(path).toBe('/api/v1/amm_orders');
  expect(body).toMatchObject({ source_coin: 'btc', source_amount: '1', slippage_tolerance: '0.005' });
  // Both cases send 59,850, within half a unit: the estimate in the request is the one before tax,
  // even where the dialog shows 59,251.
  expect(Number((body as { estimated_destination_amount: string }).estimated_destination_amount)).toBeCloseTo(
    59_850,
    0,
  );
});

test('nobody is told to deposit what they may have, while their balances are not known', async () => {
  const order = { source_coin: 'usdt', destination_coin: 'btc', source_amount: '40000', destination_amount: '1' };
  server.answers('/api/v1/amm_orders/A1', exampleOrder({ ref: 'A1', status: 'filled', ...order }));
  // `false` makes the server refuse the balances. Unknown must not be taken for zero, so the swap
  // stays on offer and no shortage is claimed.
  open(SwapAmmDetailsPage, 'A1', {}, false);
  fireEvent.press(await screen.findByRole('button', { name: 'Swap back now' }));
  expect(await screen.findByRole('button', { name: 'Swap' })).toBeOnTheScreen();
  expect(screen.queryByText(/you need/)).toBeNull();
});

test('while the price falls, nobody says yes to an amount that is no longer to be had', async () => {
  const order = { source_coin: 'usdt', destination_coin: 'btc', source_amount: '40000', destination_amount: '1' };
  server.answers(
    '/api/v1/amm_orders/A1',
    exampleOrder({ ref: 'A1', status: 'filled', order_type: 'market', ...order }),
  );
  server.answers('/api/v1/amm_orders', { ref: 'A2' }, { method: 'POST', delay: 20 });
  // With empty order books the pool's price of 50,000 decides, and `setPoolPrice` is then enough
  // to move the amount.
  server.answers('/api/v1/order_books', {});
  server.answers('/api/v1/order_book_levels', {});
  const { store } = open(SwapAmmDetailsPage, 'A1');
  await waitFor(() => expect(selectAvailableCoinBalance(store.getState(), 3, 'btc')).toBe('1'));
  fireEvent.press(await screen.findByRole('button', { name: 'Swap back now' }));
  expect(screen.getByText(/~ 49,/)).toBeOnTheScreen();

  // 45,000 less 0.25 % is 44,887.50, hence the 44 looked for here and in the request at the end.
  act(() => setPoolPrice(45_000));
  expect(await screen.findByText(/You'd now get about 44,/)).toBeOnTheScreen();
  // The button to swap is gone until the new amount has been asked for, so the old one can't be
  // agreed to.
  expect(screen.queryByRole('button', { name: 'Swap' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Check the new amount' }));
  const swap = await screen.findByRole('button', { name: 'Swap' });
  fireEvent.press(swap); // the second press of a double one: the new amount wasn't read yet
  // Waits in real time until a press no longer counts as the second half of a double one. The
  // check for requests comes after the wait, so that a late one would be caught too.
  await act(() => new Promise(done => setTimeout(done, DOUBLE_PRESS)));
  expect(server.requests.filter(({ method }) => method === 'POST')).toEqual([]);
  fireEvent.press(swap);
  await waitFor(() => expect(server.requests.find(({ method }) => method === 'POST')).toBeDefined());
  const { body } = server.requests.find(({ method }) => method === 'POST') ?? {};
  // What is sent must be the new amount, not the 49 thousand that the dialog opened with.
  expect((body as { estimated_destination_amount: string }).estimated_destination_amount).toMatch(/^44/);
});
