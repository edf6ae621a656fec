/*
 * Renders the page with its features against a fake server and drives it as a user and the socket
 * would. A test first registers the answers, then open() mounts the page and logs somebody in;
 * after that it presses, types or passes in messages through hear(). Checks go by what is on the
 * screen and by the requests that the server has recorded. Several tests let real time pass,
 * because timers and the guard against double presses run by the clock.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { useState } from 'react';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { handleAccumulatedPriceLaddersUpdate } from '@/core/market';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { messagesMissed, socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import * as toast from '@/core/toast';
import { trade } from '@/features/p2p/trade-room/example';
import { coinDepositFeature } from '@/features/wallet/dashboard/histories/coin-deposits/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { coinAccount, openWalletMarket } from '@/testing/wallet';
import { investment } from '../example';
import type { InvestmentRecord } from '../records';
import InvestmentDetailsPage, { features } from '.';

/**
 * Answers for the record are registered here; closing and limits use the same path with /stop or
 * /setup_auto_close behind it.
 */
const pathOf = (ref: string) => `/api/v1/investments/${ref}`;

/** What one ETH is sold for; buyers of more than one pay less. */
const pays = (price: number) => {
  // Amounts and valuations are running totals. At a price of 2000 the first coin brings 2000, and
  // nine coins together bring 2008, as the eight beyond the first go for 1 each.
  const bids = [
    { amount: '1', price: String(price), valuation: String(price) },
    { amount: '9', price: '1', valuation: String(price + 8) },
  ];
  // This feeds the market directly, without the socket, so it works both before the page is
  // mounted and while it is showing.
  handleAccumulatedPriceLaddersUpdate({ pair: 'ethusdt', bids, asks: bids });
};

/**
 * Register the answers for the investment before calling this, since the page starts loading once
 * the user is set. The price is in place before the first render.
 */
function open(params: Record<string, string> = {}, price = 2000) {
  pays(price);
  openWalletMarket({
    invest_counter_coin: 'usdt',
    investment_valuator_enabled: true,
    margin_liquidation_ratio: { '2x': 1.6 },
    layer_to_names: { tron: { chain_name: 'Tron', layer_name: 'TRC20' } },
  });
  // Both answers are empty, so the prices in these tests come from pays() alone.
  server.answers('/api/v1/accumulated_price_ladders', { accumulated_price_ladders: [] });
  server.answers('/api/v1/rates/exchange', { exchange_rates: {} });
  // Page puts the working function here when it renders. The wrapper returned at the end reads the
  // variable at each call and so gets the latest one.
  let goTo = (_: string) => {};
  const Page = () => {
    const [ref, setRef] = useState('INV7');
    goTo = next => act(() => setRef(next));
    // Until somebody is logged in nothing is mounted, so the page makes no request without a user.
    return useIsLoggedIn() && <InvestmentDetailsPage match={{ params: { ref, ...params } }} location={{} as never} />;
  };
  const { store } = renderApp(
    <Page />,
    sessionFeature,
    socketFeature,
    coinDepositFeature,
    { slices: [locationSlice] },
    ...(features ?? []),
  );
  // The id 3 is also part of the channel name in hear(); change both together.
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  // Passes a record to the store as if the socket had delivered it. The example fills in the
  // fields that aren't given, so a test has to repeat a status such as awaiting in each message.
  const hear = (facts: Partial<InvestmentRecord>) => {
    const data = { channel: '3:investments', event: 'updated', investment: investment(facts) };
    act(() => void store.dispatch(socketMessageReceived({ eventFullName: 'socket:3:investments:updated', data })));
  };
  return { store, hear, goTo: (next: string) => goTo(next) };
}
const sent = (method: string) => server.requests.filter(one => one.method === method).map(({ path }) => path);
/**
 * Waiting inside act applies the state changes that timers cause in the meantime before the next
 * check runs.
 */
const seconds = (count: number) => act(() => new Promise(resolve => setTimeout(resolve, count * 1000)));

// With 1000 of own capital and 1000 lent, a sale at 2100 leaves 1100, at 1700 it leaves 700 and at
// 1600 it leaves 600.
test('the payout, the distance to the end and their picture follow the price, until the coins are sold', async () => {
  server.answers(pathOf('INV7'), investment());
  const { hear } = open({}, 2100);
  const payout = () => screen.getByTestId('investment-payout');
  await waitFor(() => expect(payout()).toHaveTextContent(/1,100\.00 USDTProfit: \+ 100\.00 USDT\(10\.0%\)/), {
    timeout: 3000,
  });
  const end = screen.getByTestId('closes-by-liquidation');
  // From 2100 down to 1600 is 500, or 23.8% of the price now; from 1700 it is 100, or 5.9%.
  expect(end).toHaveTextContent(/1,600\.\d* USDT23\.\d% below nowYou'd get about 600\.00 USDT/);
  // The marker is hidden from accessibility, so the query has to include hidden elements. Its
  // place is read from the second style in the list.
  const place = () => screen.getByTestId('price-now', { includeHiddenElements: true }).props.style[1].left;
  const before = Number.parseFloat(place());

  pays(1700);
  await waitFor(() => expect(payout()).toHaveTextContent(/700\.00 USDTLoss: - 300\.00 USDT/), { timeout: 3000 });
  expect(end).toHaveTextContent(/5\.\d% below now/);
  expect(Number.parseFloat(place())).toBeLessThan(before);

  // Closed at 1,600: neither the timer nor a late answer opens it again.
  hear({ status: 'stopped', current_profit: '-400', stopped_at_timestamp: 9 });
  // Without a status of its own this carries the example's started one. If it were accepted, the
  // payout would read 700.00 instead of 600.00.
  hear({ current_profit: '-300' });
  await seconds(1.1);
  expect(payout()).toHaveTextContent(/You got600\.00 USDT/);
  // A loss of 400 on 1000 is 40%, and with leverage 2 and no limit set that counts as liquidation.
  expect(screen.getByText(/we sold the coins to repay the loan/)).toBeOnTheScreen();
  expect(screen.queryByText('We lend you')).toBeNull();
  expect(screen.queryByTestId('end-investment')).toBeNull();
});

// The limit of 10 seconds is needed because the wait for the second answer alone may take 7, more
// than Jest allows a test by default.
test('the risk of a loan does not stay low while the price falls', async () => {
  server.answers(pathOf('INV7'), investment());
  open();
  expect(await screen.findByText('Low')).toBeOnTheScreen();
  // No message announces the new level, so it can appear only if the page asks the server again by
  // itself.
  server.answers(pathOf('INV7'), investment({ liquidity_risk_level: 'high' }));
  expect(await screen.findByText('High', undefined, { timeout: 7000 })).toBeOnTheScreen();
}, 10_000);

// Three outcomes follow each other: a refusal that enables the button again, an accepted request
// whose record still says started, and the message that the investment has stopped.
test('closing asks first with the payout, is sent once, and can be asked for again when it was refused', async () => {
  server.answers(pathOf('INV7'), investment({ current_profit: '50' }));
  server.refuses(`${pathOf('INV7')}/stop`, 'Try again soon.', { method: 'PUT' });
  const { hear } = open({}, 2050);
  const confirm = () => {
    fireEvent.press(screen.getByTestId('end-investment'));
    fireEvent.press(screen.getByTestId('dialog-confirm'));
  };
  await screen.findByTestId('end-investment');
  fireEvent.press(screen.getByTestId('end-investment'));
  expect(screen.getByText(/^You get about 1,050\.00 USDT/)).toBeOnTheScreen();
  confirm();
  await waitFor(() => expect(screen.getByTestId('end-investment')).toBeEnabled());

  server.answers(`${pathOf('INV7')}/stop`, investment({ current_profit: '50' }), { method: 'PUT' });
  await seconds(0.65); // a double press is one
  confirm();
  // Two in all, the refused request and this one, so neither confirmation went out twice.
  await waitFor(() => expect(sent('PUT')).toHaveLength(2));
  expect(await screen.findByText('Selling the coins')).toBeOnTheScreen();
  hear({ status: 'stopped', current_profit: '50', stopped_at_timestamp: 9 });
  expect(screen.getByTestId('investment-payout')).toHaveTextContent(/You got1,050\.00 USDT/);
});

test('one that waits says exactly what is missing, and where to send it by which network', async () => {
  // as const keeps the status a literal, which the record's type asks for, instead of widening it
  // to string.
  const waits = { status: 'awaiting', deposit_seconds_to_deadline: 605 } as const;
  server.answers(pathOf('INV7'), investment(waits));
  // 1000 needed less 320 in the wallet gives the 680 expected below.
  server.answers('/api/v1/users/coin_accounts', [coinAccount('usdt', '320')]);
  const { hear, store } = open({ usdt_getting_method: 'deposit' });
  expect(await screen.findByText('You need 680 USDT more to start this investment.')).toBeOnTheScreen();
  expect(screen.getByTestId('sending_amount')).toHaveTextContent('Send 680 USDT');
  // The address comes in by message while the page is open. Its type, tron, is shown as TRC20
  // through the layer names that open() sets.
  hear({ ...waits, deposit_address: 'TXYZ123456789', deposit_address_type: 'tron' });
  expect(await screen.findByTestId('coin-address-section')).toHaveTextContent(/TRC20/);

  // Covered: there is nothing to send, let alone less than nothing.
  server.answers('/api/v1/users/coin_accounts', [coinAccount('usdt', '1100')]);
  // After missed messages the balances are fetched again, which is how the raised one reaches the
  // page.
  act(() => void store.dispatch(messagesMissed()));
  expect(await screen.findByText(/^Your wallet holds enough/)).toBeOnTheScreen();
  expect(screen.queryByTestId('sending_amount')).toBeNull();
  // Both tabs stay when nothing is missing; just their content is replaced.
  expect(screen.getAllByRole('tab')).toHaveLength(2);
  // The key is found in the middle of the explanation, with other text on both sides.
  hear({ status: 'aborted', status_explanation: 'x handle_order_cancelled y' });
  expect(screen.getByText('Cancelled: the market had too few coins for this amount.')).toBeOnTheScreen();
  expect(screen.getByText('Nothing was taken from your wallet.')).toBeOnTheScreen();
  expect(screen.queryByTestId('investment-profit')).toBeNull();
});

test('nobody is told to send less than a deposit has to be: it would be lost', async () => {
  const address = { deposit_address: 'TXYZ123456789', deposit_address_type: 'tron' };
  server.answers(pathOf('INV7'), investment({ status: 'awaiting', deposit_seconds_to_deadline: 605, ...address }));
  // 1000 less 999.6 leaves 0.4, which is below the minimum of 1 set further down.
  server.answers('/api/v1/users/coin_accounts', [coinAccount('usdt', '999.6')]);
  open({ usdt_getting_method: 'deposit' });
  // This changes the shared config object in place, after open() and before the record is on the
  // screen. With a minimum of 1 for tron, the 0.4 that is missing becomes 1 to send, while the
  // warning keeps the true gap.
  Object.assign(COIN_CURRENCY_CONFIG, { coin_to_layers: { usdt: ['tron'] }, min_deposits: { usdt_tron: 1 } });
  expect(await screen.findByText('You need 0.4 USDT more to start this investment.')).toBeOnTheScreen();
  expect(screen.getByTestId('sending_amount')).toHaveTextContent('Send 1 USDT');
});

test('what is on its way to an investment is not asked for again', async () => {
  const address = { deposit_address: 'TXYZ123456789', deposit_address_type: 'tron' };
  server.answers(pathOf('INV7'), investment({ status: 'awaiting', deposit_seconds_to_deadline: 605, ...address }));
  server.answers('/api/v1/users/coin_accounts', [coinAccount('usdt', '320')]);
  // Within this test the name hides the helper sent() from above.
  const sent = { coin_currency: 'usdt', coin_address: 'TXYZ123456789', created_at_timestamp: 1, status: 'pending' };
  const arriving = (...amounts: string[]) => {
    // The index serves as the id, so the deposit of 600 keeps id 0 when the one of 80 joins it.
    const coin_deposits = amounts.map((coin_amount, id) => ({ ...sent, id, coin_amount }));
    server.answers('/api/v1/coin_deposits', { coin_deposits, meta: {} });
  };
  arriving('600');
  const { store } = open({ usdt_getting_method: 'deposit' });
  expect(await screen.findByText(/^600 USDT is on its way/)).toBeOnTheScreen();
  expect(screen.getByTestId('sending_amount')).toHaveTextContent('Send 80 USDT');
  // 600 and 80 together cover the gap of 680, so there is no amount left to ask for although the
  // wallet still holds 320.
  arriving('600', '80');
  act(() => void store.dispatch(messagesMissed()));
  expect(await screen.findByText(/^80 USDT is on its way/)).toBeOnTheScreen();
  expect(screen.queryByTestId('sending_amount')).toBeNull();
});

test('the missing coin is bought in the own country, and a running trade takes the place of the offers', async () => {
  const waits = { status: 'awaiting', deposit_seconds_to_deadline: 605 } as const;
  server.answers(pathOf('INV7'), investment(waits));
  server.answers('/api/v1/users/coin_accounts', [coinAccount('usdt', '320')]);
  server.answers('/api/v1/offers/best', { offers: [] });
  // No best offer matches 680, but these minimums show what is on sale. 700 is the smallest that
  // reaches 680, so it is the amount that the button searches for; 900 is more than needed and 5
  // lies below the gap.
  server.answers('/api/v1/offers', { offers: [{ min_amount: '900' }, { min_amount: '700' }, { min_amount: '5' }] });
  const { hear } = open();
  await screen.findByTestId('buying-trade');
  // The path includes the query, so the amount of each search can be checked, in the order in
  // which they were sent.
  const searches = () =>
    server.requests.filter(({ path }) => path.startsWith('/api/v1/offers/best')).map(one => one.path);
  await waitFor(() => expect(searches()).toHaveLength(1));
  expect(searches()[0]).toMatch(/offer_type=sell&coin_currency=usdt&amount=680&country_code=vn/);
  // Nobody sells so little: for a trade from elsewhere in the market the investment doesn't wait.
  expect(await screen.findByText('Money that comes too late stays in your wallet.')).toBeOnTheScreen();
  expect(screen.queryByText(/your investment waits for it/)).toBeNull();
  // Nor for what an offer of their own brings: nobody is told to create one.
  expect(await screen.findByText('No other user is selling 680 USDT right now.')).toBeOnTheScreen();
  // What somebody does sell is bought here, for the investment.
  fireEvent.press(await screen.findByTestId('buy-more'));
  await waitFor(() => expect(searches()[1]).toMatch(/amount=700&/));
  expect(screen.queryByTestId('create-offer')).toBeNull();

  hear({ ...waits, trade_with_role: trade() });
  expect(screen.getByText(/your investment waits for it/)).toBeOnTheScreen(); // most trades take longer than the time left
  expect(screen.getByTestId(/^trade-item/)).toBeOnTheScreen();
  expect(screen.queryByTestId('buying-trade')).toBeNull();
  // A cancelled trade brings no coins, so the offers come back in its place.
  hear({ ...waits, trade_with_role: trade({ status: 'cancelled' }) });
  expect(screen.getByTestId('buying-trade')).toBeOnTheScreen();
  await seconds(0.05);
  // One search for 680, one for 700 and one after the cancelled trade. The short wait before this
  // would let a surplus one show up.
  expect(searches()).toHaveLength(3);
});

test('limits are set in percent and shown as prices; one that would close it now is refused in words', async () => {
  // The spy keeps the notice from being shown and records its words; it is restored at the end so
  // that later tests get the real function.
  const notice = jest.spyOn(toast, 'noticeSuccess').mockReturnValue(undefined as never);
  server.answers(pathOf('INV7'), investment({ current_profit: '100' }));
  server.answers(`${pathOf('INV7')}/setup_auto_close`, true, { method: 'PUT' });
  open({}, 2100);
  fireEvent.press(await screen.findByRole('button', { name: 'Set limits' }));
  const form = within(await screen.findByTestId('invest-auto-close'));
  // The profit is 100 on 1000, or 10%, so a take-profit of 5% has been passed already. The
  // stop-loss of 45% lies beyond the 40% at which the loan ends the investment.
  fireEvent.changeText(form.getByLabelText(/Take-profit/), '5');
  fireEvent.changeText(form.getByLabelText(/Stop-loss/), '45');
  fireEvent.press(form.getByTestId('dialog-confirm'));
  expect(await form.findByText('The price is past this already. Enter more.')).toBeOnTheScreen();
  expect(form.getByText('Enter less than 40%.')).toBeOnTheScreen();

  fireEvent.changeText(form.getByLabelText(/Take-profit/), '');
  fireEvent.changeText(form.getByLabelText(/Stop-loss/), '15');
  // A loss of 15% on 1000 is 150: the one coin, bought at 2000, then costs 1850, and 850 of the
  // own capital is left.
  expect(await form.findByText(/^When 1 ETH costs 1,850\.\d* USDT\. You'd get about 850\.00 USDT\./)).toBeOnTheScreen();
  await seconds(0.65); // a double press is one
  fireEvent.press(form.getByTestId('dialog-confirm'));
  await waitFor(() => expect(sent('PUT')).toHaveLength(1));
  // An emptied field is sent as null, not as 0, and the stop-loss is typed as a positive number
  // but sent as a negative one.
  expect(server.requests.find(({ method }) => method === 'PUT')?.body).toEqual({
    auto_close_upper_pnl_percentage: null,
    auto_close_lower_pnl_percentage: -15,
  });
  await waitFor(() => expect(notice).toHaveBeenCalledWith(expect.stringMatching(/^Your limits are saved/)));

  // Without any, none of them closes it.
  fireEvent.press(await screen.findByRole('button', { name: 'Set limits' }));
  fireEvent.changeText(screen.getByLabelText(/Stop-loss/), '');
  await seconds(0.65);
  expect(screen.queryByText(/^When 1 ETH costs/)).toBeNull(); // the loan's own end is no limit that somebody has set
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  await waitFor(() => expect(notice).toHaveBeenLastCalledWith(expect.stringMatching(/^Your limits have been removed/)));
  notice.mockRestore();
});

test('limits that were typed and not set are gone when the dialog opens again', async () => {
  server.answers(pathOf('INV7'), investment({ auto_close_lower_pnl_percentage: -30 }));
  open();
  const openLimits = async () => {
    fireEvent.press(await screen.findByRole('button', { name: 'Set limits' }));
    return within(await screen.findByTestId('invest-auto-close'));
  };
  const form = await openLimits();
  fireEvent.changeText(form.getByLabelText(/Stop-loss/), '15');
  await waitFor(() => expect(form.getByLabelText(/Stop-loss/).props.value).toBe('15'));
  // The async act lets the closing of the dialog settle before it is opened again.
  await act(async () => fireEvent.press(form.getByTestId('dialog-cancel')));
  // The stored limit of -30 appears as 30 and not as the 15 that was typed, so the form starts
  // from the record at each opening.
  expect((await openLimits()).getByLabelText(/Stop-loss/).props.value).toBe('30');
  expect(sent('PUT')).toEqual([]);
});

test('one page never shows the investment of another', async () => {
  server.answers(pathOf('INV7'), investment());
  server.refuses(pathOf('INV8'), 'Not there.');
  const { goTo } = open();
  await screen.findByTestId('investment-payout');
  // The ref changes on a page that stays mounted, so state kept from INV7 could still be showing.
  goTo('INV8');
  // This runs before INV8 has been answered: the old payout has to go at once, not when the
  // refusal arrives.
  expect(screen.queryByTestId('investment-payout')).toBeNull();
  expect(await screen.findByText('Not there.')).toBeOnTheScreen();
  expect(screen.queryByTestId('end-investment')).toBeNull();
});
