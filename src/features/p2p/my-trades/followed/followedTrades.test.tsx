/*
 * Tests following from the bare calculations up to the rendered page, with a test server in place
 * of the real one. Pages are rendered together with followedTradesFeature, so that actions pass
 * through the real routine and slice. Market rates are pushed in by hand after rendering, which
 * lets a test look at the page before and after a price is known.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { handleAdsRatesUpdate } from '@/core/market';
import { setToaster } from '@/core/toast';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openSwapMarket } from '@/testing/swapMarket';
import { FollowedTradesPage, FollowToggle, followedTradesFeature } from '.';
import { loadMyFollowedTradesList } from './actions';
import { selectFollowed } from './slice';
import { calculateBuyingTradeValuesChanged, calculateSellingTradeValuesChanged } from './valuesChanged';

const PATH = '/api/v1/followed_trades';
/**
 * Two coins for 100 means 50 for each, the rate at which nothing has changed.
 */
const deal = { sourceCoinAmount: '2', destinationFiatAmount: '100', coinCurrency: 'btc', fiatCurrency: 'USD' };

const bought = {
  id: 5,
  followable_id: 1,
  ref: 'T1',
  trade_type: 'p2p_buy',
  source_currency: 'btc',
  source_amount: '2',
  fiat_currency: 'USD',
  fiat_amount: '100',
  created_at: '2026-03-01T09:00:00Z',
};

const country_currencies = { ng: 'NGN', vn: 'USD' };
// Set anew before each test, because the swap test opens a market of its own.
beforeEach(() =>
  setEnvConfig({ serverEnv: { follow_trade_published: true, current_country: 'vn', country_currencies } }),
);
// The toaster is shared by the whole module, so the one that collects notices must not outlive its
// test.
afterEach(() => setToaster(undefined));

// At 45 the two coins are worth 90, which is 10 less than the 100 paid: -10.00. At 50 the change
// is zero, and zero does not count as losing. After a sale at 40, 100 buys 2.5 coins instead of 2,
// so a falling coin gives a gain of 25.00.
test.each([
  ['bought, and fell', calculateBuyingTradeValuesChanged, 45, ['-10.00', true, 'USD / BTC']],
  ['bought, and stayed', calculateBuyingTradeValuesChanged, 50, ['0.00', false, 'USD / BTC']],
  ['sold, and the coin fell', calculateSellingTradeValuesChanged, 40, ['25.00', false, 'BTC / USD']],
])('a coin was %s', (_, calculate, p2pRate, [percentChanged, isLosing, currencyPairs]) => {
  expect(calculate({ ...deal, p2pRate })).toMatchObject({ percentChanged, isLosing, currencyPairs });
});

test('a trade that could not be followed is not ticked', async () => {
  const notices: unknown[] = [];
  setToaster({ show: text => void notices.push(text), hide: () => {} });
  server.refuses(PATH, '', { method: 'POST' });
  renderApp(<FollowToggle followableType="Trade" followableId={1} />, followedTradesFeature);
  const box = screen.getByRole('checkbox', { name: 'Follow' });
  fireEvent.press(box);
  // The box is ticked at once, before the server has answered, and the refusal takes the tick
  // back.
  expect(box).toBeChecked();
  await waitFor(() => expect(box).not.toBeChecked());
  expect(notices).toEqual([expect.stringMatching(/couldn't follow/)]);
});

test('what was bought shows its value of today, and leaves the list when nobody follows it any more', async () => {
  server.answers(`${PATH}?type=InstantOrder&page=1&per_page=5`, { followed_trades: [] });
  server.answers(`${PATH}?type=Trade&page=1&per_page=5`, { followed_trades: [bought] });
  renderApp(<FollowedTradesPage />, followedTradesFeature);
  await screen.findByText(/^Bought: 100/);
  expect(screen.queryByTestId('take-profit-5')).toBeNull(); // the market has no price yet
  act(() => handleAdsRatesUpdate({ vn: { btc_bid: 45, btc_ask: 60 } } as never));
  await waitFor(() => expect(screen.getByTestId('take-profit-5')).toHaveTextContent('Trade back now'));
  expect(screen.getByTestId('followed-change')).toHaveTextContent(/-10\.00%/);

  // The list's answer is replaced before the button is pressed, so that whatever is loaded after
  // the DELETE no longer holds the trade.
  server.answers(`${PATH}?type=Trade&page=1&per_page=5`, { followed_trades: [] });
  server.answers(`${PATH}?followable_type=Trade&followable_id=1`, true, { method: 'DELETE' });
  fireEvent.press(screen.getByRole('button', { name: 'Unfollow' }));
  await waitFor(() => expect(screen.queryByText(/^Bought/)).not.toBeOnTheScreen());
});

test('what was paid in the money of another country is worth what its market says', async () => {
  server.answers(`${PATH}?type=InstantOrder&page=1&per_page=5`, { followed_trades: [] });
  server.answers(`${PATH}?type=Trade&page=1&per_page=5`, { followed_trades: [{ ...bought, fiat_currency: 'NGN' }] });
  renderApp(<FollowedTradesPage />, followedTradesFeature);
  await screen.findByText(/^Bought: 100/);
  // Both markets have a rate, and they lead to opposite signs: 2 × 55 is 110, or +10%, while the
  // 45 of the other country would give -10%.
  act(() => handleAdsRatesUpdate({ vn: { btc_bid: 45, btc_ask: 60 }, ng: { btc_bid: 55, btc_ask: 70 } } as never));
  expect(await screen.findByTestId('followed-change')).toHaveTextContent(/\+10\.00%/);
});

test('a followed swap shows what it would bring back now', async () => {
  openSwapMarket({ follow_trade_published: true });
  const swap = { id: 7, followable_id: 'AMM7', ref: 'AMM7', trade_type: 'swap', created_at: '2026-03-01T09:00:00Z' };
  const amounts = { source_currency: 'usdt', source_amount: '40000', fiat_currency: 'BTC', fiat_amount: '1' };
  server.answers(`${PATH}?type=InstantOrder&page=1&per_page=5`, { followed_trades: [{ ...swap, ...amounts }] });
  server.answers(`${PATH}?type=Trade&page=1&per_page=5`, { followed_trades: [] });
  server.answers('/api/v1/amm_pools', { amm_pools: [] });
  server.answers('/api/v1/accumulated_price_ladders', {});
  server.answers('/api/v1/users/coin_accounts', []);
  renderApp(<FollowedTradesPage />, followedTradesFeature);
  await screen.findByText('40,000 USDT → 1 BTC');
  // The pattern leaves the last digits open and checks the size of the gain: something over 9,000
  // on 40,000 USDT is between 22% and 25%.
  expect(await screen.findByTestId('followed-change')).toHaveTextContent(/^\+9,\d{3}\.\d\d USDT · \+2\d\.\d\d%$/);
});

test('another page of what is followed is not covered by an earlier one that comes later', async () => {
  const { store } = renderApp(<FollowToggle followableType="Trade" followableId={1} />, followedTradesFeature);
  const load = (page: number) =>
    act(async () => {
      store.dispatch(loadMyFollowedTradesList({ followableType: 'Trade', page }));
      // Page 2 is asked for and left at once, with its answer still 100 ms away. After page 3 the
      // test waits 150 ms, long enough for the late answer to arrive and do harm if it were still
      // listened to.
      await new Promise(resolve => setTimeout(resolve, page === 2 ? 0 : 150));
    });
  server.answers(`${PATH}?type=Trade&page=2&per_page=5`, { followed_trades: [{ id: 2 }] }, { delay: 100 });
  server.answers(`${PATH}?type=Trade&page=3&per_page=5`, { followed_trades: [{ id: 3 }] });
  await load(2);
  await load(3);
  expect(selectFollowed('Trade')(store.getState()).followedTrades).toEqual([{ id: 3 }]);
});
