/*
 * Drives the whole swap page through a real store and a stubbed server: a test opens it, types,
 * presses, then reads the screen, the requests and the recorded moves. `open` sets up the market,
 * the user and a BTC balance, and hands back the store with a growing list of navigation requests.
 * A swap takes two presses, one for the last look and one to order, and both depend on a quote
 * having come in. Tests change price, order or location between those steps to check what the page
 * does. Amounts follow from a price of 50,000 USDT and a fee of 0.3%.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { accountsFeature } from '@/core/accounts';
import { assignNewAccount } from '@/core/accounts/actions';
import * as analytics from '@/core/analytics/sendEventLog';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { locationChanged, stateGo } from '@/core/location/actions';
import { handleAccumulatedPriceLaddersUpdate, handleSwapOrderUpdate } from '@/core/market';
import { setAmmPoolState, updateAmmPoolStates } from '@/core/market/actions';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import * as toast from '@/core/toast';
import * as platform from '@/platform/openURL';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openSwapMarket, setPoolPrice } from '@/testing/swapMarket';
import { coinAccount } from '@/testing/wallet';
import SwapPage, { features } from '.';

/**
 * Stub the order endpoint before the order is pressed; `open` itself only answers for the
 * accounts. The default of 2 BTC covers the usual 0.1, so a test about too little money has to
 * pass its own balance.
 */
async function open({ params = {}, settings = {}, balance = '2' } = {}) {
  openSwapMarket(settings);
  server.answers('/api/v1/users/coin_accounts', [coinAccount('btc', balance)]);
  // The saga pushes into this same array after `open` has returned, so a test can destructure it
  // early and read it late.
  const moves: unknown[] = [];
  function* watchMoves() {
    yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
  }
  const { store } = renderApp(
    <SwapPage match={{ params: { mode: 'swap', ...params } } as never} />,
    { slices: [locationSlice], routines: { watchMoves } },
    sessionFeature,
    accountsFeature,
    ...(features ?? []),
  );
  // The account is put into the store as well as behind the server, so the balance doesn't hang on
  // when the page asks for it.
  await act(async () => {
    store.dispatch(setCurrentUser({ id: 3, username: 'linh' }));
    store.dispatch(assignNewAccount({ account: coinAccount('btc', balance) }));
  });
  return { store, moves };
}
const type = (field: string, text: string) => act(async () => fireEvent.changeText(screen.getByTestId(field), text));
/**
 * Looks for the button until it appears, so a press may follow straight after typing, even if the
 * button only comes with the next sheet.
 */
const press = async (name: string) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(button));
};
/**
 * The ending matches `amm_orders`, `limit_orders` and `instant_orders` alike, so an empty list
 * means that no kind of order was sent.
 */
const placed = () => server.requests.filter(({ method, path }) => method === 'POST' && path.endsWith('orders'));

const elsewhere = {
  ...{ type: 'root.dashboard.wallets', pathname: '/home/vn/dashboard/wallets', search: '' },
  ...{ payload: {}, query: {} },
};

// Storage outlasts a rendered page, so what one test leaves there would otherwise be read by the
// next.
beforeEach(() => AsyncStorage.clear());

test('what somebody saw in the last look is what is ordered, once; the fields are free again when it is placed', async () => {
  const order = { ref: 'AMM1', status: 'pending' };
  // The delay keeps the order under way for a moment after the press, instead of having it
  // answered at once.
  server.answers('/api/v1/amm_orders', order, { method: 'POST', delay: 20 });
  const { moves } = await open();
  await type('sourceAmount', '0.1');
  // Quicker than the quote: the last look waits for it.
  await press('Check your swap');
  const swap = await screen.findByRole('button', { name: 'Swap 0.1 BTC' });
  // Read before the order is pressed, since the field is emptied afterwards. The fee takes 0.0003
  // of the 0.1 BTC, and 0.0997 × 50,000 gives 4985. The separator has to go before `Number` can
  // read it.
  const seen = screen.getByTestId('destinationAmount').props.value;
  expect(Number(seen.replace(',', ''))).toBeCloseTo(4985, 0);
  // The first press only opens the last look; an order sent by it would show up here.
  expect(placed()).toEqual([]);
  await act(async () => fireEvent.press(swap));
  await waitFor(() => expect(screen.getByTestId('sourceAmount').props.value).toBe(''));
  // Comparing the whole list, not just looking for a match, is what proves that one order was sent
  // and not two.
  expect(placed().map(({ body }) => body)).toEqual([
    expect.objectContaining({
      source_coin: 'btc',
      destination_coin: 'usdt',
      source_amount: '0.1',
      estimated_destination_amount: seen.replace(',', ''),
      slippage_tolerance: 0.005,
    }),
  ]);
  expect(moves).toContainEqual(expect.objectContaining({ type: 'root.swapAmmDetails', payload: { ref: 'AMM1' } }));
});

test('whoever opened another page before the answer came stays there', async () => {
  server.answers('/api/v1/amm_orders', { ref: 'AMM1', status: 'pending' }, { method: 'POST' });
  const { store, moves } = await open();
  await type('sourceAmount', '0.1');
  await press('Check your swap');
  const swap = await screen.findByRole('button', { name: 'Swap 0.1 BTC' });
  // Both happen in one `act`, so the page has already been left when the answer is dealt with.
  await act(async () => {
    fireEvent.press(swap);
    store.dispatch(locationChanged(elsewhere));
  });
  // The form is emptied even for somebody who has left. Waiting for that shows the answer has been
  // handled; without it, the missing move below would prove nothing.
  await waitFor(() => expect(screen.getByTestId('sourceAmount').props.value).toBe(''));
  expect(moves).not.toContainEqual(expect.objectContaining({ type: 'root.swapAmmDetails' }));
});

test('whoever opened another page before the refusal came hears of it there', async () => {
  server.refuses('/api/v1/amm_orders', 'The price has changed.', { method: 'POST' });
  const { store } = await open();
  await type('sourceAmount', '0.1');
  await press('Check your swap');
  const swap = await screen.findByRole('button', { name: 'Swap 0.1 BTC' });
  // Spied on only now, so that the list of calls holds nothing from opening the page or from the
  // last look.
  const told = jest.spyOn(toast, 'noticeError');
  await act(async () => {
    fireEvent.press(swap);
    store.dispatch(locationChanged(elsewhere));
  });
  // The exact list of calls means one notice with that text as its sole argument.
  await waitFor(() => expect(told.mock.calls).toEqual([['The price has changed.']]));
  expect(screen.queryByText('The price has changed.')).toBeNull();
});

test('the same amount can be swapped again', async () => {
  server.answers('/api/v1/amm_orders', { ref: 'AMM1', status: 'pending' }, { method: 'POST' });
  await open();
  await type('sourceAmount', '0.1');
  await press('Check your swap');
  await press('Swap 0.1 BTC');
  await waitFor(() => expect(screen.getByTestId('sourceAmount').props.value).toBe(''));
  // The field was empty in between, so this counts as a new input although the amount is the old
  // one. Anything kept from the first order that blocks an equal second one would keep the button
  // below from coming.
  await type('sourceAmount', '0.1');
  await press('Check your swap');
  expect(await screen.findByRole('button', { name: 'Swap 0.1 BTC' })).toBeOnTheScreen();
});

test('a voucher that is chosen goes with the next swap that is large enough for it, and with no other', async () => {
  // With these terms a swap needs to be worth 20 USDT, and brings back 1% of its value up to 5
  // USDT.
  const terms = { cashback_percentage: '1', min_volume_usdt: '20', max_cashback_usdt: '5' };
  const voucher = { id: 1, code: 'BACK1', title: '1% back', type: 'swap', status: 'active', ...terms };
  // The second voucher differs only in its id and type, so its absence from the list below can
  // only come from the page sorting by these.
  server.answers('/api/v1/user/user_vouchers', { user_vouchers: [voucher, { ...voucher, id: 2, type: 'lending' }] });
  server.answers('/api/v1/amm_orders', { ref: 'AMM1', status: 'pending' }, { method: 'POST' });
  const { store } = await open();
  // These rates turn the BTC amounts into the USDT value that the voucher's minimum is held
  // against.
  const rates = { token0_exchange_rate: 50_000, token1_exchange_rate: 1 };
  await act(async () => store.dispatch(setAmmPoolState({ 1: { id: 1, token0: 'btc', token1: 'usdt', ...rates } })));
  const swap = async (amount: string) => {
    await type('sourceAmount', amount);
    await press('Check your swap');
    // The sheet is awaited first, because the cashback line may rightly be missing: a plain query
    // made too early would give null for the wrong reason.
    const cashback = (await screen.findByTestId('swap-confirm')) && screen.queryByTestId('voucher-cashback');
    const said = cashback && within(cashback).getByText(/USDT|small/).props.children;
    await press(`Swap ${amount} BTC`);
    // The next round types into the same field, so this order has to be finished and the form
    // emptied first.
    await waitFor(() => expect(screen.getByTestId('sourceAmount').props.value).toBe(''));
    return said;
  };
  await press('Voucher: Choose a voucher');
  expect(screen.queryByTestId('voucher-2')).toBeNull();
  await press('Use');
  await screen.findByRole('button', { name: 'Voucher: 1% back' });
  // 0.0003 BTC is worth 15 USDT, short of the 20 needed: the voucher stays chosen but unused.
  // 0.002 BTC is worth 100, and 1% of that is 1 USDT. 0.003 BTC would be large enough too, but by
  // then the voucher has gone with the second swap.
  expect(await swap('0.0003')).toBe('This swap is too small for your voucher.');
  expect(await swap('0.002')).toBe('~ 1 USDT');
  expect(await swap('0.003')).toBeNull();
  const codes = placed().map(({ body }) => (body as { voucher_code: string | null }).voucher_code);
  expect(codes).toEqual([null, 'BACK1', null]);
});

test('the last look in India names what arrives once the tax is kept; what is ordered is the whole', async () => {
  server.answers('/api/v1/amm_orders', { ref: 'AMM1', status: 'pending' }, { method: 'POST' });
  await open({ params: { country: 'in' }, settings: { tds_deduction_enabled: true } });
  await type('sourceAmount', '0.1');
  await press('Check your swap');
  const sheet = within(await screen.findByTestId('swap-confirm'));
  const whole = Number(screen.getByTestId('destinationAmount').props.value.replace(',', ''));
  // One percent, rounded down to whole cents: 4985.3 gives 4985 / 100 = 49.85, which leaves
  // 4935.45 to arrive.
  const tax = Math.floor(whole) / 100;
  expect(sheet.getByTestId('withheld-tax')).toHaveTextContent(`TDS (1%)${tax} USDT`);
  expect(sheet.getByText(`${(whole - tax).toLocaleString('en')} USDT`)).toBeOnTheScreen();
  await press('Swap 0.1 BTC');
  // The tax is taken off for display only; the order carries the amount before it.
  expect(placed()[0]?.body).toMatchObject({ estimated_destination_amount: String(whole) });
});

test('a refused swap says why, and what was typed stays', async () => {
  server.refuses('/api/v1/amm_orders', 'The price has changed.', { method: 'POST' });
  await open();
  await type('sourceAmount', '0.1');
  await press('Check your swap');
  await press('Swap 0.1 BTC');
  expect(await screen.findByText('The price has changed.')).toBeOnTheScreen();
  expect(screen.getByTestId('sourceAmount').props.value).toBe('0.1');
});

test('a swap that is turned down later on is told of, though nobody reads any longer that it is on its way', async () => {
  // Has to come before the page is opened, so that the timer which takes the notice away is one
  // the test can move forward.
  jest.useFakeTimers();
  const order = { ref: 'AMM1', source_coin: 'btc', created_at_timestamp: 1, status: 'pending' };
  server.answers('/api/v1/amm_orders', order, { method: 'POST' });
  await open();
  await type('sourceAmount', '0.1');
  await press('Check your swap');
  await press('Swap 0.1 BTC');
  expect(await screen.findByText("Your swap has been placed, but isn't done yet.")).toBeOnTheScreen();
  await act(async () => jest.advanceTimersByTime(5000)); // long read, and gone
  expect(screen.queryByText("Your swap has been placed, but isn't done yet.")).toBeNull();
  const refusal = { status: 'rejected', status_explanation: 'The price has changed.' };
  // The same `ref` with a new status, as a later update of this order. The notice joins the
  // explanation to a sentence about the coin in `source_coin`.
  await act(async () => handleSwapOrderUpdate({ ...order, ...refusal }));
  expect(
    screen.getByText("The price has changed. The BTC that wasn't swapped is back in your wallet."),
  ).toBeOnTheScreen();
  jest.useRealTimers();
});

test('who is still reading when the price gets worse than they accepted is asked again, about the new amount', async () => {
  server.answers('/api/v1/amm_orders', { ref: 'AMM1', status: 'pending' }, { method: 'POST' });
  await open();
  await type('sourceAmount', '0.1');
  await press('Check your swap');
  await screen.findByRole('button', { name: 'Swap 0.1 BTC' });
  // At 49,000 the 0.0997 BTC left after the fee bring about 4885 USDT, some 2% less and so beyond
  // the accepted 0.5%.
  await act(async () => setPoolPrice(49_000));
  await press('Check the new amount');
  // Read after the new amount was asked for; the check against 4885 at the end makes sure it isn't
  // the old 4985 that was ordered.
  const amount = screen.getByTestId('destinationAmount').props.value.replace(',', '');
  await press('Swap 0.1 BTC');
  expect(placed()).toEqual([
    expect.objectContaining({ body: expect.objectContaining({ estimated_destination_amount: amount }) }),
  ]);
  expect(Number(amount)).toBeCloseTo(4885, 0);
});

test('in India, the new amount is told after the tax, as on the sheets before and after it', async () => {
  await open({ params: { country: 'in' }, settings: { tds_deduction_enabled: true } });
  await type('sourceAmount', '0.1');
  await press('Check your swap');
  await screen.findByRole('button', { name: 'Swap 0.1 BTC' });
  await act(async () => setPoolPrice(49_000));
  const told = await screen.findByText(/^The price has changed\. You'd now get about /);
  // Cuts the amount with its unit out of the sentence, so that the very same text can be looked
  // for on the next sheet.
  const amount = /[\d.,]+ USDT/.exec(String(told.props.children))?.[0] ?? '';
  await press('Check the new amount');
  expect(within(await screen.findByTestId('swap-confirm')).getByText(amount)).toBeOnTheScreen();
});

test('who cannot pay the new price is led to a deposit', async () => {
  await open({ params: { currency: 'btc' }, balance: '0.1' });
  // Here the amount to get is typed and the cost follows. At 50,000 it is 4980 / 50,000 / 0.997,
  // about 0.0999 BTC, just within the balance of 0.1. At 49,000 it is about 0.1019, which is too
  // much.
  await type('destinationAmount', '4980');
  await press('Check your swap');
  await screen.findByRole('button', { name: /^Swap 0\.09\d* BTC$/ });
  await act(async () => setPoolPrice(49_000));
  await press('Check the new amount');
  expect(await screen.findByRole('button', { name: 'Deposit' })).toBeOnTheScreen();
  expect(screen.queryByTestId('swap-confirm')).toBeNull();
});

test('an order below the market is placed only after its user agreed to the worse price', async () => {
  server.answers('/api/v1/limit_orders', { ref: 'LIM1', status: 'executing' }, { method: 'POST' });
  await open();
  await act(async () => fireEvent.press(screen.getByRole('radio', { name: 'At your price' })));
  await type('sourceAmount', '0.1');
  await type('limitPrice', '45000');
  await press('Check your order');
  // This press doesn't order yet: it leads to a second question, whose button stays disabled until
  // the box is ticked.
  await press('Swap 0.1 BTC');
  // 45,000 is a tenth below 50,000. The pattern allows for either side of 10%, so it doesn't
  // depend on how the fee enters the comparison.
  expect(await screen.findByText(/^Your price is (9|10)\.\d\d% worse than the market price\.$/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  await act(async () => fireEvent.press(screen.getByRole('checkbox', { name: 'I accept this worse price' })));
  await press('Confirm');
  expect(placed()).toEqual([
    expect.objectContaining({
      path: '/api/v1/limit_orders',
      body: expect.objectContaining({ source_amount: '0.1', limit_price: '45000' }),
    }),
  ]);
});

test('in India, whoever agrees to a worse price reads what is left after the tax', async () => {
  await open({ params: { country: 'in' }, settings: { tds_deduction_enabled: true } });
  await act(async () => fireEvent.press(screen.getByRole('radio', { name: 'At your price' })));
  await type('sourceAmount', '0.1');
  await type('limitPrice', '45000');
  await press('Check your order');
  const sheet = within(await screen.findByTestId('swap-confirm'));
  // 0.1 BTC at 45,000 is 4500 USDT before deductions. The pattern only finds the amount; the test
  // is that the next sheet repeats it to the letter.
  const left = sheet.getByText(/^4,4\d\d(\.\d+)? USDT$/).props.children;
  await press('Swap 0.1 BTC');
  expect(await screen.findByText(`You're swapping 0.1 BTC for ${left}`)).toBeOnTheScreen();
});

test('an order that a link has filled in can be placed at the market’s price, and does not claim to wait for it', async () => {
  // The link brings the order type and the amount but no price, and none is typed, so the price
  // has to come from the form.
  await open({ params: { orderType: 'limit', sourceAmount: '0.1' } });
  await press('Check your order');
  expect(await screen.findByText(/^The market is at your price/)).toBeOnTheScreen();
  expect(screen.queryByText(/until the market reaches your price/)).toBeNull();
  expect(await screen.findByRole('button', { name: 'Swap 0.1 BTC' })).toBeOnTheScreen();
});

test('an order that eats up a thin order book is placed only after its user agreed to the worse price', async () => {
  server.answers('/api/v1/instant_orders', { ref: 'INS1', status: 'placing' }, { method: 'POST' });
  await open({ params: { currency: 'eth' } });
  // The rows are running totals: 1 ETH at 2000, then 10 more at 1000. Selling 10 ETH brings 2000 +
  // 9 × 1000 = 11,000 before fees, against 20,000 at the best price.
  const bids = [
    { price: 2000, amount: 1, valuation: 2000 },
    { price: 1000, amount: 11, valuation: 12_000 },
  ];
  await act(async () => handleAccumulatedPriceLaddersUpdate({ pair: 'ethusdt', bids, asks: [] }));
  await type('sourceAmount', '10');
  await press('Check your swap');
  // Unlike an order at one's own price, this one has its box on the last look itself, so it is the
  // swap button that waits for it.
  expect(await screen.findByRole('button', { name: 'Swap 10 ETH' })).toBeDisabled();
  await act(async () => fireEvent.press(screen.getByRole('checkbox', { name: 'I accept this worse price' })));
  const promised = screen.getByTestId('destinationAmount').props.value.replace(',', '');
  await press('Swap 10 ETH');
  expect(placed()).toEqual([
    expect.objectContaining({ body: expect.objectContaining({ estimated_destination_amount: promised }) }),
  ]);
});

test('whoever has too little is led to a deposit that is not too small to arrive, and nothing is swapped', async () => {
  const { moves } = await open({ balance: '0.0999' });
  // Only 0.0001 BTC is missing, but a deposit that small is below the minimum, so the sheet has to
  // name 0.0002 instead.
  COIN_CURRENCY_CONFIG.min_deposits = { btc: '0.0002' };
  await type('sourceAmount', '0.1');
  expect(await screen.findByText("You don't have enough BTC available.")).toBeOnTheScreen();
  await press('Check your swap');
  expect(await screen.findByText(/Deposit 0\.0002 BTC first/)).toBeOnTheScreen();
  await press('Deposit');
  expect(moves).toContainEqual({ type: 'root.dashboard.wallets', payload: { currency: 'btc', action: 'deposit' } });
  expect(placed()).toEqual([]);
});

// The last column is the hint expected under the form. The balances are 0.05 BTC, 1,000,000 VND
// and 10 of the third coin, so each amount is more than its user has.
test.each([
  ['a coin: what is missing', 'btc', '0.1', 'You need 0.05 BTC more. You can deposit it in the next step.'],
  ['money: all of it, so nobody reads another amount before', 'vnd', '3000000', "You don't have enough VND available."],
  ['no coin that can only be earned', 'kovra', '20', undefined],
])('the form promises the deposit that comes next, of %s', async (_, currency, amount, hint) => {
  const { store } = await open({ params: { currency }, balance: '0.05' });
  await act(async () => {
    store.dispatch(assignNewAccount({ account: coinAccount('vnd', '1000000') }));
    store.dispatch(assignNewAccount({ account: coinAccount('kovra', '10') }));
  });
  await type('sourceAmount', amount);
  // Once the balance is shown, the form knows enough to give a hint; only then does a missing one
  // mean something, as the last case needs.
  await screen.findByText(/^Available: /);
  // With no hint on screen the query gives null and the chain undefined, which is what the last
  // case expects.
  expect(screen.queryByText(/^You (need|don't have)/)?.props.children).toBe(hint);
});

test('without a price nothing can be confirmed, and the form says so', async () => {
  const { store } = await open();
  const dollars = { token0_exchange_rate: '50000', token1_exchange_rate: '1' };
  const poolStates = { 1: { id: 1, token0: 'btc', token1: 'usdt', ...dollars } };
  act(() => void store.dispatch(updateAmmPoolStates({ poolStates })));
  // At 50,000 this is worth 0.0005 USDT, while the least amount named below is worth 0.1.
  await type('sourceAmount', '0.00000001'); // less than a cent
  expect(await screen.findByText('The least you can swap is 0.000002 BTC.')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Check your swap' })).toBeDisabled();
});

test('coins of the sister product stand beside the others, and are bought there', async () => {
  const opened = jest.spyOn(platform, 'openURL').mockResolvedValue(true);
  const names = { mirvalo_symbol_and_name_mapping: { near: 'NEAR Protocol' } };
  // `btc` stands in the sister product's list as well, yet the check below wants it left out of
  // that tab.
  await open({ settings: { mirvalo_coins: ['btc', 'near'], mirvalo_url: 'https://sister.test', ...names } });
  await press('From: BTC. Choose another one');
  fireEvent.press(await screen.findByRole('tab', { name: 'Mirvalo' }, { timeout: 2000 }));
  expect(screen.queryByTestId('btc-item')).toBeNull();
  await act(async () => fireEvent.press(screen.getByText('NEAR Protocol')));
  expect(opened).toHaveBeenCalledWith('https://sister.test');
  // Picking such a coin opens the other product and leaves the form's own choice as it was.
  expect(screen.getByRole('button', { name: /^From: BTC/ })).toBeOnTheScreen();
});

test('whoever compares the form can read what the estimate is made of beside it', async () => {
  const { store } = await open();
  const sent = jest.spyOn(analytics, 'sendEventLog');
  expect(screen.queryByText('Amount of USDT:')).toBeNull();
  // The same user again, now with the variant: the page has to change while it is open, without
  // being rendered anew.
  await act(async () =>
    store.dispatch(setCurrentUser({ id: 3, username: 'linh', ab_testing_variant: 'swapFormVariantA' })),
  );
  expect(screen.getByText('Amount of USDT:')).toBeOnTheScreen();
  // Without an amount there is no estimate to explain, so the button comes only after typing.
  expect(screen.queryByTestId('explain-estimate')).toBeNull();
  await type('sourceAmount', '0.1');
  fireEvent.press(await screen.findByTestId('explain-estimate'));
  const sheet = within(screen.getByTestId('estimate-explained'));
  expect(sheet.getByText(/^This is an estimate/)).toBeOnTheScreen();
  // 0.3% of the 0.1 BTC typed, named in the coin that is given.
  expect(sheet.getByTestId('estimated-fee')).toHaveTextContent(/0\.0003 BTC$/);
  expect(sent).toHaveBeenCalledWith(
    'swap_view_show_fee_dialog',
    expect.objectContaining({ source_amount: '0.1', coin_pair: 'btc_usdt' }),
  );
  await act(async () => fireEvent.press(screen.getByRole('radio', { name: 'At your price' })));
  // At a price of one's own the result no longer moves with the market, so the explanation changes
  // and the warning goes.
  await type('limitPrice', '60000');
  expect(await screen.findByText('What you get at your price, after the fee.')).toBeOnTheScreen();
  expect(screen.queryByText(/the price can change/)).toBeNull();
});

test('another coin is found by its code or its name; what can still be got for it stays', async () => {
  await open({ settings: { major_coins: ['usdt'], altcoin_currencies: ['eth'] } });
  await press('From: BTC. Choose another one');
  // Capitals and the spaces around the code must not keep the coin from being found.
  fireEvent.changeText(await screen.findByRole('searchbox'), ' ETH ');
  expect(screen.queryByTestId('btc-item')).toBeNull();
  await act(async () => fireEvent.press(screen.getByTestId('eth-item')));
  expect(screen.getByRole('button', { name: /^From: ETH/ })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: /^To: USDT/ })).toBeOnTheScreen();
});
