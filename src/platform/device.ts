import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import type { DeviceService } from './records';

const isIos = Platform.OS === 'ios';
/** iOS tells the id only later than asked; it is there long before somebody can log in. */
let uniqueId = isIos ? '' : Application.getAndroidId();
const idIsKnown = isIos
  ? Application.getIosIdForVendorAsync().then(id => {
      uniqueId = id ?? '';
    })
  : Promise.resolve();

export const { deviceModel, applicationName, systemVersion, hasNotch, getUniqueId, getDeviceFacts }: DeviceService = {
  deviceModel: Device.modelName ?? '',
  applicationName: Application.applicationName ?? 'Vantorix',
  systemVersion: Device.osVersion ?? '',
  // iPhones since the X, known by their model number, have one; Android keeps its status bar clear of it.
  hasNotch: isIos && Number(/^iPhone(\d+),/.exec(Device.modelId ?? '')?.[1] ?? 0) > 10,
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
