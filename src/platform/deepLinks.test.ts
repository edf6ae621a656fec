/*
 * Checks which link the app starts with: the one that React Native's `Linking` tells, or in a
 * browser the one in the `link` parameter of the address. A used login link stays in storage from
 * one start to the next, so the order of the calls in the first test matters.
 */
import { Linking } from 'react-native';
import { getInitialDeepLink } from './deepLinks';
import { readInitialLink } from './incomingLinks.web';

// Login links are remembered in this environment only.
jest.mock('./settings', () => ({ settings: { ENV_NAME: 'test' } }));
const startWith = (link: string | null) => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(link);
  return getInitialDeepLink();
};

test('a login link opens the app once, not again when test tooling restarts it', async () => {
  const login = 'https://vantorix.com/btc/vn-vi/login/ABC';
  expect(await startWith(login)).toBe(login);
  expect(await startWith(login)).toBeUndefined();
  expect(await startWith('https://vantorix.com/btc/vn')).toBe('https://vantorix.com/btc/vn');
  expect(await startWith(null)).toBeUndefined();
  // The second start removed the remembered link, so the same one counts as new here.
  expect(await startWith(login)).toBe(login);
});

test('a phone that cannot tell its link opens the home page', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockRejectedValue(new Error('No activity'));
  expect(await getInitialDeepLink()).toBeUndefined();
});

test.each([
  ['/home/vn/logout', 'https://own.test/home/vn/logout'],
  ['https://stranger.test/home', 'https://stranger.test/home'],
])('in a browser, %s comes from outside', async (link, expected) => {
  // A bare path is completed with the page's own origin; a full address stays as it is.
  const location = { origin: 'https://own.test', search: `?link=${encodeURIComponent(link)}` };
  Object.defineProperty(window, 'location', { value: location, configurable: true });
  expect(await readInitialLink()).toBe(expected);
});
