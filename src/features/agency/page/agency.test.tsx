/*
 * Runs the agency page in a rendered app against a test server and checks what a user would see.
 * Each test first registers the server's answers, then calls open, which sets the environment,
 * renders the page for a group and signs a user in unless told not to. The order matters, because
 * pages ask for their data as soon as they appear. An answer registered later for the same path
 * replaces the earlier one, which is how the retries succeed.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { rootSlice } from '@/core/env';
import { setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { marketFeature } from '@/core/market/feature';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { offer } from '@/features/p2p/offers/example';
import { offerToolboxFeature } from '@/features/p2p/offers/offer-toolbox/feature';
import { appAsyncStorage } from '@/platform/storage';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import FiatAgency, { features } from '.';
import type { IncomeRecord } from './records';

const OFFERS = '/api/v1/my_offers';
/**
 * Serves both as the body of today's achievements and as the details of an income entry. The
 * amounts and rates are chosen so that each of the four kinds of points comes out different.
 */
const record: IncomeRecord = {
  fiat_currency: 'NGN',
  supported_deposit_amount: 2500000,
  supported_withdrawal_amount: 0,
  supported_deposit_count: 1,
  supported_withdrawal_count: 3,
  p2p_fiat_deposit_amount_per_one_point: 1000000,
  p2p_fiat_withdrawal_amount_per_one_point: 500000,
  p2p_fixed_point_for_one_fiat_deposit: 1,
  p2p_fixed_point_for_one_fiat_withdrawal: 5,
};

function open(fiatAgencyGroup?: string, { isSignedIn = true, settings = {} } = {}) {
  // Comes before rendering, since the page reads country, currency and token from here. Settings
  // are spread last and can override the defaults.
  setEnvConfig({
    serverEnv: {
      ...{ current_country: 'ng', current_currency: 'ngn', locale: 'en', js_date_format: 'DD/MM/YYYY' },
      ...{ fiat_token_name: 'ngnk', fiat_tokens: ['ngnk'], currency_to_fiat_token: { NGN: 'ngnk' } },
      ...settings,
    },
  });
  const others = [{ slices: [rootSlice, locationSlice] }, sessionFeature, marketFeature, offerToolboxFeature];
  const app = renderApp(<FiatAgency match={{ params: { fiatAgencyGroup } }} />, ...others, ...(features ?? []));
  // The user is set after the first render, so the page starts signed out and then changes. The
  // void keeps the callback from returning the dispatched action to act.
  if (isSignedIn) act(() => void app.store.dispatch(setCurrentUser({ id: 2, username: 'chidi' })));
  return app;
}

/**
 * Registers the offers of one side. Without ids the answer is an empty list, which is different
 * from no answer at all.
 */
const ads = (side: 'sell' | 'buy', ...ids: number[]) => {
  const offers = ids.map(id => offer({ id, offer_type: side, coin_currency: 'ngnk', fixed_coin_price: '1.006' }));
  server.answers(`${OFFERS}/fiat_summary?coin_currency=ngnk&offer_type=${side}`, offers);
};
/**
 * Gives the ids as strings in the order they are rendered, so a comparison with toEqual checks the
 * sorting too.
 */
const shownAds = () => screen.queryAllByTestId(/^own-offer-/).map(one => one.props.testID.replace('own-offer-', ''));
const NO_AGENT = 'To become an agent, create an offer for NGNK';

describe("the agent's offers", () => {
  beforeEach(() => {
    // Makes 23,000 in 23 days, thus 1,000 a day, the figure that the yearly return below is built
    // on.
    server.answers(`${OFFERS}/earning_summary`, { earned_amount: '23000', days: 23, fiat_currency: 'NGN' });
    server.answers(`${OFFERS}/fiat_agency_summary`, { this_month: {}, last_month: {} });
  });

  test('stand by side and in order of their ids; without the last one the user is an agent no more', async () => {
    // The ids are out of order on purpose: 12, 3, 7 must be shown as 3, 7, 12. As strings they
    // would sort differently, with 12 first.
    ads('sell', 12, 3, 7);
    ads('buy');
    open('my-offers');
    await waitFor(() => expect(shownAds()).toEqual(['3', '7', '12']));
    fireEvent.press(screen.getByRole('tab', { name: 'Withdrawals' }));
    // No waiting is needed here: the empty list of the other side is expected to be there already.
    expect(shownAds()).toEqual([]);
    fireEvent.press(screen.getByRole('tab', { name: 'Deposits' }));

    // Delete is pressed twice, first in the menu and then in the confirmation. Each round waits
    // until the row is gone before the next begins. After 12 both sides are empty, and only then
    // is the sentence for those who are no agents expected.
    for (const id of [3, 7, 12]) {
      server.answers(`${OFFERS}/${id}/remove`, true, { method: 'PUT' });
      const row = within(screen.getByTestId(`own-offer-${id}`));
      fireEvent.press(row.getByRole('button', { name: 'More for this offer' }));
      fireEvent.press(await screen.findByRole('menuitem', { name: 'Delete' }));
      fireEvent.press(await screen.findByRole('button', { name: 'Delete' }));
      await waitFor(() => expect(shownAds()).not.toContain(`${id}`));
    }
    expect(await screen.findByText(NO_AGENT)).toBeOnTheScreen();
  });

  test('an agent is never told that they are none: neither before both lists are there, nor when one fails', async () => {
    server.answers(`${OFFERS}/fiat_summary?coin_currency=ngnk&offer_type=buy`, [], {});
    // One side answers with an empty list while the other fails, so nobody can tell yet whether
    // the user has offers.
    server.refuses(`${OFFERS}/fiat_summary?coin_currency=ngnk&offer_type=sell`, 'Closed for an hour.');
    const told = jest.fn();
    const { store } = open('my-offers');
    // Looks for the sentence on store updates during the whole test. A check at the end alone
    // would miss one that was shown briefly and then replaced.
    store.subscribe(() => screen.queryByText(NO_AGENT) && told());
    expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();

    // The delay leaves a gap between the retry and the answer, in which the sentence must not
    // appear either.
    server.answers(`${OFFERS}/fiat_summary?coin_currency=ngnk&offer_type=sell`, [offer({ id: 5 })], { delay: 100 });
    fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    await waitFor(() => expect(shownAds()).toEqual(['5']));
    expect(told).not.toHaveBeenCalled();
  });

  test('what they earned becomes a yearly return once the capital is known, and the device remembers that', async () => {
    ads('sell', 3);
    ads('buy');
    open('my-offers');
    expect(await screen.findByTestId('estimated-apr')).toHaveTextContent('--');
    // The input is found by its empty value. It is typed with a separator, yet stored below as
    // plain digits.
    fireEvent.changeText(screen.getByDisplayValue(''), '850,000');
    // 1,000 a day makes 365,000 a year; divided by 850,000 that is 0.4294, shown as 42.9%.
    expect(screen.getByTestId('estimated-apr')).toHaveTextContent('42.9%'); // 1,000 a day
    expect(await appAsyncStorage.getItem('fiat_agency_capital')).toBe('850000');
  });

  test('nobody without a finished trade is promised an estimate for naming their capital', async () => {
    ads('sell', 3);
    ads('buy');
    // Replaces the answer from beforeEach. With zero days there is no daily earning to project, so
    // the invitation to enter a capital must be missing as well.
    server.answers(`${OFFERS}/earning_summary`, { earned_amount: '0', days: 0, fiat_currency: 'NGN' });
    open('my-offers');
    expect(await screen.findByTestId('estimated-apr')).toHaveTextContent('--');
    expect(screen.queryByText(/^Enter the money you work with/)).toBeNull();
  });

  test('the extra bonus names its reasons; one that this version does not know keeps its place', async () => {
    ads('sell', 3);
    ads('buy');
    // The middle key stands for a reason the page has no words for. The other two must still be
    // shown with their own figures, so an unknown one may not break the list.
    const reasons_for_extra_bonus = [
      { key: 'manual_add', bonus: 5000 },
      { key: 'luck', bonus: 1 },
      { key: 'cancel_rate', bonus: 250.5, rate: 1.5, avg_rate: 4 },
    ];
    // The total is the sum of all three reasons: 5,000 + 1 + 250.5 = 5,251.5. Last month's total
    // is 0, and its line is expected to be absent.
    const this_month = { total_extra_bonus: 5251.5, fiat_currency: 'NGN', reasons_for_extra_bonus };
    server.answers(`${OFFERS}/fiat_agency_summary`, { this_month, last_month: { total_extra_bonus: 0 } });
    open('my-offers');
    expect(await screen.findByText('Total bonus: 5,251.5 NGN')).toBeOnTheScreen();
    expect(screen.getByText(/^5,000 NGN extra/)).toBeOnTheScreen();
    expect(screen.getByText(/^250\.5 NGN extra .*1\.5%.*4%/)).toBeOnTheScreen();
    expect(screen.queryByText(/Last month/)).toBeNull();
  });
});

test("today's points follow from what was done, and are explained", async () => {
  // The points follow from the record: 2,500,000 / 1,000,000 = 2.5 for the deposited amount, 0 /
  // 500,000 = 0 for the withdrawn one, 1 × 1 = 1 for the deposit count and 3 × 5 = 15 for the
  // withdrawal count.
  server.answers(`${OFFERS}/today_achievements`, { ...record, earned_amount: '15000.5', rank: 2 });
  open('today-achievements');
  expect(await screen.findByText('15,000.50 NGN')).toBeOnTheScreen();
  expect(screen.getAllByText(/^Points: /).map(one => one.props.children)).toEqual(
    ['2.5', '0', '1', '15'].map(points => `Points: ${points}`),
  );
  fireEvent.press(screen.getByRole('link', { name: 'What are points?' }));
  expect(await screen.findByText(/^You get points for each deposit/)).toBeOnTheScreen();
});

test('income is read page by page; an entry tells what it was made of', async () => {
  // The months of Date.UTC count from 0, so this is 20 February 2026 at 00:00 UTC, in seconds.
  const noon = Date.UTC(2026, 1, 20) / 1000;
  // An entry spans 24 hours, from 23:00 UTC on the 19th to 23:00 UTC on the 20th, and is expected
  // to read as the 20th alone. The earnings are the id followed by two zeros: 42 earns 4200 and 7
  // earns 700.
  const entry = (id: number) => ({
    ...{ id, from_timestamp: noon - 3600, to_timestamp: noon + 23 * 3600 },
    ...{ earned_amount: `${id}00`, fiat_currency: 'NGN', points: id },
  });
  const meta = { total_pages: 4 };
  server.answers(`${OFFERS}/income?period=day&page=1&per_page=7`, { incomes: [entry(42)], meta });
  server.answers(`${OFFERS}/income?period=week&page=1&per_page=7`, { incomes: [entry(7)], meta: { total_pages: 1 } });
  server.answers(`${OFFERS}/income/42?period=day`, record);
  open('income');
  fireEvent.press(await screen.findByTestId('income-42'));
  expect(screen.getByText('20/02/2026')).toBeOnTheScreen();
  expect(await screen.findByText('2,500,000 NGN')).toBeOnTheScreen();

  // Another period asks for a list of its own, and the rows of the former one must go.
  fireEvent.press(screen.getByRole('tab', { name: 'Weeks' }));
  expect(await screen.findByText('700.00 NGN')).toBeOnTheScreen();
  expect(screen.queryByTestId('income-42')).toBeNull();
});

describe('everybody', () => {
  const settings = { fiat_agency_new_landing_page_enabled: { ng: true } };

  test('reads about the programme, in some countries on a page of its own', async () => {
    server.answers('/api/v1/offers/statistics', { agents: 5, deposit_volume: '1000', fiat_currency: 'NGN' });
    // Without a group in the address the general part is shown; with the setting on for this
    // country it is the landing page.
    open(undefined, { isSignedIn: false, settings });
    expect(await screen.findByText('Help others deposit and withdraw NGN')).toBeOnTheScreen();
    expect(await screen.findByText('1,000 NGN')).toBeOnTheScreen();
    expect(server.requests.map(({ path }) => path)).toContain('/api/v1/offers/statistics?country_code=ng');
  });

  test("reads the operator's words elsewhere, and can ask for them again", async () => {
    const FRAGMENT = '/api/v1/multilingual_fragments/fiat-agency?language=en&country_code=ng';
    server.refuses(FRAGMENT, 'Closed for an hour.');
    server.answers('/api/v1/frequently_asked_questions', []);
    open('general', { isSignedIn: false });
    expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();
    // Takes the place of the refusal, so that the retry gets the text.
    server.answers(FRAGMENT, { identifier: 'fiat-agency', body_html: '<p>Become an agent.</p>' });
    fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    expect(await screen.findByText('Become an agent.')).toBeOnTheScreen();
  });

  test.each(['my-offers', 'today-achievements', 'income'])(
    'who is signed out sees no %s, and is asked to log in',
    async group => {
      open(group, { isSignedIn: false, settings });
      expect(screen.getByText('Log in to open this page.')).toBeOnTheScreen();
      // Waiting for exactly one request shows that the closed group asked for none of its own
      // data.
      await waitFor(() => expect(server.requests).toHaveLength(1)); // the statistics alone
      // Only the general tab is left for someone signed out, though the address names another
      // group.
      expect(screen.getAllByRole('tab')).toHaveLength(1);
    },
  );
});
