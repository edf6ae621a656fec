/*
 * Runs the loading of settings against a fake server and a fake clock, from the choice of country
 * and language to the value in the store. Storage is emptied before each test, so what a test
 * remembers comes from its own first load. Tests with a delayed answer start the load without
 * awaiting it, move the clock and only then look at the result.
 */
import { assignStore, createAppStore } from '@/core/store';
import { getCurrentLanguageName } from '@/i18n/locale';
import { deviceLocale } from '@/platform/deviceLocale';
import { getAvailableDomains } from '@/platform/remoteConfig';
import { appAsyncStorage } from '@/platform/storage';
import { server } from '@/testing/server';
import {
  findReachableDomain,
  getApiDomains,
  getServerEnvFromStore,
  loadServerEnv,
  rootSlice,
  saveActiveDomain,
} from '.';

jest.mock('@/platform/deviceLocale', () => ({ deviceLocale: jest.fn(() => ({ tag: 'en' })) }));
jest.mock('@/platform/remoteConfig', () => ({ getAvailableDomains: jest.fn() }));

const path = '/frontend-api/betakiro/env-config';
const lastQuery = () => server.requests.at(-1)?.path.split('?')[1];
/**
 * The server always says `en`, so any other locale in the store comes from the app.
 */
const answer = (current_country: string, delay = 0) =>
  server.answers(path, { serverEnv: { current_country, locale: 'en' } }, { delay });

beforeEach(async () => {
  jest.useFakeTimers();
  for (const key of await appAsyncStorage.getAllKeys()) await appAsyncStorage.removeItem(key);
  await saveActiveDomain('https://exchange.test');
  // `SERVER_ENV` outlives a test, and the new store begins with what was loaded before.
  assignStore(createAppStore({ features: [{ slices: [rootSlice] }], report: console.error }).appStore);
});
afterEach(() => jest.useRealTimers());

test('the chosen country and language come back at the next start', async () => {
  answer('ng');
  await loadServerEnv('ng', 'vi');
  expect(getServerEnvFromStore('locale')).toBe('vi'); // whatever the server says

  // Without arguments, both values have to come from what the first load saved.
  await loadServerEnv();
  expect(lastQuery()).toBe('country=ng&locale=vi');
});

test('a language that the app does not have is not remembered', async () => {
  answer('ng');
  // `tlh` has no words, so it is neither saved nor asked for; the choice falls through to the
  // device's `en`.
  await loadServerEnv('ng', 'tlh');
  expect(lastQuery()).toBe('country=ng&locale=en');
});

test.each(['sw-KE', 'de-DE'])(
  'a device set to %s, which has no words yet, gets English under its own name',
  async tag => {
    jest.mocked(deviceLocale).mockReturnValue({ tag });
    answer('ng');
    await loadServerEnv('ng');
    expect(lastQuery()).toBe('country=ng&locale=en');
    expect(getCurrentLanguageName()).toBe('English');
  },
);

test('an answer after two seconds is too late for the caller, but not for the app', async () => {
  answer('za', 2500);
  // The expectation is attached before the clock moves, so the rejection at 2000 ms finds a
  // handler.
  const load = expect(loadServerEnv('za')).rejects.toThrow('Network request failed!');
  await jest.advanceTimersByTimeAsync(2000);
  await load;

  // 2000 + 500 reaches the answer's 2500 ms. Losing the race didn't cancel the request, and
  // `loadConfigs` still stores what arrives.
  await jest.advanceTimersByTimeAsync(500);
  expect(getServerEnvFromStore('current_country')).toBe('za');
});

test('a late answer for a country that was left meanwhile is dropped', async () => {
  answer('za', 1500);
  const left = loadServerEnv('za');
  // Lets the first request leave before the answer for the same path is changed.
  await jest.advanceTimersByTimeAsync(100);
  answer('ng');
  await loadServerEnv('ng');

  // The answer for `za` is due at 1500 ms, but `wanted` has named `ng` since 100 ms, so it is not
  // processed. `left` still resolves, with the settings that are there.
  await jest.advanceTimersByTimeAsync(1500);
  await left;
  expect(getServerEnvFromStore('current_country')).toBe('ng');
});

test('the first domain in the list that is not blocked serves from then on', async () => {
  const domains = ['https://blocked.test', 'https://slow.test', 'https://quick.test'];
  jest.mocked(getAvailableDomains).mockReturnValue(domains);
  // The slow domain stands before the quick one and wins although it needs 300 ms: the place in
  // the list counts, not the speed.
  server.answers('https://slow.test', {}, { delay: 300 });
  server.answers('https://quick.test', {});

  const search = findReachableDomain();
  await jest.advanceTimersByTimeAsync(300);
  const found = await search;

  expect(found).toBe('https://slow.test');
  // Finding a domain doesn't make it the active one; saving it does.
  await saveActiveDomain(found ?? '');
  expect(await getApiDomains()).toEqual({ domains, activeDomain: 'https://slow.test' });
});

test('without an answer from any domain the active one stays', async () => {
  jest.mocked(getAvailableDomains).mockReturnValue(['https://blocked.test']);
  server.isAway();
  expect(await findReachableDomain()).toBeUndefined();
  expect((await getApiDomains()).activeDomain).toBe('https://exchange.test');
});
