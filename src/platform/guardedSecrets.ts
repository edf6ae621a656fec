import * as SecureStore from 'expo-secure-store';
import { BiometricError } from './BiometricError';
import type { GuardedSecrets } from './records';

/** The device itself keeps the secret back until it has seen its owner; when another finger or face is added, it is gone. */
const options = (reason: string): SecureStore.SecureStoreOptions => ({
  requireAuthentication: true,
  authenticationPrompt: reason,
  keychainService: 'guarded',
  keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
});

export const guardedSecrets: GuardedSecrets = {
  write: (name, secret, reason) => SecureStore.setItemAsync(name, secret, options(reason)),
  async read(name, reason) {
    try {
      return (await SecureStore.getItemAsync(name, options(reason))) ?? undefined;
    } catch {
      throw new BiometricError('CANCELLED'); // the store tells no more than that it was not opened
    }
  },
  remove: name => SecureStore.deleteItemAsync(name, options('')),
};
