/*
 * Checks how the landing page turns an address into filters and a choice back into an address,
 * which remembered filters it restores, which countries it offers, and when a pool's rate beats
 * that of people. Most tests set the server's settings first, then render a small component inside
 * a PageLocation, and read the result from the store or the screen. The helper open does this for
 * the filter hooks and returns the store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { takeEvery } from 'typed-redux-saga';
import { rootSlice } from '@/core/env';
import { setEnvConfig } from '@/core/env/globals';
import { stateGo } from '@/core/location/actions';
import { PageLocation } from '@/navigation/location/PageLocation';
import { renderApp } from '@/testing/renderApp';
import { p2pSelectionStorage } from '../best-offers';
import { marketOf } from '../filters/marketTypes';
import { PaymentSettingsChooser } from '../filters/PaymentSettingsChooser';
import { useLastFilter } from '../filters/useLastFilter';
import { offersListFeature, selectGiftCardTypes, selectPaymentMethods } from '../offers-list';
import { calculateBetterAskRate, calculateBetterBidRate } from './ads-rates/betterRates';
import { useDefaultFilters } from './useDefaultFilters';
import { useMarket } from './useMarket';

/**
 * The country 'vn' is the home market in all the tests below: addresses leave it out, and name
 * others such as 'ng'.
 */
const serverEnv = {
  current_country: 'vn',
  coin_currency: 'btc',
  offer_payment_methods: [
    { name: 'local_bank', group: 'local_bank' as const },
    { name: 'Viettel Money', group: 'payment_service' as const },
    { name: 'Gift Cards', group: 'gift_card' as const },
  ],
  gift_card_type_list: ['Amazon', 'Google Play'],
};

/**
 * Without a type the address names no filter, and a remembered one may be restored. The settings
 * are laid over serverEnv, so a test passes only what differs.
 */
function open(type?: string, settings = {}, query = {}) {
  setEnvConfig({ serverEnv: { ...serverEnv, ...settings } });
  // Uses the same two hooks as the real page, and its text shows whether the filters are ready.
  function Page() {
    useLastFilter(!!type);
    return <Text>{useDefaultFilters({ mode: 'btc', type }) ? 'ready' : 'waits'}</Text>;
  }
  const location = { type: 'root.landing', payload: { mode: 'btc', type }, query, search: '', pathname: '' };
  return renderApp(
    <PageLocation value={location}>
      <Page />
    </PageLocation>,
    { slices: [rootSlice] },
    offersListFeature,
  ).store;
}

// Each row holds a type, the payment methods and the gift cards expected from it. The slug is
// matched to the server's names, so viettel-money finds 'Viettel Money', and one that matches
// nothing falls back to 'all'.
test.each([
  ['buy', ['all'], []],
  ['sell-via-usd', ['all'], []],
  ['buy-via-viettel-money', ['Viettel Money'], []],
  ['gift-card', ['Gift Cards'], []],
  ['sell-via-google-play-gift-card', ['Gift Cards'], ['Google Play']],
  ['buy-via-nothing-known', ['all'], []],
])('the address %s names its filter', async (type, methods, cards) => {
  const store = open(type);
  expect(await screen.findByText('ready')).toBeOnTheScreen();
  // The methods may reach the store after the first render, hence the wait; the gift cards are
  // read once they are there.
  await waitFor(() => expect(selectPaymentMethods(store.getState())).toEqual(methods));
  expect(selectGiftCardTypes(store.getState())).toEqual(cards);
});

test('an address that names several methods opens the market with all of them', async () => {
  const store = open('buy', {}, { payment_methods: 'local_bank,Viettel Money' });
  await waitFor(() => expect(selectPaymentMethods(store.getState())).toEqual(['local_bank', 'Viettel Money']));
});

test('what somebody chose has an address that names it again', () => {
  open('buy');
  // Only the country, methods and cards vary; the side is 'sell' throughout.
  const market = (countryCode: string, paymentMethods: string[], giftCardTypes: string[] = []) => {
    const { type, query } = marketOf('sell', { countryCode, paymentMethods, giftCardTypes });
    return [type, query];
  };
  expect(market('vn', ['all'])).toEqual(['sell', {}]);
  // The world market is part of the type and needs no country in the query.
  expect(market('global', ['all'])).toEqual(['sell-via-usd', {}]);
  expect(market('ng', ['all'])).toEqual(['sell', { country_code: 'ng' }]);
  // For another country even a single method goes into the query, while at home it becomes part of
  // the type, as local-bank does below.
  expect(market('ng', ['OPay'])).toEqual(['sell', { country_code: 'ng', payment_methods: 'OPay' }]);
  expect(market('vn', ['local_bank'])).toEqual(['sell-via-local-bank', {}]);
  // A type has room for one method; two are joined by a comma, the form that the test above reads
  // back.
  expect(market('vn', ['local_bank', 'Viettel Money'])).toEqual([
    'sell',
    { payment_methods: 'local_bank,Viettel Money' },
  ]);
  expect(market('global', ['Gift Cards'], ['Google Play'])).toEqual(['sell-via-google-play-gift-card', {}]);
  // With two cards the address names neither and falls back to the general gift card market.
  expect(market('global', ['Gift Cards'], ['Google Play', 'Amazon'])).toEqual(['sell-via-gift-card', {}]);
});

test("whoever a link led to another country's market finds its other side there too", () => {
  setEnvConfig({ serverEnv });
  const moves: unknown[] = [];
  // Records each stateGo without carrying it out, so the test sees where the page wants to go.
  function* watchMoves() {
    yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
  }
  function Side() {
    const { setSide } = useMarket();
    return <Text onPress={() => setSide('sell')}>Sell</Text>;
  }
  // The country stands in the payload here, not in the query, and has to come through the change
  // of side.
  const payload = { mode: 'btc', type: 'buy', country: 'ng' };
  renderApp(
    <PageLocation value={{ type: 'root.landing', payload, query: {}, search: '', pathname: '' }}>
      <Side />
    </PageLocation>,
    { slices: [rootSlice], routines: { watchMoves } },
  );
  fireEvent.press(screen.getByText('Sell'));
  expect(moves).toEqual([
    expect.objectContaining({ payload: expect.objectContaining({ type: 'sell', country: 'ng' }) }),
  ]);
});

test('offers are looked for in the markets that there are, also by an app that knows more countries by name', async () => {
  const country_names = { vn: 'Vietnam', ng: 'Nigeria', af: 'Afghanistan' };
  // Afghanistan has a name but is missing from countries, which is the list that counts.
  setEnvConfig({ serverEnv: { ...serverEnv, countries: ['vn', 'ng'], country_names } });
  const location = { type: 'root.landing', payload: { mode: 'btc' }, query: {}, search: '', pathname: '' };
  renderApp(
    <PageLocation value={location}>
      <PaymentSettingsChooser part="country" isOpened closeModal={() => {}} />
    </PageLocation>,
    { slices: [rootSlice] },
    offersListFeature,
  );
  expect(await screen.findByText('Nigeria')).toBeOnTheScreen();
  // Means something only after Nigeria was found: before the list is drawn, every country is
  // absent.
  expect(screen.queryByText('Afghanistan')).toBeNull();
});

// The remembered country decides whether the remembered methods count: 'ng' doesn't match 'vn', so
// OPay is left aside.
test.each<[string, remembered: [country: string, methods: string[]], type: string | undefined, holds: string[]]>([
  ['who comes back finds what they chose here', ['vn', ['Viettel Money']], undefined, ['Viettel Money']],
  ['what was chosen for another country does not count', ['ng', ['OPay']], undefined, ['all']],
  ['an address that names a filter counts more', ['vn', ['Viettel Money']], 'buy-via-local-bank', ['local_bank']],
])('%s', async (_, [country, methods], type, holds) => {
  // Storage has to be filled before the page opens, because the page looks there for the last
  // filter.
  await p2pSelectionStorage.setSelectedFiatCountryCode(country);
  await p2pSelectionStorage.setSelectedPaymentMethods(methods);
  const store = open(type);
  // A fixed wait instead of waitFor: 'all' could be true at once, and a remembered filter that
  // wrongly arrived later would go unnoticed.
  await act(() => new Promise(resolve => setTimeout(resolve, 20)));
  expect(selectPaymentMethods(store.getState())).toEqual(holds);
});

// Here open serves for its settings; what it draws isn't looked at.
test('pools count only where they are offered, and only with a rate that is better for the reader', () => {
  open('buy');
  // Pools aren't offered yet, so the people's rates come back untouched: 25000 although the pool's
  // would be 20000, and undefined although a pool has 18500.
  expect([calculateBetterAskRate(25000, 0.00005), calculateBetterBidRate(undefined, 18500)]).toEqual([
    25000,
    undefined,
  ]);

  open('buy', { amm_swap_quick_trade_published: true });
  // The pool's ask rate is in coins for one unit of money and has to be turned over: 1 / 0.00005
  // is 20000, less than 25000, and a buyer wants the lower price.
  expect(calculateBetterAskRate(25000, 0.00005)).toBe(20000);
  expect(calculateBetterAskRate(undefined, 0.00004)).toBe(25000);
  // A pool rate of 0 counts as none and is never divided by. The people's rate is then returned as
  // it came, still a string.
  expect(calculateBetterAskRate('25000', 0)).toBe('25000');
  // Bid rates are already money for one coin, so nothing is turned over, and the higher one is
  // better for a seller.
  expect(calculateBetterBidRate(19000, 18500)).toBe(19000);
  expect(calculateBetterBidRate('', 18500)).toBe(18500);
  expect(calculateBetterBidRate(undefined, undefined)).toBeUndefined();
});
