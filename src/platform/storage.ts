import AsyncStorage from '@react-native-async-storage/async-storage';
import type { DeviceStorage } from './records';

export const appAsyncStorage: DeviceStorage = {
  getItem: key => AsyncStorage.getItem(key),
  setItem: (key, text) => AsyncStorage.setItem(key, text),
  removeItem: key => AsyncStorage.removeItem(key),
  multiGet: async keys => [...(await AsyncStorage.multiGet(keys))],
  getAllKeys: async () => [...(await AsyncStorage.getAllKeys())],
};

/** What each window of a browser remembers for itself, as long as it is open. A phone has one, and nothing to tell apart. */
export const windowStorage = {
  getItem: (_key: string): string | null => null,
  setItem(_key: string, _text: string) {},
};

/** Tells when another tab has changed what is kept under a key. A phone has no tabs. */
export const whenStoredElsewhere =
  (_key: string, _tell: () => void): (() => void) =>
  () => {};
