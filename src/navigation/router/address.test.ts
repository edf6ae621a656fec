/*
 * Checks that addresses and route states lead to each other: `matchAddress` turns an address into
 * a state, `buildLocation` turns a state into an address, and `readMarket` takes the market off
 * the front. The tests share one environment, set before they run. The countries, coins and tokens
 * in their addresses have to be listed there, since unlisted ones such as `xx` and `doge` are
 * expected to find nothing.
 */
import { setEnvConfig } from '@/core/env/globals';
import { NOT_FOUND } from '@/core/location/actions';
import { usernameRegex } from '@/core/session/access';
import { getRoutesMap } from '../routes';
import { buildLocation, matchAddress } from './address';
import { exampleAddress } from './exampleAddress';
import { makeRouteAction } from './makeRouteAction';
import { readMarket } from './market';

/**
 * Split at single spaces into the modes that are no coins; a double space would add an empty mode.
 */
const areas = 'home forum news learn swap pool lending fixed-lending fiat-agency quick-buy-sell calculator invest';

// Runs after the tables of `test.each` were evaluated, so those may hold only values that need no
// environment.
beforeAll(() =>
  setEnvConfig({
    coinCurrencyConfig: { coin_currencies: ['btc', 'usdt'], coin_names: {}, not_coin_modes: areas.split(' ') },
    serverEnv: {
      current_country: 'vn',
      countries: ['vn', 'ng'],
      fiat_wallet_currencies: ['vnd'],
      fiat_tokens: ['vndk'],
      mission_offers_feature_enabled: true,
    },
  }),
);

// Some rows stand close together to show where a match ends: `btc_usdt` opens under `swap` but not
// under `home`, `saved-addresses` opens but `saved_addresses` does not. `12-buy-btc` is cut at its
// first hyphen into id `12` and `buy-btc`. An address without a country gets the current one,
// `vn`. A lone `%` is no valid escape and has to come through as it stands.
test.each([
  ['/', 'root.landing', { mode: 'home', country: 'vn' }],
  ['/btc/vn', 'root.landing', { mode: 'btc' }],
  ['/btc/vn/buy-via-usd', 'root.landing', { type: 'buy-via-usd' }],
  ['/btc/ng-en/offers/12-buy-btc', 'root.offerDetails', { country: 'ng', id: '12', canonical: 'buy-btc' }],
  ['/btc/vn-zh-cn/login/abc', 'root.login_token', { login_token: 'abc' }],
  ['/btc/offers/12-buy-btc', 'root.offerDetails', { mode: 'btc', country: 'vn', id: '12' }],
  ['/withdrawal-coin/usdt?username=linh', 'root.withdrawalCoin', { coinCurrency: 'usdt' }],
  ['/home/vn/mission-offers/create', 'root.missionOfferCreate', {}],
  ['/home/vn/profile/Linh', NOT_FOUND, {}],
  ['/home/vn/settings/saved-addresses', 'root.settings.saved_addresses', {}],
  ['/home/vn/settings/saved_addresses', NOT_FOUND, {}],
  ['/home/vn/policy-privacy', 'root.policy', { page: 'privacy' }],
  ['/home/vn/policy-privacy/a-b', NOT_FOUND, {}],
  ['/home/vn/fiat-deposit-creation/stitch-lba-redirect', 'root.fiatDepositCreationStitchLBARedirectInit', {}],
  ['/home/vn/p2p-banking', 'root.p2pBanking', {}],
  ['/home/vn/p2p-banking/create', 'root.p2pBankingCreate', { action: 'create' }],
  ['/home/vn/coin-details/vndk', 'root.currencies.details', { currencyType: 'coin', currency: 'vndk' }],
  ['/home/vn/coin-details/doge', NOT_FOUND, {}],
  ['/home/vn/recurring-buy/schedule/create', 'root.recurringBuyScheduleCreate', {}],
  ['/home/vn/gamehub', 'root.gamehub.items', {}],
  ['/swap/vn/btc_usdt', 'root.swapForm', { currency: 'btc', destinationCurrency: 'usdt' }],
  ['/home/vn/btc_usdt', NOT_FOUND, {}],
  ['/home/vn/mobile_apps', 'root.apps_download', {}],
  ['/calculator/vn/vnd', 'root.landing.calculator', { currency: 'vnd' }],
  ['/forum/vn/12-first-steps', 'root.postDetails', { id: '12', canonical: 'first-steps' }],
  ['/home/xx/kyc', NOT_FOUND, {}],
  ['/home/vn/trades/%', 'root.trade', { ref: '%' }],
  ['/home/vn/sell_orders/confirm/', 'root.sellOrders', {}],
  ['/home/vn/no-such-page', NOT_FOUND, {}],
])('%s opens %s', (address, type, params) => {
  const found = matchAddress(address);
  expect(found.type).toBe(type);
  // Compares only the parameters named in the row, so `{}` asks for nothing beyond the right type.
  expect(found.payload).toMatchObject(params);
});

test.each(['ada', 'mai_92', 'Ada_W', '92mai', 'ada.w'])('whoever may be called %s has a profile', name => {
  // The expectation comes from the rule for usernames itself: a name passes when the route and the
  // rule agree, whether they accept it or refuse it.
  expect(matchAddress(`/home/vn/profile/${name}`).type === 'root.profile').toBe(usernameRegex.test(name));
});

test('every state has an address that leads back to it', () => {
  // These stand for themselves: an earlier state opens the same page at the same address.
  const shared = ['root.lending', 'root.forum', 'root.pool', 'root.fiatAgency', 'root.vantorixExpress.home'];
  // Mismatches are gathered as text, so that a failure shows each strayed state with its address
  // and the state it led to.
  const strayed = Object.entries(getRoutesMap()).flatMap(([type, { url }]) => {
    // States without a `url` have no address to try.
    if (url === undefined || shared.includes(type)) return [];
    const address = exampleAddress(type);
    const back = matchAddress(address);
    return back.type === type ? [] : [`${type} → ${address} → ${back.type}`];
  });
  expect(strayed).toEqual([]);
});

test('what comes from outside stays one part of the address', () => {
  const offer = {
    type: 'root.trade',
    payload: { mode: 'btc', country: 'vn', ref: '../../x?y=1#z' },
    meta: { query: {} },
  };
  // Slashes, `?`, `=` and `#` are escaped, so the value cannot begin a new part, a query or a
  // fragment. The dots stay, but without real slashes they do not climb.
  expect(buildLocation(offer).pathname).toBe('/btc/vn/trades/..%2F..%2Fx%3Fy%3D1%23z');
});

test('a state that misses its parameter still has an address', () => {
  const profile = makeRouteAction({ type: 'root.profile', toParams: { username: undefined } });
  // The missing name takes its slash with it and leaves no text "undefined". Mode and country were
  // not given either and are filled in as `home` and `vn`.
  expect(buildLocation(profile).pathname).toBe('/home/vn/profile');
});

test('the query travels with the address, lists too', () => {
  const query = { page: 2, banks: ['vcb', 'tcb'], none: undefined };
  const { pathname, search } = buildLocation(makeRouteAction({ type: 'root.notifications', toQuery: query }));
  // Numbers come back as text, so 2 becomes "2", and the list keeps its order. `toEqual` overlooks
  // a key that is undefined, but would fail on the text "undefined".
  expect(matchAddress(`${pathname}?${search}`).meta.query).toEqual({ page: '2', banks: ['vcb', 'tcb'] });
});

test('the market is read before anything is loaded', () => {
  expect(readMarket('/btc/vn-en/login/abc')).toEqual({ mode: 'btc', country: 'vn', locale: 'en', rest: '/login/abc' });
  // Three spellings of the locale have to end in this one form, `zh-TW`.
  const chinese = { country: 'vn', locale: 'zh-TW', rest: '/login/abc' };
  for (const locale of ['zh-TW', 'zh-tw', 'zh-hant'])
    expect(readMarket(`/btc/vn-${locale}/login/abc`)).toMatchObject(chinese);
  expect(readMarket('/btc/ng?page=2').country).toBe('ng');
  // Without a market there is nothing but an empty `rest`; no mode or country is made up.
  expect(readMarket('/')).toEqual({ rest: '' });
  // Neither the closing slash nor the query counts as `rest`.
  expect(readMarket('/usdt/vn/?page=2')).toMatchObject({ mode: 'usdt', rest: '' });
});

test('the chosen wallet stands in the address', () => {
  const payload = { currency: 'btc', action: 'history' };
  const { pathname, search } = buildLocation(makeRouteAction({ type: 'root.dashboard.wallets', toParams: payload }));
  // Currency and action are given as parameters, yet stand in the query and not in the path. Read
  // back, they are therefore found in `meta.query`.
  expect(`${pathname}?${search}`).toBe('/home/vn/dashboard/wallets?currency=btc&action=history');
  expect(matchAddress(`${pathname}?${search}`).meta.query).toEqual(payload);
});
