/*
 * Collects facts about the update, the device and the push token and shapes them into a list of
 * titled strings, in the order in which DeviceInfoScreen draws them.
 */
import { getFcmToken } from '@/core/push';
import type { TextKey } from '@/i18n/words';
import { getDeviceFacts } from '@/platform/device';
import { settings } from '@/platform/settings';
import { getInstalledUpdate } from '@/platform/updates';

/**
 * The screen uses the title as React key too, so no two facts may share one.
 */
export interface DeviceInfo {
  /** Translation key too. */
  title: TextKey;
  value: string;
}

/**
 * Empty parts keep their separator: 'id', '1.0' and '' give "id - 1.0 - ".
 */
const joined = (...parts: string[]) => parts.join(' - ');

/** What support may ask for. Fails when one of the questions does. */
export async function getAllDeviceInfos(): Promise<DeviceInfo[]> {
  // The questions are asked in turn, so a failure here leaves the later two unasked.
  const update = await getInstalledUpdate();
  const device = await getDeviceFacts();
  const token = await getFcmToken();
  return [
    { title: 'App Version', value: joined(device.bundleId, settings.APP_VERSION, update?.label ?? '') },
    { title: 'Unique ID', value: device.uniqueId },
    { title: 'Device', value: joined(device.brand, device.device, device.modelId, device.deviceName) },
    { title: 'System', value: joined(device.systemName, device.systemVersion) },
    { title: 'FCM Token', value: token },
    { title: 'Available Features', value: device.features.join(' | ') },
    { title: 'Install Source', value: joined(device.installer, device.installReferrer) },
  ];
}
