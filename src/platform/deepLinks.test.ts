import { Linking } from 'react-native';
import { getInitialDeepLink } from './deepLinks';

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
  expect(await startWith(login)).toBe(login);
});

test('a phone that cannot tell its link opens the home page', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockRejectedValue(new Error('No activity'));
  expect(await getInitialDeepLink()).toBeUndefined();
});
