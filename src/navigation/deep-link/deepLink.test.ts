/*
 * Checks which actions a link turns into, in which order, and which links are refused. The
 * settings and the address reader are put in place once, since the link code reads both from
 * module state. The last login token is kept there too, so the cases use different tokens.
 */
import { NativeAppActions } from '@/core/app-state/actions';
import { setEnvConfig } from '@/core/env/globals';
import { stateGo } from '@/core/location/actions';
import { DeepLinkFactory, setAddressReader } from '.';
import { loginToken, userLogout } from './actions';

const { setMode, setCountryAndLocaleCode } = NativeAppActions;
const home = 'https://vantorix.test';
const actionsOf = (link: string) => DeepLinkFactory.build(link, ['vantorix.test'])?.createActions();

beforeAll(() => {
  // Only these countries and coins are recognised: "xx" sets no country, and "home" sets no mode.
  setEnvConfig({
    serverEnv: { countries: ['vn', 'tw'], country_locale: { vn: 'vi' } },
    coinCurrencyConfig: { coin_currencies: ['btc'], p2p_coins: ['btc'], coin_names: {}, not_coin_modes: ['home'] },
  });
  // Puts the address into the route, so the expected actions show exactly what the router would be
  // asked.
  setAddressReader(address => ({ type: 'root.offers', payload: { address } }));
});

// "tw-zh-TW" is split at its hyphens into the country "tw" and the rest, which is joined again to
// "zh-TW". A login address without a token opens a page instead of signing in.
test.each([
  [
    '/btc/vn-en/login/ONE',
    [loginToken({ login_token: 'ONE' }), setMode('btc'), setCountryAndLocaleCode({ country: 'vn', locale: 'en' })],
  ],
  [
    '/home/tw-zh-TW/login/TWO',
    [loginToken({ login_token: 'TWO' }), setCountryAndLocaleCode({ country: 'tw', locale: 'zh-TW' })],
  ],
  [
    '/btc/vn/login',
    [
      setMode('btc'),
      setCountryAndLocaleCode({ country: 'vn' }),
      stateGo({ type: 'root.offers', payload: { address: '/btc/vn/login' } }),
    ],
  ],
  [
    '/home/tw/join/chidi',
    [
      setCountryAndLocaleCode({ country: 'tw' }),
      stateGo({ type: 'root.offers', payload: { address: '/home/tw/join/chidi' } }),
    ],
  ],
  ['/home/xx/logout', [userLogout()]],
  ['/btc/vn?page=2', [stateGo({ type: 'root.offers', payload: { address: '/btc/vn?page=2' } })]],
])('%s', (path, actions) => {
  // toEqual passes over undefined properties, so a place without a language matches an expected
  // action that names no locale.
  expect(actionsOf(home + path)).toEqual(actions);
});

test('a login link signs in only once, however often the phone hands it over', () => {
  // The unknown country and coin add nothing, so the count is that of the login action alone.
  expect(actionsOf(`${home}/home/xx/login/AGAIN`)).toHaveLength(1);
  expect(actionsOf(`${home}/home/xx/login/AGAIN`)).toHaveLength(0);
});

test.each(['', '/', 'no link', home, 'https://stranger.test/btc/vn/login/T', 'vantorix:///btc/vn/login/T'])(
  '"%s" opens nothing',
  link => expect(DeepLinkFactory.build(link, ['vantorix.test'])).toBeNull(),
);
