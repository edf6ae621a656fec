import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import type { DeviceService } from './records';

const isIos = Platform.OS === 'ios';

/** iPhones have one since the X, but for one small model; Android keeps its status bar clear of it. */
const isNotched = (modelId: string) => /^iPhone(10,[36]|1[1-9],|[2-9]\d,)/.test(modelId) && modelId !== 'iPhone12,8';

/** iOS tells the id only later than asked; it is there long before somebody can log in. */
let uniqueId = isIos ? '' : Application.getAndroidId();
const idIsKnown = isIos
  ? Application.getIosIdForVendorAsync().then(id => {
      uniqueId = id ?? '';
    })
  : Promise.resolve();

export const {
  deviceModel,
  applicationName,
  systemVersion,
  hasNotch,
  isSimulator,
  getUniqueId,
  getDeviceFacts,
}: DeviceService = {
  deviceModel: Device.modelName ?? '',
  applicationName: Application.applicationName ?? 'Vantorix',
  systemVersion: Device.osVersion ?? '',
  hasNotch: isNotched(Device.modelId ?? ''),
  isSimulator: !Device.isDevice,
  getUniqueId: () => uniqueId,
  async getDeviceFacts() {
    await idIsKnown;
    return {
      bundleId: Application.applicationId ?? '',
      uniqueId,
      brand: Device.brand ?? '',
      device: Device.productName ?? Device.modelName ?? '',
      modelId: Device.modelId ?? Device.designName ?? '',
      deviceName: Device.deviceName ?? '',
      systemName: Device.osName ?? '',
      systemVersion: Device.osVersion ?? '',
      features: isIos ? [] : await Device.getPlatformFeaturesAsync(),
      installer: isIos ? 'com.apple.AppStore' : 'com.android.vending',
      installReferrer: isIos ? '' : await Application.getInstallReferrerAsync(),
    };
  },
};
