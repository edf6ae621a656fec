/*
 * Asks a played exchange over its HTTP routes and checks which country, language and money come
 * back. Most tests read the environment through `load`; others send headers of their own, to see
 * which sign of a language wins. The last one changes settings as the operator and then loads two
 * countries, to tell a change for one from a change for all.
 */
import type { EnvConfig } from '@/core/env/records';
import { useExchange } from '../testing';

const exchange = useExchange();

/**
 * The query goes into the address as it stands, so callers encode special characters themselves.
 */
const load = async (query: string): Promise<EnvConfig> =>
  (await exchange.as()('GET', `/frontend-api/betakiro/env-config?${query}`)).body;

// Country and language are independent: South Africa is asked for in Vietnamese and keeps the
// rand. Precisions are keyed in upper case like `currencies`, formats in lower case, hence the two
// spellings in the loop.
test('each country has its own money, in the language that is asked for', async () => {
  const { serverEnv, currencyPrecisions, currencyFormats } = await load('country=za&locale=vi');
  expect(serverEnv).toMatchObject({ current_country: 'za', current_currency: 'zar', fiat_token_name: 'zark' });
  expect(serverEnv.country_names?.za).toBe('Nam Phi');
  for (const currency of serverEnv.currencies ?? []) {
    expect(currencyPrecisions).toHaveProperty(currency);
    expect(currencyFormats).toHaveProperty(currency.toLowerCase());
  }
});

test('phones, which know no countries by name, hear them all', async () => {
  const ask = async (headers = {}) =>
    (await exchange.as()('GET', '/frontend-api/betakiro/env-config?country=vn&locale=en', undefined, headers)).body;
  // 'af' is no market, so it can only come from the full list that the header `x-mobile-platform`
  // brings.
  expect((await ask({ 'x-mobile-platform': 'android' })).serverEnv.country_names.af).toBe('Afghanistan');
  expect((await ask()).serverEnv.country_names).not.toHaveProperty('af');
});

test('people from elsewhere get the home market, and a broken language does no harm', async () => {
  // 'fr' has no entry in `countries`, and %22 decodes to a quotation mark, which fails the pattern
  // for languages. Both fall back, to 'vn' and to its 'vi'.
  const { serverEnv } = await load('country=fr&locale=%22');
  expect(serverEnv).toMatchObject({ current_country: 'vn', locale: 'vi' });
});

// The rows fix an order of precedence: `x-locale` beats the `market` cookie, the cookie beats
// `accept-language`, and without any of them the answer is English. The cookie holds country and
// language, as in 'vn-en'.
test.each([
  [{}, 'This offer no longer exists.'],
  [{ 'accept-language': 'vi-VN,vi;q=0.9' }, 'Quảng cáo này không còn nữa.'],
  [{ 'accept-language': 'vi-VN', cookie: 'market=vn-en' }, 'This offer no longer exists.'],
  [{ 'x-locale': 'vi', cookie: 'market=vn-en' }, 'Quảng cáo này không còn nữa.'],
])('the exchange speaks the language of its reader: %j', async (headers, message) => {
  const answer = await exchange.as()('GET', '/api/v1/offers/0', undefined, headers);
  expect(answer.body).toEqual({ message });
});

test('countries have the names of any language, also of one that the exchange itself does not speak', async () => {
  const { body } = await exchange.as()('GET', '/api/v1/offers?scope=public&country_code=vn', undefined, {
    'x-locale': 'ru',
  });
  // Needs at least one public offer in Vietnam, or there is no first one to read.
  expect(body.offers[0].country_name).toBe('Вьетнам');
});

test('every coin has a price under its reference', async () => {
  const { serverEnv } = await load('country=vn');
  const { exchange_rates } = (await exchange.as()('GET', '/api/v1/rates/exchange')).body;
  for (const reference of Object.values(serverEnv.default_exchanges ?? {}))
    expect(exchange_rates).toHaveProperty(reference);
});

test('the operator changes one country or all of them', async () => {
  const { operate } = exchange;
  await operate('maintenance', { country: 'ng', closed: 'true' });
  await operate('setting', { key: 'extra_decimals', value: '4' });
  await operate('publish', { feature: 'earn', for: 'linh, chidi' });
  // Loaded after all three commands, because the settings are joined anew for each request.
  const [ng, vn] = [await load('country=ng'), await load('country=vn')];

  // Maintenance named 'ng' and stays there; the setting named no country and reaches both, as the
  // number 4 read from the JSON text '4'. Publishing `earn` leaves `gift_card` in place, since
  // published features are merged one by one.
  expect([ng.serverEnv.maintenance_mode, vn.serverEnv.maintenance_mode]).toEqual([true, false]);
  expect([ng.serverEnv.extra_decimals, vn.serverEnv.extra_decimals]).toEqual([4, 4]);
  expect(vn.serverEnv.published_features).toMatchObject({ earn: ['linh', 'chidi'], gift_card: true });
  await expect(operate('setting', { key: 'locale', value: 'en' })).rejects.toThrow('no JSON');
});
