import type { EnvConfig } from '@/core/env/records';
import { openExchange } from '../exchange';

type Exchange = Awaited<ReturnType<typeof openExchange>>;

let exchange: Exchange;
beforeEach(async () => {
  exchange = await openExchange({ port: 0, seed: 1, start: Date.parse('2026-03-01'), env: 'test', pages: 'none' });
});
afterEach(() => exchange.close());

const load = async (query: string): Promise<EnvConfig> =>
  (await exchange.sandbox.api.inject(`/frontend-api/betakiro/env-config?${query}`)).json();
const operate = (name: string, payload: object) =>
  exchange.sandbox.api.inject({ method: 'POST', url: `/sandbox/api/${name}`, payload });

test('each country has its own money, in the language that is asked for', async () => {
  const { serverEnv, currencyPrecisions, currencyFormats } = await load('country=za&locale=vi');
  expect(serverEnv).toMatchObject({ current_country: 'za', current_currency: 'ZAR', fiat_token_name: 'zark' });
  expect(serverEnv.country_names?.za).toBe('Nam Phi');
  for (const currency of serverEnv.currencies ?? []) {
    expect(currencyPrecisions).toHaveProperty(currency);
    expect(currencyFormats).toHaveProperty(currency.toLowerCase());
  }
});

test('people from elsewhere get the home market, and a broken language does no harm', async () => {
  const { serverEnv } = await load('country=fr&locale=%22');
  expect(serverEnv).toMatchObject({ current_country: 'vn', locale: 'vi' });
});

test.each([
  [{}, 'This offer no longer exists.'],
  [{ 'accept-language': 'vi-VN,vi;q=0.9' }, 'Quảng cáo này không còn nữa.'],
  [{ 'accept-language': 'vi-VN', cookie: 'market=vn-en' }, 'This offer no longer exists.'],
])('the exchange speaks the language of its reader: %j', async (headers, message) => {
  const answer = await exchange.sandbox.api.inject({ url: '/api/v1/offers/0', headers });
  expect(answer.json()).toEqual({ message });
});

test('every coin has a price under its reference', async () => {
  const { serverEnv } = await load('country=vn');
  const { exchange_rates } = (await exchange.sandbox.api.inject('/api/v1/rates/exchange')).json();
  for (const reference of Object.values(serverEnv.default_exchanges ?? {}))
    expect(exchange_rates).toHaveProperty(reference);
});

test('the operator changes one country or all of them', async () => {
  await operate('maintenance', { country: 'ng', closed: 'true' });
  await operate('setting', { key: 'extra_decimals', value: '4' });
  await operate('publish', { feature: 'earn', for: 'linh, chidi' });
  const [ng, vn] = [await load('country=ng'), await load('country=vn')];

  expect([ng.serverEnv.maintenance_mode, vn.serverEnv.maintenance_mode]).toEqual([true, false]);
  expect([ng.serverEnv.extra_decimals, vn.serverEnv.extra_decimals]).toEqual([4, 4]);
  expect(vn.serverEnv.published_features).toMatchObject({ earn: ['linh', 'chidi'], gift_card: true });
  expect((await operate('setting', { key: 'locale', value: 'en' })).statusCode).toBe(422);
});
