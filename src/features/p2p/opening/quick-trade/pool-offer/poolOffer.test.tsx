/*
 * Runs the pools' offer in an app with a store and a fake server, and follows it from a press to
 * an order, a deposit or a move to another page. open sets the balances and the arrival, waits for
 * the row and returns the list in which later moves are collected. The pool charges no fee, so the
 * expected numbers follow from its two reserves alone. Several tests move the pool while a dialog
 * is open, to show that the latest quote counts.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { accountsFeature } from '@/core/accounts';
import { locationSlice } from '@/core/location';
import { locationChanged, stateGo } from '@/core/location/actions';
import { handleAmmPoolsUpdate } from '@/core/market';
import { marketFeature } from '@/core/market/feature';
import { useCurrentUser } from '@/core/session';
import { setAfterLoginState, setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { priceImpactBand } from '@/features/swap/quote';
import { loadWords } from '@/i18n';
import { offerPages } from '@/navigation';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { coinAccount, fiatAccount, openWalletMarket } from '@/testing/wallet';
import { quickTradeFeature } from '../../../offers/best-offers';
import { quickOrdersFeature } from '../../../offers/best-offers/orders/feature';
import { offerPriceFeature } from '../../../offers/offer-price';
import { offersListFeature } from '../../../offers/offers-list';
import type { QuickTradeProps } from '../records';
import { AmmSwapOffer } from './AmmSwapOffer';

/** 100 btc beside 100,000,000,000 dong: one costs 1,000,000,000. */
const pool = (price = '1000000000') => ({
  id: 1,
  token0: 'btc',
  token1: 'vnd',
  price,
  liquidity: String(100 * Math.sqrt(Number(price))),
  fee: '0',
});
/**
 * The pool's token0 is btc, so selling coins runs zero for one and buying them runs the other way
 * through the same pool.
 */
const routes = {
  btc_vnd: [[{ pool_id: 1, zero_for_one: true }]],
  vnd_btc: [[{ pool_id: 1, zero_for_one: false }]],
};
const ORDERS = '/api/v1/amm_orders/quick_trade';
/**
 * Waits 20 real milliseconds inside act, so that late answers and the renders they cause are done
 * before a test presses anything.
 */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 20)));

interface Facts extends Partial<QuickTradeProps> {
  balance?: string;
  coins?: string;
  /** A stranger has come by an address with this query. */
  query?: Record<string, string>;
}

/**
 * By default there is enough dong for most amounts used here, and half a coin. Server answers are
 * set before rendering, since the first requests may go out with it.
 */
async function open({ balance = '9000000000', coins = '0.5', query, ...props }: Facts) {
  await loadWords('p2pTrading');
  // Empty pages stand in for the two places a trade can lead to, so moves there have a target
  // without loading the real screens.
  const page = async () => ({ default: () => null });
  offerPages({ 'root.swapAmmDetails': page, 'root.dashboard.wallets': page });
  openWalletMarket({ amm_swap_quick_trade_published: true });
  server.answers('/api/v1/amm_pools', { amm_pools: [pool()], swap_routes: routes });
  server.answers('/api/v1/fiat_accounts/me', fiatAccount(balance));
  server.answers('/api/v1/coin_accounts/me', coinAccount('btc', coins));
  const moves: object[] = [];
  // The offer waits for the user to be in the store, unless a query says that a visitor without an
  // account is meant.
  const Page = () => (useCurrentUser() || query) && <AmmSwapOffer type="buy" mode="btc" {...props} />;
  const { store } = renderApp(
    <Page />,
    sessionFeature,
    accountsFeature,
    marketFeature,
    offerPriceFeature,
    offersListFeature,
    quickTradeFeature,
    quickOrdersFeature,
    {
      slices: [locationSlice],
      routines: {
        // Notes page moves and the state kept for after a login in one list, in the order they
        // happen.
        *noteMoves() {
          yield* takeEvery([stateGo, setAfterLoginState], ({ payload }) => void moves.push(payload));
        },
      },
    },
  );
  // With a query somebody arrives at an address and stays logged out; without one a user of the
  // newer screens is logged in.
  const arrival = query
    ? locationChanged({ type: 'root.landing', payload: {}, query, search: '', pathname: '/' })
    : setCurrentUser({ id: 3, username: 'linh', p2p_v2_enabled: true });
  act(() => void store.dispatch(arrival));
  await screen.findByTestId('amm-swap-offer');
  await settle();
  return moves;
}
const press = (id: string) => fireEvent.press(screen.getByTestId(id));

test('the pools move while somebody reads: what is on screen at the yes is what is ordered, once', async () => {
  const moves = await open({ fiatAmount: '5000000', amountCurrency: 'VND' });
  expect(screen.getByText('VND wallet')).toBeOnTheScreen(); // as people know it, not by its token
  server.answers(ORDERS, { ref: 'A1' }, { method: 'POST', delay: 10 });
  press('best-offers-list-item-btn');
  expect(screen.getByText('You buy about 0.00499975 BTC for 5,000,000 VND.')).toBeOnTheScreen();
  // The dearer pool holds 125,000,000,000 dong beside the same 100 btc. 5,000,000 dong now buy 100
  // × 5,000,000 / 125,005,000,000, or 0.00399984.
  act(() => handleAmmPoolsUpdate({ poolState: pool('1250000000') }));
  expect(screen.getByText('You buy about 0.00399984 BTC for 5,000,000 VND.')).toBeOnTheScreen();

  // This user has the newer screens, where the price has to be accepted whatever its impact.
  expect(screen.getByTestId('dialog-confirm')).toBeDisabled();
  press('accept-bad-price');
  const yes = screen.getByTestId('dialog-confirm');
  // Both presses happen in one act, before a render could disable the button, so something other
  // than the disabled look has to stop the second.
  act(() => {
    fireEvent.press(yes);
    fireEvent.press(yes);
  });
  await waitFor(() => expect(moves).toEqual([{ type: 'root.swapAmmDetails', payload: { ref: 'A1' } }]));
  // A list with exactly one body proves both things: one order was sent, and it carries the amount
  // from after the pool moved.
  const orders = server.requests.filter(({ path }) => path === ORDERS);
  expect(orders.map(({ body }) => body)).toEqual([
    expect.objectContaining({
      source_coin: 'vnd',
      destination_coin: 'btc',
      source_amount: '5000000',
      estimated_destination_amount: '0.00399984',
    }),
  ]);
});

test.each([
  [
    'buy',
    { fiatAmount: '100000000000', amountCurrency: 'VND' },
    '99.99%',
    "You'd pay 99.99% more than the market price.",
  ],
  ['sell', { coinAmount: '100' }, '49.99%', "You'd get 49.99% less than the market price."],
] as const)(
  'an amount as large as the pool names the price of each coin to who wants to %s',
  async (type, amount, percentage, words) => {
    // 100,000,000,000 dong double the pool's dong and take out 50 btc, at twice the price. 100 btc
    // double its coins and bring half the price for each. The balances are larger than either
    // amount, so the question comes up instead of a deposit.
    await open({ type, ...amount, balance: '200000000000', coins: '200' });
    expect(screen.getByTestId('price-impact')).toHaveTextContent(new RegExp(percentage));
    press('best-offers-list-item-btn');
    expect(screen.getByText(words)).toBeOnTheScreen();
  },
);

test('too little money leads to a deposit of the whole amount, too little coin to the wallet', async () => {
  const moves = await open({ coinAmount: '0.005', balance: '5000249' });
  press('best-offers-list-item-btn');
  // 5,000,250.01… dong, rounded up: nobody pays less than the pools take.
  expect(screen.getByText('Deposit 5,000,251 VND')).toBeOnTheScreen();
  // Asking for a deposit opens a dialog and leaves the page where it is.
  expect(moves).toEqual([]);
});

test('a price that rises above the balance while somebody reads asks for the money, not for an order', async () => {
  // The balance covers the 5,000,251 dong of the first quote, so the press leads to the question
  // and not yet to a deposit.
  await open({ coinAmount: '0.005', balance: '5100000' });
  press('best-offers-list-item-btn');
  press('accept-bad-price');
  // 0.005 btc now cost 125,000,000,000 × 0.005 / 99.995, which is 6,250,312.5… and rounds up to
  // 6,250,313. That is above the balance, so the yes has to be checked against the new quote.
  act(() => handleAmmPoolsUpdate({ poolState: pool('1250000000') }));
  press('dialog-confirm');
  expect(await screen.findByText('Deposit 6,250,313 VND')).toBeOnTheScreen();
  expect(server.requests.filter(({ path }) => path === ORDERS)).toEqual([]);
});

test('who sells more than they have is led to their coin', async () => {
  // 0.6 is more than the 0.5 btc that open gives by default.
  const moves = await open({ type: 'sell', coinAmount: '0.6' });
  press('best-offers-list-item-btn');
  expect(moves).toEqual([{ type: 'root.dashboard.wallets', payload: { currency: 'btc', action: 'deposit' } }]);
});

test('an amount in the coin is still one after a login, whatever the address spoke of before', async () => {
  // The query kept for after the login must lose amountCurrency. Left at 'vnd', it would turn
  // 0.005 btc into 0.005 dong.
  const moves = await open({ coinAmount: '0.005', query: { amount: '5000000', amountCurrency: 'vnd' } });
  press('best-offers-list-item-btn');
  expect(moves).toContainEqual({ type: 'root.landing', payload: {}, query: { amount: '0.005' } });
});

// Each limit belongs to the band above it, and an unknown impact is treated as the worst.
test.each([
  [0.0099, 'low'],
  [0.01, 'raised'],
  [0.0999, 'raised'],
  [0.1, 'high'],
  [undefined, 'high'],
])('a price impact of %s is %s', (impact, band) => {
  expect(priceImpactBand(impact)).toBe(band);
});
