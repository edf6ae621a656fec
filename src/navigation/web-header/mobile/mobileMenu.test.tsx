/*
 * Draws the whole mobile menu with real session and notification features and checks which rows
 * appear for whom and where they lead. Navigation is not carried out: a small saga catches each
 * stateGo action and notes its payload in a mock. The tests call open first, which sets the
 * environment, renders and signs a user in if one is given.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { setEnvConfig } from '@/core/env/globals';
import type { ServerEnv } from '@/core/env/serverEnv';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { notificationsFeature } from '@/core/notifications/feature';
import { selectLanguageSelecting } from '@/core/notifications/slice';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import type { CurrentUserRecord } from '@/core/session/records';
import { setLoyaltyData } from '@/features/rewards/actions';
import { renderApp } from '@/testing/renderApp';
import { offerPages } from '../../router/pageList';
import { MobileMenu } from './MobileMenu';

// It asks the market for prices.
jest.mock('../menu/TotalValue', () => ({ TotalValue: () => null }));

/**
 * Stands for any built page: what matters to the menu is that the route is offered, not what it
 * draws.
 */
const page = async () => ({ default: () => null });
const went = jest.fn();
const traveller = {
  slices: [locationSlice],
  routines: {
    // Without this listener a press would leave no trace to compare, as went hears of stateGo only
    // from here.
    *follow() {
      yield* takeEvery(stateGo, ({ payload }) => void went(payload));
    },
  },
};

/**
 * Fields of serverEnv win over the defaults, and fields of user win over id 3 and the name linh.
 * Without a user nobody is signed in.
 */
function open(user?: Partial<CurrentUserRecord>, serverEnv: ServerEnv = {}) {
  // The mock is shared by all tests here, so calls of an earlier one must go.
  went.mockClear();
  const country = { current_country: 'vn', current_currency: 'vnd', country_names: { vn: 'Vietnam' } };
  // Has to come before the render, since rows read country, currency and coins while they draw.
  setEnvConfig({
    serverEnv: { ...country, swap_landing_published: true, ...serverEnv },
    coinCurrencyConfig: { coin_currencies: ['btc'], p2p_coins: ['btc'], coin_names: {}, not_coin_modes: [] },
  });
  const { store } = renderApp(<MobileMenu />, sessionFeature, notificationsFeature, traveller);
  if (user) act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', ...user })));
  return store;
}

// The route root.dashboard.investments is not offered, and the first test counts on that.
beforeEach(() =>
  offerPages({
    'landing.market': page,
    'landing.invest': page,
    'root.swapForm': page,
    'root.login': page,
    'root.logout': page,
    'root.profile': page,
    'root.kyc': page,
    'root.dashboard.escrow.trades': page,
  }),
);

// The level 2 of the user shows as Level.2, and the currency vnd as VND.
test('a row opens the rows below it, and each leads to its page', async () => {
  const store = open({ level: 2 });
  act(() => void store.dispatch(setLoyaltyData({ level: 'bronze' })));
  expect(screen.getByText('Level.2')).toBeOnTheScreen();
  expect(screen.getByText('VND')).toBeOnTheScreen();

  // Fetched while the row is closed, since the first row below it carries the same words. The same
  // reference closes the row at the end.
  const history = screen.getByRole('button', { name: 'Trades' });
  expect(screen.queryByText('Swaps')).toBeNull();
  fireEvent.press(history);
  expect(screen.queryByText('Investments')).toBeNull(); // not built
  fireEvent.press(await screen.findByText('Swaps'), { nativeEvent: {} });
  // Compares the full list of calls, so a second journey from one press would fail as well.
  expect(went.mock.calls).toEqual([
    [{ type: 'root.landing', payload: { mode: 'swap' }, query: { tabStatus: 'closed' } }],
  ]);
  fireEvent.press(history);
  expect(screen.queryByText('Swaps')).toBeNull();
});

// Each case names the user, the words that must show and the words that must not. The suspended
// user keeps the name row but loses the one for verification.
test.each([
  ['a stranger logs in', undefined, ['Log in or create account', 'Invest'], ['Verify your identity', 'Log out']],
  ['whoever is suspended can only log out', { status: 'suspended' }, ['linh', 'Log out'], ['Verify your identity']],
])('%s', (_, user, shown, missing) => {
  open(user);
  for (const text of shown) expect(screen.getByText(text)).toBeOnTheScreen();
  for (const text of missing) expect(screen.queryByText(text)).toBeNull();
});

// Runs once with the newer header's flag on and once with it off; the outcome must be the same.
test.each([true, false])('the language is chosen in a dialog, also from the older menu: %s', isNewer => {
  const store = open(undefined, { new_website_header_enabled: isNewer });
  fireEvent.press(screen.getByText('Language'));
  expect(selectLanguageSelecting(store.getState())).toBe(true);
  // The choice lives in the store, so a press on the row must not navigate.
  expect(went).not.toHaveBeenCalled();
});
