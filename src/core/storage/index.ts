/** What the app keeps on the device: values with an optional end, and those that can be read without waiting. */

export { jstorage, tryGettingDeviceUUID } from './jstorage';
export { chooseLegacyVersion, isLegacyVersionChosen } from './legacyVersion';
export {
  getAsyncStorageItem,
  getTTL,
  removeAsyncStorageItem,
  saveItem,
  setAsyncStorageItem,
  setTTL,
} from './storedItems';
export { clearCookiesForTest, retrieveCookiesForTest, storeCookiesForTest } from './testCookies';
