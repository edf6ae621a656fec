/*
 * Runs `chooseLaunch` against a build and remote settings that each test can change. The mocks
 * read `mockBuild` and `mockRemote` at the moment of use, `beforeEach` puts both back and empties
 * the storage, and the tests then alter just what should tip the decision.
 */
import { appAsyncStorage } from '@/platform/storage';
import { chooseLaunch } from './chooseLaunch';

const mockBuild = { isWeb: false, isProdEnv: true, settings: { LAUNCH_MODE: 'native' } };
const mockRemote = { fetchFirebaseRemoteConfigs: jest.fn(), isWebviewAppEnable: jest.fn() };

// Getters, because the factory runs while the imports load, before `mockBuild` has its value, and
// because tests change it later.
jest.mock('@/platform/target', () => ({
  get isWeb() {
    return mockBuild.isWeb;
  },
  get isProdEnv() {
    return mockBuild.isProdEnv;
  },
}));
jest.mock('@/platform/settings', () => ({
  get settings() {
    return mockBuild.settings;
  },
}));
jest.mock('@/platform/remoteConfig', () => ({
  getCloudflareKeyAlias: () => '',
  getCloudflareKeySecret: () => '',
  getNewRelicToken: () => '',
  isRealTimeCookieEnable: () => false,
  fetchFirebaseRemoteConfigs: () => mockRemote.fetchFirebaseRemoteConfigs(),
  isWebviewAppEnable: () => mockRemote.isWebviewAppEnable(),
}));

beforeEach(async () => {
  Object.assign(mockBuild, { isWeb: false, isProdEnv: true, settings: { LAUNCH_MODE: 'native' } });
  // A reset also drops the implementation, so an error thrown for one row does not reach the next
  // test.
  mockRemote.fetchFirebaseRemoteConfigs.mockReset();
  mockRemote.isWebviewAppEnable.mockReset().mockReturnValue(false);
  for (const key of await appAsyncStorage.getAllKeys()) await appAsyncStorage.removeItem(key);
});

test('a production build opens this app unless something speaks for the shell', async () => {
  expect(await chooseLaunch()).toBe('native');

  await appAsyncStorage.setItem('legacy-version-enable', '"true"');
  expect(await chooseLaunch()).toBe('legacy');
});

test('after a crash one start takes the shell, the next one tries again', async () => {
  await appAsyncStorage.setItem('is_starting_from_crash', 'true');
  // The calls run one after the other: the first writes 'false' over the flag, which the second
  // then reads.
  expect([await chooseLaunch(), await chooseLaunch()]).toEqual(['legacy', 'native']);
});

test.each([
  ['remote settings that cannot be read', 'fetchFirebaseRemoteConfigs', new Error('no answer')],
  ['a switch that cannot be read', 'isWebviewAppEnable', new Error('no answer')],
  ['the switch', 'isWebviewAppEnable', true],
] as const)('%s: phones take the shell, the website never, for it is what the shell shows', async (_, name, answer) => {
  mockRemote[name].mockImplementation(() => {
    if (answer instanceof Error) throw answer;
    return answer;
  });
  expect(await chooseLaunch()).toBe('legacy');
  mockBuild.isWeb = true;
  // The failed fetch ends in the `catch`, which answers by `isWeb`; in the two rows about the
  // switch, `isWeb` decides before the switch is asked.
  expect(await chooseLaunch()).toBe('native');
});

test('in other builds only the build decides', async () => {
  mockBuild.isProdEnv = false;
  // Would open the shell in a production build; here it is not even asked.
  mockRemote.isWebviewAppEnable.mockReturnValue(true);
  expect(await chooseLaunch()).toBe('native');
  mockBuild.settings = { LAUNCH_MODE: 'legacy' };
  expect(await chooseLaunch()).toBe('legacy');
});
