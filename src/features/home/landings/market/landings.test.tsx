/*
 * Renders whole market pages against a test server and a small swap market, then checks where
 * buttons lead and what readers are told. `open` prepares market and page and returns `press`,
 * which presses a button by name and gives back the latest navigation. Nigeria and South Africa
 * share the swap test, as they differ only in money and campaign.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { takeEvery } from 'typed-redux-saga';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { EventPool, handleAmmPoolsUpdate } from '@/core/market';
import { marketSilence } from '@/core/market/staleness';
import type { RouteAction } from '@/navigation';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openSwapMarket } from '@/testing/swapMarket';
import { landingFeatures } from '../feature';
import NigeriaPage from '../nigeria';
import SouthAfricaPage from '../south-africa';
import VietnamPage from '../vietnam';

/** The market brings money for bitcoin, directly. */
function openPool(money: string) {
  // The pool's id and the route's `pool_id` must agree, here both 2, or the route would point to a
  // pool that does not exist.
  handleAmmPoolsUpdate({
    poolState: { id: 2, token0: 'btc', token1: money, price: 1_000_000, liquidity: 1e9, fee: '0.003' },
  });
  // The route's key puts btc first, as in `btc_ngn`, also when the page starts with ngn as the
  // source.
  EventPool.swapRoutes.setState(() => ({ routes: { [`btc_${money}`]: [[{ pool_id: 2, zero_for_one: true }]] } }));
}

function open(Page: ComponentType, settings: { current_country: string; current_currency: string }) {
  // Market and pool are set before the page renders, so that the form finds them on its first
  // pass.
  openSwapMarket({ fiat_wallet_currencies: ['ngn', 'zar'], ...settings });
  openPool(settings.current_currency);
  const moves: RouteAction[] = [];
  // Notes the payload of every stateGo action, so a test can compare the target itself without
  // another page having to open.
  function* watchMoves() {
    yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
  }
  renderApp(<Page />, { slices: [locationSlice], routines: { watchMoves } }, ...landingFeatures);
  const press = async (name: string | RegExp) => {
    // The async `act` lets updates caused by the press settle before the last move is read. The
    // result is undefined as long as nothing has navigated.
    await act(async () => fireEvent.press(screen.getByRole('button', { name })));
    return moves.at(-1);
  };
  return press;
}
const nigeria = { current_country: 'ng', current_currency: 'ngn' };
const southAfrica = { current_country: 'za', current_currency: 'zar' };

test.each([
  ['Nigeria', NigeriaPage, nigeria, 'ngn', { utm_source: 'fbads', utm_campaign: 'ng-lp-swap' }],
  ['South Africa', SouthAfricaPage, southAfrica, 'zar', { utm_source: 'lp-swap', utm_campaign: 'za-lp_230505_za' }],
])('%s: the swap button leads to the swap that is shown', async (_, Page, settings, money, campaign) => {
  const press = open(Page, settings);
  const code = money.toUpperCase();
  const bought = { mode: 'swap', currency: money, destinationCurrency: 'btc' };
  // Nothing has been typed yet: the button works without an amount, and the campaign must already
  // be in the query.
  expect(await press(`Swap ${code} to BTC`)).toMatchObject({ payload: bought, query: campaign });

  await press('The other way round');
  await act(async () => fireEvent.changeText(screen.getByTestId('sourceAmount'), '0.5'));
  // Waits for any digit on the other side, which shows that a quote came back for the turned pair.
  // The exact figure is left open.
  await waitFor(() => expect(screen.getByTestId('destinationAmount')).toHaveDisplayValue(/\d/));
  expect(await press(`Swap BTC to ${code}`)).toMatchObject({
    type: 'root.swapForm',
    payload: { mode: 'swap', currency: 'btc', destinationCurrency: money },
    query: { ...campaign, sourceAmount: '0.5' },
  });
});

test('when the line is lost, nobody is told to try another amount', async () => {
  open(NigeriaPage, nigeria);
  // Pretends that the market has been silent for a minute. The typed amount then finds no quote,
  // and the message must blame old prices, not the amount.
  act(() => marketSilence.setState(() => ({ since: Date.now() - 60_000 })));
  await act(async () => fireEvent.changeText(screen.getByTestId('sourceAmount'), '5000'));
  expect(await screen.findByText(/No new prices are coming in/)).toBeOnTheScreen();
});

test('reviews stand there once a site tells both its rating and its number of reviews', async () => {
  const review = {
    review_url: '/1',
    author_name: 'Ngozi',
    source: 'trustpilot',
    score: 80,
    content: 'Paid in minutes.',
  };
  // Facebook has an average but no `total_items`, so no site qualifies and the section must stay
  // away, although a review is there.
  server.answers('/api/v1/public_reviews', { public_reviews: [review], meta: { facebook: { avg_score: 90 } } });
  open(NigeriaPage, nigeria);
  // Without this wait the check for absence would pass even on a page that never asked for
  // reviews.
  await waitFor(() =>
    expect(server.requests.map(({ path }) => path)).toContain('/api/v1/public_reviews?country_code=ng'),
  );
  expect(screen.queryByTestId('landing-reviews')).toBeNull();

  // The first page must go before the second renders, as the request is sent when a page mounts.
  // Now Trustpilot has both figures, and its 94 out of 100 reads as 4.7 out of 5; Facebook is
  // still left out.
  screen.unmount();
  const meta = { facebook: { avg_score: 90 }, trustpilot: { avg_score: 94, total_items: 1840 } };
  server.answers('/api/v1/public_reviews', { public_reviews: [review], meta });
  open(NigeriaPage, nigeria);
  expect(await screen.findByText('4.7/5')).toBeOnTheScreen();
  expect(screen.getByText('Paid in minutes.')).toBeOnTheScreen();
  expect(screen.queryByTestId('rating-facebook')).toBeNull();
});

test('Vietnam: what traders wrote stands there without any rating, and no call carries a campaign', async () => {
  // The request is refused, so the four cards cannot come from the server's answer.
  server.refuses('/api/v1/public_reviews', 'Not now.');
  const press = open(VietnamPage, { current_country: 'vn', current_currency: 'vnd' });
  expect(screen.getAllByTestId('review-card')).toHaveLength(4);
  // `toEqual` compares the whole action, so a campaign in a `query` would make this fail;
  // `toMatchObject` would let it pass.
  expect(await press('Bắt đầu giao dịch')).toEqual({ type: 'root.login', payload: { mode: 'quick-buy-sell' } });
  expect(await press('Tạo tài khoản')).toEqual({ type: 'root.login' });
});
