/*
 * Renders the whole bar with real store features and a fake server, then reads it by role and
 * accessible name as a user would. Each test first sets what the bar depends on, such as settings,
 * balances or offered pages, and only then calls `open`, since the first render reads them. Menus
 * have to be opened before their entries can be found.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { accountsFeature } from '@/core/accounts';
import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { locationChanged } from '@/core/location/actions';
import { EventPool } from '@/core/market';
import { marketFeature } from '@/core/market/feature';
import { notificationsFeature } from '@/core/notifications/feature';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import type { CurrentUserRecord } from '@/core/session/records';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { coinAccount, fiatAccount, openWalletMarket, rates } from '@/testing/wallet';
import { offerPages } from '../../router/pageList';
import { DesktopBar } from './DesktopBar';

beforeEach(() => {
  openWalletMarket({ swap_landing_published: true, recurring_buy_enabled: true });
  COIN_CURRENCY_CONFIG.p2p_coins = ['btc'];
  // The rates sit in a shared object, so they are emptied lest one test see those of another.
  EventPool.exchangeRates = {};
  server.answers('/api/v1/rates/exchange', { exchange_rates: rates });
  server.answers('/api/v1/rates/ads', {});
});

/**
 * Without an argument nobody is signed in; `{}` is enough to sign in the default user, and given
 * fields override the defaults.
 */
function open(user?: Partial<CurrentUserRecord>) {
  const features = [sessionFeature, marketFeature, accountsFeature, notificationsFeature];
  const { store } = renderApp(<DesktopBar />, { slices: [locationSlice] }, ...features);
  if (user) act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', ...user })));
  return store;
}
/**
 * Takes the first non-empty text of each row, so tags that follow the name don't count.
 */
const entries = () => screen.getAllByRole('menuitem').map(one => within(one).getAllByText(/./)[0]?.props.children);
const openMenu = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

// The account of 0.02 BTC and the 25,000,000 VND are worth the same, which makes 0.04 BTC or
// 50,000,000 VND in all. The third press leads from USDT back to BTC, so the hidden amount is
// looked for beside BTC.
test('the wallet menu tells what everything is worth, in one coin after the other, until it is hidden', async () => {
  server.answers('/api/v1/users/coin_accounts', [coinAccount('btc', '0.02')]);
  server.answers('/api/v1/fiat_accounts', { fiat_accounts: [fiatAccount('25000000')] });
  open({});
  openMenu('Wallet');
  fireEvent.press(await screen.findByText('0.04000000\u00a0BTC'));
  fireEvent.press(screen.getByText('1.000000\u00a0ETH'));
  fireEvent.press(screen.getByText('2,000.00\u00a0USDT'));
  expect(screen.getByText('50,000,000 VND')).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'Hide balances' }));
  expect(screen.getByText('***\u00a0BTC')).toBeOnTheScreen();
  expect(screen.getByText('*** VND')).toBeOnTheScreen();
});

test.each([
  [false, ['Your public profile', 'Verify your identity', 'Settings', 'Invite friends', 'Log out']],
  [true, ['Your public profile', 'Verify your identity', 'Settings', 'Log out']],
])('under one’s own name stands what concerns oneself (wholesale: %s)', (wholesale, expected) => {
  SERVER_ENV.wholesale = wholesale;
  open({});
  openMenu('linh');
  expect(entries()).toEqual(expected);
});

// Both panels are open at the end, and `entries` reads across them: the first four come from the
// wallet menu, the last two from the dashboard. A page in both would appear twice.
test('a page of one’s own stands in one menu alone', async () => {
  open({});
  openMenu('Wallet');
  // The wallet panel is loaded on demand, so its rows have to be awaited.
  await screen.findByText('Investments');
  openMenu('Dashboard');
  expect(entries()).toEqual(['Wallets', 'Swaps', 'Price alerts', 'Investments', 'Overview', 'Trades and offers']);
});

// `queryByRole` gives null where `getByRole` would throw, and one pattern covers both buttons.
test('whoever is suspended finds the way out, and nothing of their own', () => {
  open({ status: 'suspended' });
  expect(screen.queryByRole('button', { name: /Wallet|Dashboard/ })).toBeNull();
  openMenu('linh');
  expect(entries()).toEqual(['Invite friends', 'Log out']);
});

test('only what exists has an entry, and nothing stands in the bar and in its lists', () => {
  const nothing = async () => ({ default: () => null });
  offerPages({
    'landing.market': nothing,
    'landing.invest': nothing, // the only one of its list
    'root.swapForm': nothing,
    'root.login': nothing,
    'root.recurringBuy': nothing,
  });
  open();
  const links = screen.getAllByRole('link').map(one => one.props.testID);
  // The list with a single page has become a plain link, `menu-invest`, instead of a dropdown.
  expect(links).toEqual(['menu-coin', 'menu-swap', 'menu-invest', 'menu-login']);
  expect(screen.getAllByRole('button').map(one => one.props.accessibilityLabel)).toEqual([
    'More',
    expect.stringContaining('English'),
  ]);
  openMenu('More');
  expect(entries()).toEqual(['Recurring buy', 'Buy with USD']);
});

test('the market is marked while it is open, not on pages whose address only remembers it', () => {
  offerPages({ 'landing.market': async () => ({ default: () => null }) });
  const store = open();
  const isMarkedOn = (type: string) => {
    // Both places carry the same payload, so only the page type can make the difference.
    const place = { type, payload: { mode: 'btc' }, query: {}, search: '', pathname: '' };
    act(() => void store.dispatch(locationChanged(place)));
    // An entry that isn't active has no `aria-current` at all, which counts as false here.
    return screen.getByTestId('menu-coin').props['aria-current'] ?? false;
  };
  expect(['root.landing', 'root.settings'].map(isMarkedOn)).toEqual([true, false]);
});
