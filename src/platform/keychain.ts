import * as SecureStore from 'expo-secure-store';
import type { Keychain } from './records';

/** Never copied to another phone by a backup, and readable only while this one is unlocked. */
const options = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };
/** The store takes only letters, digits, dots, dashes and underscores in a name. */
const nameOf = (service: string) => `service_${service.replace(/[^\w.-]/g, '_')}`;

export const keychain: Keychain = {
  write: (account, secret, service) =>
    SecureStore.setItemAsync(nameOf(service), JSON.stringify({ account, secret }), options),
  async read(service) {
    const text = await SecureStore.getItemAsync(nameOf(service), options);
    return text ? JSON.parse(text) : undefined;
  },
  remove: service => SecureStore.deleteItemAsync(nameOf(service), options),
};
