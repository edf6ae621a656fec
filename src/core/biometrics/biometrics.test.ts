/*
 * Exercises the path from a saved secret to the code that confirms an action, with sensor and
 * prompt mocked and the web versions of the secret stores in place of the device's. Those stores,
 * and the last code step that the module remembers, live on from test to test. Hence the different
 * user ids, and hence some tests depend on their order. Where the code under test reaches for the
 * store from outside a routine, the test assigns one first.
 */
import { assignStore, createAppStore } from '@/core/store';
import { translate } from '@/i18n/translate';
import { showAlert } from '@/platform/alert';
import { BiometricError } from '@/platform/BiometricError';
import { authenticate, isBiometrySupported } from '@/platform/biometrics';
import { guardedSecrets } from '@/platform/guardedSecrets';
import { keychain } from '@/platform/keychain';
import { appAsyncStorage } from '@/platform/storage';
import { confirmWithTouchId, getTouchIdStatus, migrateTouchIdKeyFromStorage, saveTouchIdKey } from '.';
import { checkTouchIdAvailability } from './actions';
import { biometricsFeature } from './feature';
import { oneTimeCode } from './oneTimeCode';
import { mobileAppSlice } from './slice';

jest.mock('@/platform/biometrics', () => ({ isBiometrySupported: jest.fn(), authenticate: jest.fn() }));
jest.mock('@/platform/keychain', () => jest.requireActual('@/platform/keychain.web'));
jest.mock('@/platform/guardedSecrets', () => jest.requireActual('@/platform/guardedSecrets.web'));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
const sensor = jest.mocked(isBiometrySupported);
const prompt = jest.mocked(authenticate);

// Reset each time, so that a rejection set by one test does not reach the next; by default there
// is a sensor and the prompt succeeds.
beforeEach(() => {
  sensor.mockReset().mockResolvedValue('TouchID');
  prompt.mockReset().mockResolvedValue();
});

// The secret and times of RFC 6238.
const secret = 'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ';
// Second 59 is the last of step 1, and 1_111_111_109 the last of its own step, so rounding up
// would show. The 081804 checks that a leading zero is kept.
test.each([
  [59, '287082'],
  [1_111_111_109, '081804'],
  [20_000_000_000, '353130'],
])('at second %d the code is %s', (second, code) => {
  expect(oneTimeCode(secret, second * 1000)).toBe(code);
});

test('a fingerprint gives the code of the user who asks, and plain words say what for', async () => {
  // 59_000 ms lies in step 1, which the first confirmation uses. The second comes within the same
  // step and gets step 2, which begins at 60_000. This holds only while no earlier test has asked
  // for a code, because the last step is remembered across calls.
  const now = jest.spyOn(Date, 'now').mockReturnValue(59_000);
  await saveTouchIdKey(7, secret);
  expect(await confirmWithTouchId(7, 'Release <b>0.1 BTC</b>')).toBe('287082');
  // Each code is good once.
  expect(await confirmWithTouchId(7, 'Release')).toBe(oneTimeCode(secret, 60_000));
  now.mockRestore();
  expect(prompt).toHaveBeenCalledWith({ reason: 'Release 0.1 BTC' });
  expect(await confirmWithTouchId(8, 'Release')).toBeUndefined();
});

test('a cancelled prompt confirms nothing and says why', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // User 7 still has the key from the test before. Without it confirmWithTouchId would return
  // undefined before any prompt, and nothing would be rejected.
  prompt.mockRejectedValue(new BiometricError('CANCELLED'));
  await expect(confirmWithTouchId(7, 'Release')).rejects.toThrow('Confirmation cancelled');
  expect(showAlert).toHaveBeenCalledWith(null, 'Confirmation cancelled.');
});

test('a key left in plain storage moves into the keychain and is never lost on the way', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await appAsyncStorage.setItem('secret_9', secret);
  // Only the next keychain write fails. It comes after the guarded secret was written, so the move
  // breaks off halfway and the plain copy has to be there still.
  const write = jest.spyOn(keychain, 'write').mockRejectedValueOnce(new Error('locked'));
  expect(await migrateTouchIdKeyFromStorage(9)).toBe(false);
  expect(await appAsyncStorage.getItem('secret_9')).toBe(secret);

  write.mockRestore();
  expect(await migrateTouchIdKeyFromStorage(9)).toBe(true);
  expect(await appAsyncStorage.getItem('secret_9')).toBeNull();
  const code = await confirmWithTouchId(9, 'Release');
  // A confirmation may use the current step or the one after it, so either code is right.
  expect([0, 30_000].map(later => oneTimeCode(secret, Date.now() + later))).toContain(code);
});

test('when another finger was added the key is gone, and its owner reads how to go on', async () => {
  assignStore(createAppStore({ features: [biometricsFeature], report: jest.fn() }).appStore);
  await saveTouchIdKey(5, secret);
  // Only the secret goes; its marker in the keychain stays. That mismatch is what reads as "gone".
  await guardedSecrets.remove('secret_5'); // the device does so
  expect(await confirmWithTouchId(5, 'Release')).toBeUndefined();
  expect(showAlert).toHaveBeenLastCalledWith(null, translate('touch_id_changed'));
  // The first try also removed the marker, so the second looks like a user who never had a key: no
  // code, and no second alert.
  jest.mocked(showAlert).mockClear();
  expect(await confirmWithTouchId(5, 'Release')).toBeUndefined();
  expect(showAlert).not.toHaveBeenCalled();
});

test('a sensor without a finger set up counts as not available', async () => {
  const { appStore } = createAppStore({ features: [biometricsFeature], report: jest.fn() });
  assignStore(appStore);
  const check = async () => {
    appStore.dispatch(checkTouchIdAvailability());
    await new Promise(process.nextTick);
    return mobileAppSlice.select(appStore.getState()).touchIdAvailable;
  };
  expect(await check()).toBe(true);
  // This rejection lasts for both checks below: the state keeps only a false, while
  // getTouchIdStatus tells the reason.
  sensor.mockRejectedValue(new BiometricError('NOT_ENROLLED'));
  expect(await check()).toBe(false);
  expect(await getTouchIdStatus()).toBe('not-enrolled');
});
