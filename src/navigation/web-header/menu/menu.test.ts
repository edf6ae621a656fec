/*
 * Checks what getMenuItems builds for different country settings and users. Each test goes through
 * menuIn, which stores the settings first and only then builds, because the builders read them
 * from the store and not from their arguments. The results are mostly compared as plain names, so
 * the order of entries is tested too.
 */
import { setEnvConfig } from '@/core/env/globals';
import type { ServerEnv } from '@/core/env/serverEnv';
import type { CurrentUserRecord } from '@/core/session/records';
import { languages } from '@/words';
import type { MenuItem } from '../../menus/records';
import { getMenuItems } from './getMenuItems';

const market = { type: 'root.landing', payload: { mode: 'btc' } };
const linh: CurrentUserRecord = { id: 1, username: 'linh', trusted_banker: true };
/**
 * Both spreads come last, so a test can replace the Vietnamese defaults and also isLoggedIn, which
 * otherwise follows from whether a currentUser is given.
 */
const menuIn = (serverEnv: ServerEnv, given: Partial<Parameters<typeof getMenuItems>[0]> = {}) => {
  setEnvConfig({
    serverEnv: {
      current_country: 'vn',
      current_currency: 'vnd',
      fiat_token_name: 'vndk',
      ...serverEnv,
    },
  });
  return getMenuItems({ isLoggedIn: !!given.currentUser, mainFeature: market, ...given });
};
/**
 * One name per language: with three languages this is three times 'switch-locale', expected after
 * the heading that has the same name.
 */
const eachLanguage = Object.keys(languages).map(() => 'switch-locale');
const names = (items: MenuItem[] = []) => items.map(({ name }) => name);
/**
 * Gives undefined when the entry is missing or has nothing below it; names then turns that into an
 * empty list.
 */
const below = (items: MenuItem[], wanted: string) => items.find(({ name }) => name === wanted)?.items;

test('a stranger is offered the login first, and nothing that needs an account', () => {
  const menu = menuIn({ swap_landing_published: true });
  expect(names(menu)).toEqual([
    ...['login', 'home', 'products', 'swap', 'coin', 'trade', 'nfts', 'invest', 'forum', 'mining', 'earn', 'more'],
    ...['switch-locale', 'switch-country', 'referrals', ...eachLanguage, 'switch-country', 'download-app'],
  ]);
  // Only the top level is searched, so the coin inside trade cannot match. The fiat 'VND' is made
  // from the setting 'vnd'.
  expect(menu.find(({ name }) => name === 'coin')).toMatchObject({ sref: 'root.landing', fiat: 'VND' });
  expect(names(below(menu, 'trade'))).toEqual(['swap', 'invest', 'coin']);
});

test('whoever is suspended can only see who they are, and log out', () => {
  const own = ['dashboard', 'account', 'profile', 'settings', 'kyc'];
  // The filter keeps the menu's own order, so the comparison with own also proves the order of
  // these five.
  const ownOf = (accountIsSuspended: boolean) =>
    names(menuIn({}, { currentUser: linh, accountIsSuspended })).filter(name => own.includes(name ?? ''));
  expect([ownOf(false), ownOf(true)]).toEqual([own, []]);
  expect(names(menuIn({}, { currentUser: linh, accountIsSuspended: true }))).toEqual(
    expect.arrayContaining(['username', 'logout']),
  );
});

test('what earns money has its order, and a trusted agent lands among their own offers', () => {
  const published_features = { earn: true, amm: true, gamehub: true };
  const menu = menuIn(
    { published_features, fiat_agency_enabled: true, enough_bankers: { vn: true } },
    { currentUser: linh },
  );
  const earn = below(menu, 'earn');
  expect(names(earn)).toEqual([
    ...['earn-page', 'liquidity', 'gamehub', 'fiat-agency', 'lending', 'nfts', 'learn-and-earn'],
  ]);
  // Index 3 is fiat-agency by the order just checked; linh has trusted_banker set, hence the group
  // my-offers.
  expect(earn?.[3]?.srefPayload).toEqual({ mode: 'fiat-agency', fiatAgencyGroup: 'my-offers' });
});

test('gift cards take the place of the forum, and what a country closes is gone everywhere', () => {
  const menu = menuIn({
    published_features: { gift_card: true },
    disable_altcoin_investment: true,
    wholesale: true,
  });
  expect(names(menu)).toContain('gift-card');
  expect(names(menu).filter(name => /forum|invest|referrals/.test(name ?? ''))).toEqual([]);
  // Swap is missing as well, since this test does not set swap_landing_published.
  expect(names(below(menu, 'trade'))).toEqual(['coin']);
});
