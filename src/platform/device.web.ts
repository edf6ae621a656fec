import { siteStorage } from './browserStorage.web';
import { randomText } from './randomText.web';
import type { DeviceService } from './records';

const KEY = 'device-id';

/** The id is drawn once and stays with the browser. */
function getStoredId() {
  const known = siteStorage.getItem(KEY);
  if (known) return known;
  const drawn = randomText();
  siteStorage.setItem(KEY, drawn);
  return drawn;
}

const model = 'Browser phone';
const version = '15';

/** The phone app in a browser says that it runs on a phone of this name. */
export const {
  deviceModel,
  applicationName,
  systemVersion,
  hasNotch,
  isSimulator,
  getUniqueId,
  getDeviceFacts,
}: DeviceService = {
  deviceModel: model,
  applicationName: 'Vantorix',
  systemVersion: version,
  hasNotch: false,
  isSimulator: false,
  getUniqueId: getStoredId,
  getDeviceFacts: async () => ({
    bundleId: 'com.vantorix.app',
    uniqueId: getStoredId(),
    brand: 'Vantorix',
    device: 'browser',
    modelId: model,
    deviceName: 'My browser',
    systemName: 'Browser',
    systemVersion: version,
    features: ['camera', 'notifications'],
    installer: 'browser',
    installReferrer: document.referrer,
  }),
};
