/*
 * Checks that the entries of four menus lead to pages: the web header at two widths, the more menu
 * and the phone menu. The environment is filled in and the page list handed to the router once,
 * before any entries are gathered. Each menu is flattened to route actions, and each action is
 * turned into an address and matched again, as if somebody had opened the link.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { setEnvConfig } from '@/core/env/globals';
import { NOT_FOUND } from '@/core/location/actions';
import type { RouteAction } from '@/core/location/records';
import { sessionFeature } from '@/core/session/feature';
import { assignStore, createAppStore } from '@/core/store';
import { getMenuItems as getAppMenu, type MenuItem, shownItems } from '@/navigation/menus';
import { sectionsOf } from '@/navigation/phone/menu/sections';
import { addressOf, buildLocation, matchAddress } from '@/navigation/router/address';
import { makeRouteAction } from '@/navigation/router/makeRouteAction';
import { offerPages } from '@/navigation/router/pageList';
import { pageOf } from '@/navigation/router/pages';
import { getMenuItems as getHeaderMenu } from '@/navigation/web-header/menu/getMenuItems';
import { useMoreMenuItems } from '@/navigation/web-header/menu/useMoreMenuItems';
import { pages } from './pages';

const user = { id: 1, username: 'linh', allowed_payment_gateway_features: ['charge'] };
/**
 * Each name becomes a key that is true in published_features: { earn: true, amm: true } and so on.
 */
const features = ['earn', 'amm', 'lending', 'fixed_lending', 'gamehub', 'gift_card', 'reward_center'];
const { appStore } = createAppStore({ features: [sessionFeature], report: console.error });

beforeAll(() => {
  setEnvConfig({
    serverEnv: {
      current_country: 'vn',
      current_currency: 'vnd',
      fiat_token_name: 'vndk',
      country_names: { vn: 'Vietnam' },
      published_features: Object.fromEntries(features.map(name => [name, true])),
      swap_landing_published: true,
      fiat_agency_enabled: true,
      recurring_buy_enabled: true,
      vantorix_express_enabled: true,
    },
    coinCurrencyConfig: {
      coin_currencies: ['btc'],
      p2p_coins: ['btc'],
      coin_names: {},
      not_coin_modes: [
        'home',
        'swap',
        'pool',
        'invest',
        'earn',
        'forum',
        'news',
        'learn',
        'kovra',
        'lending',
        'nft',
      ].concat(['fixed-lending', 'fiat-agency', 'quick-buy-sell']),
    },
  });
  assignStore(appStore);
  offerPages(pages);
});

const given = { isLoggedIn: true, currentUser: user, lastSelectedCoin: 'btc', isVantorixExpressEnabled: true };
const mainFeature = { type: 'root.landing', payload: { mode: 'btc' } };
/**
 * An item with items of its own is replaced by them, one level deep. An entry whose sref is not a
 * string has no route to check and drops out.
 */
const leaves = (menu: MenuItem[]): RouteAction[] =>
  menu
    .flatMap(item => item.items ?? item)
    .flatMap(({ sref, srefPayload }) => (typeof sref === 'string' ? { type: sref, payload: srefPayload } : []));

/**
 * The hook reads the store, so it runs inside a Provider. Hidden entries become an empty array,
 * which flatMap removes.
 */
function moreMenu() {
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={appStore}>{children}</Provider>;
  const { leftItems, rightItems } = renderHook(useMoreMenuItems, { wrapper }).result.current;
  return [...leftItems, ...rightItems].flatMap(({ visible, stateGo }) => (visible ? stateGo : []));
}

/** By its address, as somebody opens it who was sent the link. */
function opensPage({ type, payload, query }: RouteAction) {
  const { pathname, search } = buildLocation(makeRouteAction({ type, toParams: payload, toQuery: query }));
  const found = matchAddress(addressOf({ pathname, search }));
  const page = pageOf(found.type, found.payload);
  // Both sides could be equal because both are the page of NOT_FOUND, so that page is ruled out.
  return page === pageOf(type, payload ?? {}) && page !== pageOf(NOT_FOUND, {});
}

// The last column holds functions, not lists: the table is built before beforeAll has set the
// environment.
test.each([
  ['header in a wide window', 8, () => leaves(shownItems(getHeaderMenu({ ...given, mainFeature }), 'desktop'))],
  ['header in a narrow window', 8, () => leaves(shownItems(getHeaderMenu({ ...given, mainFeature }), 'mobileWeb'))],
  ['more menu', 2, moreMenu],
  ['phone', 8, () => sectionsOf(getAppMenu(given)).flatMap(({ items }) => leaves(items))],
])('every entry of the menu leads to a page: %s', (_, least, entries) => {
  // An empty menu would pass the next check, so each row names the least number of entries.
  expect(entries().length).toBeGreaterThanOrEqual(least);
  // Compared as a list, so that a failure prints the entries that lead nowhere.
  expect(entries().filter(entry => !opensPage(entry))).toEqual([]);
});
