/*
 * Checks the finished menu from outside: a test sets the server's settings, builds the menu for a
 * stranger or a user, and looks up entries by name at whatever depth they stand. The settings are
 * shared by the whole run, so they are set anew before each test. A test that needs others has to
 * call `world` before `menuOf`, because settings are read while the menu is built. The last test
 * passes a built menu on to the form that the shell takes.
 */
import { setEnvConfig } from '@/core/env/globals';
import type { ServerEnv } from '@/core/env/serverEnv';
import type { CurrentUserRecord } from '@/core/session/records';
import { getMenuItems, type MenuItem, processMenuItemsForNative } from '.';

const world = (serverEnv: ServerEnv = {}) =>
  setEnvConfig({ serverEnv: { current_country: 'vn', fiat_token_name: 'vndk', ...serverEnv } });
const linh: CurrentUserRecord = { id: 1, username: 'linh' };
/**
 * No user means a stranger; even an empty object means somebody who is logged in, with the facts
 * of `linh`. `more` is spread last, so it can add to the inputs or replace them.
 */
const menuOf = (user?: Partial<CurrentUserRecord>, more = {}) =>
  getMenuItems({ isLoggedIn: !!user, currentUser: user && { ...linh, ...user }, ...more });
/**
 * A whole level is searched before the ones below it, so an entry higher up wins over its namesake
 * further down. A branch without a hit gives an empty list, which `flatMap` drops, so `at(0)` is
 * the first real hit or undefined.
 */
const find = (items: MenuItem[], wanted: string): MenuItem | undefined =>
  items.find(({ name }) => name === wanted) ??
  items.flatMap(({ items: below = [] }) => find(below, wanted) ?? []).at(0);
const srefs = (item?: MenuItem) => item?.items?.map(({ sref }) => sref);

beforeEach(() => world());

test('a stranger is offered the login, and nothing that needs an account', () => {
  const menu = menuOf();
  expect(menu[0]?.name).toBe('login');
  for (const name of ['dashboard', 'account', 'settings', 'logout']) expect(find(menu, name)).toBeUndefined();
});

test('the dashboard has what the user may do for shops, and what is in the wallet', () => {
  const account = { currency: 'btc', available_balance: '0.5', frozen_balance: '0.1' };
  const menu = menuOf({ allowed_payment_gateway_features: ['view_payment', 'charge'] }, { coinAccount: account });
  const dashboard = find(menu, 'dashboard');
  expect(dashboard?.balances).toEqual({ available: '0.50 BTC', frozen: '0.10 BTC' });
  // The comparison is exact, so it holds the order of the entries as well as their presence.
  expect(srefs(dashboard)).toEqual([
    'root.dashboard',
    'root.dashboard.escrow.trades',
    'root.dashboard.wallets',
    'root.dashboard.investments',
    'root.paymentGatewayUserDashboard',
    'root.merchantDashboard',
  ]);
  // The entry for payments stands last here, and it opens on the one feature that this user has.
  const [payments] =
    find(menuOf({ allowed_payment_gateway_features: ['invoice'] }), 'dashboard')?.items?.slice(-1) ?? [];
  expect(payments?.srefPayload).toEqual({ category: 'invoice', status: 'pending' });
});

test.each([
  ['eth', 'eth'],
  ['vndk', 'btc'],
  [undefined, 'btc'],
])('after the coin %s the market of %s opens', (lastSelectedCoin, mode) => {
  // Makes 'vndk' a fiat token, which has no market of its own: it falls back to 'btc', just as
  // having no last coin does.
  world({ fiat_tokens: ['vndk'] });
  expect(find(menuOf(undefined, { lastSelectedCoin }), 'coin')?.srefPayload).toEqual({ mode });
});

// With enough agents in 'vn', a trusted one is led to their own offers and others find no payload;
// with no word on the country, the entry opens for a user who is not trusted.
test.each<[string, ServerEnv['enough_bankers'], boolean, object | undefined]>([
  ['has enough agents: only trusted ones', { vn: true }, false, undefined],
  ['has enough agents: trusted ones', { vn: true }, true, { mode: 'fiat-agency', fiatAgencyGroup: 'my-offers' }],
  ['needs agents: everybody', undefined, false, { mode: 'fiat-agency' }],
])('where the country %s see the way to the agency', (_, enough_bankers, trusted_banker, payload) => {
  world({ fiat_agency_enabled: true, enough_bankers });
  expect(find(menuOf({ trusted_banker }), 'fiat-agency')?.srefPayload).toEqual(payload);
});

// In floating point 0.07 * 100 is 7.000000000000001, so a figure that is merely multiplied would
// show its tail.
test('the bonus for a friend is an exact figure', () => {
  world({ referral_bonus_ratio: 0.07 });
  expect(find(menuOf(), 'referrals')?.appTextBox).toBe('+7% Bonus');
});

test('older shells get five entries with references, newer ones the whole menu behind them', () => {
  const menu = menuOf({});
  const forShell = processMenuItemsForNative(menu);
  // The undefined at the end is the entry that carries the whole menu, which has no name. 'login'
  // is absent because this user is logged in.
  expect(forShell.map(({ name }) => name)).toEqual(['home', 'dashboard', 'settings', 'logout', undefined]);
  expect(srefs(forShell[1])).toContain('root.dashboard.escrow.trades({"tradeStatus":"active"})');
  // The menu in here is the one that went in: its payloads stay objects and are not written into
  // `sref`.
  expect(forShell.at(-1)).toEqual({ consolidatedMenuItems: menu, hide: true });
});
