/*
 * Tests NFT trading through the rendered page: marketplace, order book, own orders, presale, and
 * the arithmetic behind them. open() prepares the server's answers, opens a page and puts the
 * project and balances into the store; the tests then type and press, and read the screen, the
 * notices and the requests sent. hear() plays a socket message. A test has to set a new answer
 * before the step that asks for it, and has to wait before it reads the result.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { preAssignAllNewCoinAccounts } from '@/core/accounts/actions';
import { accountsFeature } from '@/core/accounts/feature';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { locationChanged } from '@/core/location/actions';
import { socketMessageReceived } from '@/core/socket';
import { exampleOrder } from '@/features/swap/orders/example';
import { swapCreateFeature } from '@/features/swap/quote/create';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { coinAccount } from '@/testing/wallet';
import { loadProjectSuccess } from '../actions';
import { artuvoProjectFeature } from '../feature';
import { Sale } from '../project/Sale';
import { NFTBalance } from '../project/sections/NFTBalance';
import type { ServerProject } from '../records';
import { buyInPresale } from './actions';
import { findHighestPrice, findLowestPrice } from './book/levels';
import { OrderBookContainer } from './book/OrderBookContainer';
import { nftTradingFeature } from './feature';
import { Marketplace } from './market/Marketplace';
import { getFinalPrice, getOrderPrice, getOrderQuantity, getPartDone, removePrefix } from './orders/orderFigures';
import { UserOrderBookContainer } from './orders/UserOrderBookContainer';

const nft = 'artuvotokenid4';
/**
 * The totals below rest on these figures: the best buyer pays 35, the cheapest seller wants 36.5,
 * and the 12 NFTs on offer cost 2 × 36.5 + 10 × 37 = 443 USDT together.
 */
const book = {
  buy: [{ price: '35', amount: '5' }],
  sell: [
    { price: '36.5', amount: '2' },
    { price: '37', amount: '10' },
  ],
};
/**
 * Sold out unless a test says otherwise; the facts are spread last and so win over the defaults.
 */
const project = (facts: Partial<ServerProject> = {}): ServerProject => ({
  ...{ id: '4', nft_id: '4', nft_name: nft, status: 'sold_out', price: '30', available_quantity: '0' },
  ...facts,
});

const Trading = () => (
  <>
    <Marketplace />
    <NFTBalance />
    <OrderBookContainer />
    <UserOrderBookContainer />
  </>
);

function open(
  Page = Trading,
  { facts = {}, isGuest = false, hasBalances = true, hasBook = true, testing_features = {} } = {},
) {
  // A refused order book is one that isn't known, which the page must tell apart from an empty
  // one.
  if (hasBook) server.answers(`/api/v1/artuvo/order_books/${nft}`, book);
  else server.refuses(`/api/v1/artuvo/order_books/${nft}`, 'Not now.');
  server.answers('/api/v1/limit_orders', { limit_orders: [] });
  server.answers('/api/v1/artuvo/projects/4', project(facts));
  // The user has 1,250 NFTs, with 200 more frozen, and 400 USDT; the limits and warnings below
  // follow from that.
  const accounts = [coinAccount(nft, '1250', { frozen_balance: '200' }), coinAccount('usdt', '400')];
  if (hasBalances) server.answers('/api/v1/users/coin_accounts', accounts);
  else server.refuses('/api/v1/users/coin_accounts', 'Not now.');
  const features = [accountsFeature, swapCreateFeature, artuvoProjectFeature, nftTradingFeature];
  const page = openPage({ default: Page, features }, {}, isGuest ? undefined : { testing_features });
  // NFTs get no decimal places; the digits of the other coins are kept.
  COIN_CURRENCY_CONFIG.precision_digits = { ...COIN_CURRENCY_CONFIG.precision_digits, [nft]: 0 };
  const { store } = page;
  act(() => {
    const place = { type: 'root.artuvo.project', payload: { id: '4' }, pathname: '/', search: '', query: {} };
    store.dispatch(locationChanged(place));
    store.dispatch(loadProjectSuccess({ data: project(facts) }));
    // Guests have no balances, and refused ones must stay unknown, so neither case puts any into
    // the store.
    if (isGuest || !hasBalances) return;
    store.dispatch(preAssignAllNewCoinAccounts({ accounts }));
  });
  // Plays an update on a channel; the fields of the message lie beside channel and event, not
  // below them.
  const hear = (channel: string, message: object) =>
    act(() => {
      const data = { channel, event: 'update', ...message };
      store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:update`, data }));
    });
  return { ...page, hear };
}

/**
 * Lets answers arrive and the page render them, within act. An answer with a longer delay than
 * these 20 ms is still on its way afterwards.
 */
const settled = () => act(() => new Promise(resolve => setTimeout(resolve, 20)));
const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);
const confirm = async () => {
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  await settled();
};
/**
 * The bodies of what was sent to a path, without reads. Refused requests count too, so the length
 * is the number of attempts.
 */
const sent = (path: string) =>
  server.requests.filter(one => one.method !== 'GET' && one.path === path).map(({ body }) => body);

test('where nobody buys or sells any more, no price is promised', async () => {
  const { hear } = open();
  await settled();
  // This replaces the loaded book, so 36.50 and 35.00 give way to dashes.
  hear(`artuvo_order_book_${nft}`, { buy: [], sell: [] });
  expect(screen.getByTestId('marketplace')).toHaveTextContent(/Buy from-- USDT.*Sells for up to-- USDT/);
});

test('whoever sells is held to what they own and to the least price; a refused order stays on the screen', async () => {
  const { notices } = open();
  // Before the book has arrived there are dashes as well, not zeros.
  expect(screen.getByTestId('marketplace')).toHaveTextContent(/Buy from-- USDT.*Sells for up to-- USDT/);
  await settled();
  expect(screen.getByTestId('marketplace')).toHaveTextContent(/Buy from36.50 USDT.*Sells for up to35.00 USDT/);
  expect(screen.getByTestId('nft-balance')).toHaveTextContent(/NFTs you own: 1,250 .* In your sell orders: 200\.$/);
  fireEvent.press(screen.getByTestId('sell-nft'));
  // Submitting from the keyboard has to show the error of the empty quantity, just as the confirm
  // button would.
  fireEvent(screen.getByTestId('price'), 'submitEditing');
  await settled();
  expect(screen.getByText("This can't be empty.")).toBeOnTheScreen();
  expect(screen.getByTestId('price').props.value).toBe('35'); // what the best buyer pays
  // One more than the 1,250 owned. The 200 in sell orders are not taken off that limit.
  type('quantity', '1251');
  type('price', '0.5');
  await confirm();
  expect(screen.getByText('The most you can enter: 1,250')).toBeOnTheScreen();
  expect(screen.getByText('Enter 1 or more.')).toBeOnTheScreen();
  type('quantity', '3');
  type('price', '36.1');
  // 3 × 36.1 = 108.3.
  expect(screen.getByTestId('total-price')).toHaveTextContent('You get: 108.30 USDT');
  await confirm();

  // The POST is refused while the total stays on the screen, so the same order can be confirmed
  // again further down.
  server.refuses('/api/v1/limit_orders', 'Not now.', { method: 'POST' });
  expect(screen.getByTestId('order-total')).toHaveTextContent('You get108.30 USDT');
  await confirm();
  expect(notices).toEqual(['Not now.']);
  server.answers('/api/v1/limit_orders', exampleOrder({ ref: 'BOOK9' }), { method: 'POST' });
  await act(() => new Promise(resolve => setTimeout(resolve, 600))); // closer presses count as one
  await confirm();
  // Amounts are sent as plain strings without padding: '108.3', although the screen shows 108.30.
  expect(sent('/api/v1/limit_orders').at(-1)).toEqual({
    source_coin: nft,
    destination_coin: 'usdt',
    source_amount: '3',
    limit_price: '36.1',
    estimated_destination_amount: '108.3',
    request_key: expect.any(String),
  });
  await waitFor(() => expect(screen.queryByTestId('order-confirm-dialog')).not.toBeOnTheScreen());
  // After the order went through, the dialog must open empty, so that the same quantity isn't sold
  // twice by accident.
  fireEvent.press(screen.getByTestId('sell-nft'));
  expect(screen.getByTestId('quantity').props.value).toBe('');
});

// 3.6 against a best buyer at 35 is 89.7% less, shown as 89%. 365 against the cheapest offer of
// 36.5 is ten times as much, so 900% above.
test.each([
  ['sell', '3.6', "Your price is 89% below the best buyer's."],
  ['buy', '365', 'Your price is 900% above the cheapest offer.'],
] as const)('a slip in the price to %s at is asked about before it costs anything', async (side, price, warning) => {
  open();
  await settled();
  fireEvent.press(screen.getByTestId(`${side}-nft`));
  // When buying, a price can be typed only for a limit order; when selling, the field is there
  // from the start.
  if (side === 'buy') fireEvent(screen.getByTestId('limit-order'), 'valueChange', true);
  type('quantity', '1');
  type('price', price);
  await confirm();
  expect(screen.getByTestId('bad-price-warning')).toHaveTextContent(warning);
  // Confirming again without accepting the price must still send nothing.
  await confirm();
  expect(sent('/api/v1/limit_orders')).toEqual([]);
  server.answers('/api/v1/limit_orders', exampleOrder(), { method: 'POST' });
  fireEvent.press(screen.getByTestId('accept-bad-price'));
  await confirm();
  expect(sent('/api/v1/limit_orders')).toHaveLength(1);
});

// At 36 the sale lies above the best buyer's 35 and would wait. Without a book nobody can tell
// that, so the note must allow for an immediate trade.
test.each([
  ['is known', true, /Your order waits until someone takes it at this price/],
  ['is not known', false, /As many NFTs as possible change hands right away/],
])(
  'whoever sells above the best buyer can count on cancelling only where the order book %s',
  async (_, hasBook, note) => {
    open(Trading, { hasBook });
    await settled();
    fireEvent.press(screen.getByTestId('sell-nft'));
    type('quantity', '1');
    type('price', '36');
    await confirm();
    expect(screen.getByText(note)).toBeOnTheScreen();
  },
);

test('nobody reads that they have nothing while their balances are not known', async () => {
  open(Trading, { hasBalances: false });
  await settled();
  // The balance is left out altogether; a zero would be a false statement.
  expect(screen.queryByTestId('nft-balance')).toBeNull();
  fireEvent.press(screen.getByTestId('buy-nft'));
  type('quantity', '12');
  await settled();
  // 443 USDT is more than the 400 the other tests own, yet with unknown balances no shortage may
  // be claimed.
  expect(screen.getByTestId('total-price')).toHaveTextContent('You pay: 443.00 USDT');
  expect(screen.queryByTestId('not-enough-usdt')).toBeNull();
});

test('nobody reads that nothing is for sale while the order book is not known', async () => {
  const { hear } = open(Trading, { hasBook: false });
  await settled();
  fireEvent.press(screen.getByTestId('buy-nft'));
  expect(screen.queryByText(/Available: 0/)).toBeNull();
  type('quantity', '2');
  await confirm();
  // Without offers there is no total to agree to, so confirming is blocked until the book comes
  // over the socket.
  expect(screen.getByTestId('dialog-confirm')).toBeDisabled();
  hear(`artuvo_order_book_${nft}`, book);
  // Both NFTs come from the cheapest offer: 2 × 36.5 = 73.
  expect(screen.getByTestId('order-total')).toHaveTextContent('You pay73.00 USDT');
  expect(screen.getByTestId('dialog-confirm')).toBeEnabled();
});

test('what stands on offer is bought for its total, which falls with the book and never rises by itself', async () => {
  const { hear } = open();
  await settled();
  fireEvent.press(screen.getByTestId('buy-nft'));
  // One more than the 2 + 10 on offer.
  type('quantity', '13');
  await confirm();
  expect(screen.getByText('The most you can enter: 12')).toBeOnTheScreen();
  type('quantity', '12');
  await settled();
  expect(screen.getByTestId('total-price')).toHaveTextContent('You pay: 443.00 USDT');
  await confirm();
  // The total of 443 USDT exceeds the balance of 400.
  expect(screen.getByTestId('not-enough-usdt')).toBeOnTheScreen();

  fireEvent(screen.getByTestId('limit-order'), 'valueChange', true);
  type('price', '0.5');
  await confirm();
  expect(screen.getByText('Enter 1 or more.')).toBeOnTheScreen();
  fireEvent(screen.getByTestId('limit-order'), 'valueChange', false);
  type('quantity', '3');
  await confirm();
  // Two at 36.5 and the third at 37 make 110.
  expect(screen.getByTestId('order-total')).toHaveTextContent('You pay110.00 USDT');

  // A price that rises under the finger is asked about anew.
  hear(`artuvo_order_book_${nft}`, { sell: [{ price: '37', amount: '9' }] });
  // Three at 37 would now cost 111, but the total the user has read stays until they press.
  expect(screen.getByTestId('order-total')).toHaveTextContent('You pay110.00 USDT');
  await confirm();
  // That press only brought the new total to the screen; nothing was bought at a price not yet
  // seen.
  expect(sent('/api/v1/instant_orders')).toEqual([]);
  expect(screen.getByTestId('order-total')).toHaveTextContent('You pay111.00 USDT');
  await act(() => new Promise(resolve => setTimeout(resolve, 600)));
  hear(`artuvo_order_book_${nft}`, { sell: [{ price: '36.2', amount: '9' }] });
  // A lower total is taken over without a press: 3 × 36.2 = 108.6.
  expect(screen.getByTestId('order-total')).toHaveTextContent('You pay108.60 USDT');
  server.answers('/api/v1/instant_orders', exampleOrder(), { method: 'POST' });
  await confirm();
  // A purchase from the book names the USDT to spend as its source amount; the three NFTs are only
  // the estimate.
  expect(sent('/api/v1/instant_orders')).toEqual([
    {
      order_type: 'market',
      source_coin: 'usdt',
      destination_coin: nft,
      source_amount: '108.6',
      estimated_destination_amount: '3',
      request_key: expect.any(String),
    },
  ]);
  // The message said nothing of who buys: they are still there.
  expect(within(screen.getByTestId('buy-levels')).getByText('35.00')).toBeOnTheScreen();
});

test('one’s own orders are listed by what they are, follow the news, and can be cancelled', async () => {
  const pair = { source_coin: 'usdt', destination_coin: nft };
  // 60 USDT at a limit of 30 stand for 2 NFTs, the quantity expected in the row.
  const waiting = exampleOrder({ ...pair, ref: 'BOOK7', source_amount: '60', limit_price: '30' });
  const { hear, notices } = open();
  // Exactly what the list asks for at first: purchases, open ones, page 1.
  const query = `?source_coin=usdt&destination_coin=${nft}&tab_status=opening&page=1`;
  server.answers(`/api/v1/limit_orders${query}`, { limit_orders: [waiting] });
  // The message merely causes a poll; the row itself comes from the answer set just before. Its
  // coins must include this NFT, or the message would be ignored.
  hear('3:swap_orders', waiting);
  await waitFor(() => expect(screen.getByTestId('BOOK7')).toHaveTextContent(/^30\.00.*2Cancel$/));

  const cancel = () => fireEvent.press(screen.getByRole('button', { name: 'Cancel: BOOK7' }));
  cancel();
  expect(screen.getByTestId('modal-dialog-body')).toHaveTextContent(/BOOK7.*2.*30\.00 USDT/);
  expect(screen.getByTestId('dialog-cancel')).toHaveTextContent('Keep it');
  // A refusal leaves the dialog open, so the second confirm below needs no new press on the row.
  server.refuses('/api/v1/limit_orders/BOOK7/stop', 'Too late.', { method: 'PUT' });
  await confirm();
  expect(notices).toEqual(['Too late.']);
  server.answers('/api/v1/limit_orders/BOOK7/stop', true, { method: 'PUT' });
  // An order being stopped is still listed among the open ones, but with a status label in place
  // of the button.
  server.answers(`/api/v1/limit_orders${query}`, { limit_orders: [{ ...waiting, status: 'stopping' }] });
  await act(() => new Promise(resolve => setTimeout(resolve, 600)));
  await confirm();
  expect(notices.at(-1)).toBe("We're cancelling your order. What isn't filled yet goes back to your wallet.");
  // By its key a lost answer can be asked after.
  expect(sent('/api/v1/limit_orders/BOOK7/stop').at(-1)).toEqual({ request_key: expect.any(String) });
  await waitFor(() => expect(screen.getByTestId('BOOK7')).toHaveTextContent(/Being cancelled$/));

  // Sets what the server lists next, then has the page ask for it by way of a message.
  const listed = (limit_orders: object[]) => {
    server.answers(`/api/v1/limit_orders${query}`, { limit_orders });
    hear('3:swap_orders', waiting);
  };
  listed([waiting]);
  // The button must be back before it can be pressed: until the poll has answered, the row still
  // says that it is being cancelled.
  await screen.findByRole('button', { name: 'Cancel: BOOK7' });
  cancel();
  // The list is loaded and lacks the selected order, which closes the dialog with a notice.
  listed([]); // somebody took it
  await waitFor(() => expect(notices.at(-1)).toBe('This order is no longer open.'));
  expect(screen.queryByTestId('modal-dialog-body')).toBeNull();

  // Four NFTs sold for 150 USDT give the 37.50 expected below. For a sale the price is what came
  // in divided by what was given.
  const sold = { ...exampleOrder({ ref: 'BOOK8', status: 'filled', order_type: 'market' }), source_amount: '4' };
  const sale = { ...sold, source_coin: nft, destination_coin: 'usdt', destination_amount: '150' };
  // Past orders come from another path than open ones, and for a sale the two coins change places.
  server.answers(`/api/v1/swap_orders?source_coin=${nft}&destination_coin=usdt&tab_status=closed&page=1`, {
    swap_orders: [sale],
    meta: { total_pages: 2 },
  });
  const orders = within(screen.getByTestId('user-orders'));
  fireEvent.press(orders.getByText('Sell'));
  fireEvent.press(orders.getByText('Past'));
  await waitFor(() => expect(screen.getByTestId('BOOK8')).toHaveTextContent(/^37\.50/));
  // The second page is offered because the answer's meta counts two.
  expect(orders.getByRole('button', { name: 'Page 2' })).toBeOnTheScreen();
});

test('who is signed out logs in first, and comes back to the project', async () => {
  const { moves } = open(Trading, { isGuest: true });
  await settled();
  // A guest gets an invitation to log in, not an empty list.
  expect(screen.getByText('Log in to see your orders.')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('sell-nft'));
  expect(moves).toEqual([{ type: 'root.login' }]);
  // For a guest the public order book is asked for and nothing else, neither balances nor orders.
  expect(server.requests.filter(({ path }) => !path.includes('/order_books/'))).toEqual([]);
});

test('a project’s own NFTs are bought once, for exactly their price', async () => {
  const facts = { status: 'ongoing', price: '1.5', available_quantity: '200' } as const;
  // With this feature on, the marketplace can take the place of the bid form once the project is
  // sold out, as checked at the end.
  const { notices, store } = open(Sale, { facts, testing_features: { artuvo_marketplace: true } });
  expect(screen.getByTestId('project-status')).toHaveTextContent('On sale');
  const press = async () => {
    fireEvent.press(screen.getByTestId('bid-form-submit-button'));
    await settled();
  };
  type('quantity', '1.5');
  await press();
  expect(screen.getByText('Only whole NFTs are traded. Enter a whole number.')).toBeOnTheScreen();
  // One more than the 200 available.
  type('quantity', '201');
  await press();
  expect(screen.getByText('The most you can enter: 200')).toBeOnTheScreen();
  // For 100 USDT there are 66 whole ones.
  type('totalOrderPrice', '100');
  // 100 / 1.5 is 66.67, cut to 66 whole NFTs, and these cost 66 × 1.5 = 99. The remaining 1 USDT
  // is not spent.
  await press();
  expect(screen.getByTestId('order-total')).toHaveTextContent('You pay99.00 USDT');
  const path = '/api/v1/artuvo/projects/4/buy';
  // After a refusal the notice gives the server's reason, and the dialog stays until it is
  // cancelled.
  server.refuses(path, 'Only 5 NFTs are left.', { method: 'POST' });
  await confirm();
  expect(notices).toEqual(['Only 5 NFTs are left.']);
  await act(() => new Promise(resolve => setTimeout(resolve, 600)));
  // Whoever cancels can buy again.
  fireEvent.press(screen.getByTestId('dialog-cancel'));
  await settled();
  await press();
  // These were the last ones.
  server.answers('/api/v1/artuvo/projects/4', project());
  // The delay leaves time for the project to sell out while the purchase is under way.
  server.answers(path, { quantity: '66', total_price: '99' }, { method: 'POST', delay: 10 });
  // Pressed without waiting, since the next steps need the request to be still open.
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  act(() => void store.dispatch(loadProjectSuccess({ data: project() })));
  // The sale is over by now, but a purchase already confirmed keeps its dialog until the answer is
  // there.
  expect(screen.getByTestId('presale-confirm-dialog')).toBeOnTheScreen();
  // A second press during the purchase; it must not send anything.
  await confirm();
  // One refused attempt and one that succeeded: the extra press added none.
  expect(sent(path)).toHaveLength(2);
  expect(sent(path).at(-1)).toEqual({ quantity: '66', request_key: expect.any(String) });
  // The bid form has made way for the marketplace, yet the buyer still reads what they got.
  expect(screen.getByTestId('marketplace')).toBeOnTheScreen();
  expect(screen.getByTestId('buy-success-dialog')).toHaveTextContent(/Number of NFTs: ?66.*99\.00 USDT/);
});

test('whoever leaves before a slow answer comes hears of what they bought, and buys nothing else meanwhile', async () => {
  const facts = { status: 'ongoing', price: '2', available_quantity: '200' } as const;
  const { notices, store } = open(Sale, { facts });
  const path = '/api/v1/artuvo/projects/4/buy';
  // 100 ms is longer than settled() waits, so the page is left before the answer arrives.
  server.answers(path, { quantity: '3', total_price: '6' }, { method: 'POST', delay: 100 });
  type('quantity', '3');
  fireEvent.press(screen.getByTestId('bid-form-submit-button'));
  await settled();
  await confirm();
  screen.unmount();
  const afterFailure = jest.fn();
  // Dispatched straight to the store, as the page is gone. It names another project, because the
  // lock holds across projects.
  store.dispatch(buyInPresale({ id: '3', quantity: '1', afterSuccess: jest.fn(), afterFailure }));
  // The refusal comes at once and without a request, so there is nothing to wait for.
  expect(afterFailure).toHaveBeenCalled();
  expect(notices).toEqual([
    "Your last order is still being placed, so this one wasn't. See how the last one went before you order again.",
  ]);
  // With the form unmounted, success is told by a notice instead of the dialog.
  await waitFor(() => expect(notices.at(-1)).toBe("You've bought the NFTs."));
  expect(sent(path)).toHaveLength(1);
});

test.each([
  ['closed', 'Closed'],
  ['sold_out', 'Sold out'],
] as const)('a project that is %s says so, and sells nothing', (status, word) => {
  open(Sale, { facts: { status } });
  expect(screen.getByTestId('project-status')).toHaveTextContent(word);
  // The button carries the same word as the label, so it also says why it can't be pressed.
  expect(screen.getByRole('button', { name: word })).toBeDisabled();
});

test('prices of orders and of the book', () => {
  const market = { order_type: 'market', source_amount: '100' } as const;
  // A purchase: 100 USDT for 4 NFTs. Amounts go in as strings, and a quotient comes out as a
  // number.
  expect(getOrderPrice({ ...market, destination_amount: '4' })).toBe(25);
  // With USDT as the destination it is a sale, and the division turns round: 4 USDT for 100 NFTs.
  expect(getOrderPrice({ ...market, destination_amount: '4', destination_coin: 'usdt' })).toBe(0.04);
  // Without a destination amount the quotient is NaN, which is turned into undefined.
  expect(getOrderPrice(market)).toBeUndefined();
  // A limit is passed on as it stands, so it stays a string.
  expect(getOrderPrice({ ...market, order_type: 'limit', limit_price: '7' })).toBe('7');
  // Two at 45 or less were to be had for 36.14, and so were the first of five hundred.
  const limit = { order_type: 'limit', limit_price: '45', destination_coin: nft } as const;
  const filled = { ...limit, status: 'filled', source_amount: '72.28', filled_amount: '72.28' } as const;
  // Once filled, the limit of 45 no longer counts: 72.28 / 2 = 36.14.
  expect(getFinalPrice({ ...filled, destination_amount: '2' })).toBe(36.14);
  // Nothing is left to spend, so no more NFTs are awaited beyond the 2 received.
  expect(getOrderQuantity({ ...filled, destination_amount: '2' })).toBe(2);
  const partly = { ...limit, source_amount: '21309.62', filled_amount: '5379.62', destination_amount: '146' };
  // Not filled yet, so the price is the limit. 21309.62 − 5379.62 leaves 15930 USDT, which at 45
  // stands for 354 more NFTs; with the 146 received that makes 500.
  expect([getFinalPrice(partly), getPartDone(partly), getOrderQuantity(partly)]).toEqual(['45', '146', 500]);
  // Two of two is the whole, not a part.
  expect(getPartDone({ ...filled, destination_amount: '2' })).toBeUndefined();
  // Compared as text, '9' would be the highest and '10' the lowest, so this shows that prices are
  // compared as numbers.
  const levels = ['9', '10', '8.5'].map(price => ({ price, amount: '1' }));
  expect([findHighestPrice(levels), findLowestPrice(levels), findLowestPrice([])]).toEqual(['10', '8.5', undefined]);
  // Just the first count is removed, and the space before it remains; useTabWord trims what is
  // left at the ends.
  expect(removePrefix('Open (0) (0)')).toBe('Open  (0)');
});
