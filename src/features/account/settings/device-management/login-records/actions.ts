/*
 * Defines the request for one page of a device's login history and its two outcomes. Each carries
 * the deviceId, since the slice holds many histories and must know which one to change.
 */
import { action } from '@/core/store/action';
import type { DeviceRecord, UsedIpPage } from '../records';

const type = (name: string) => `vantorix/account/settings/device-management/login-records/${name}`;
interface OfDevice {
  deviceId: DeviceRecord['id'];
}

export const loadDeviceLoginRecords = action<OfDevice & { page: number }>(type('LOAD_DEVICE_LOGIN_RECORDS'));
export const loadDeviceLoginRecordsSuccess = action<OfDevice & UsedIpPage>(type('LOAD_DEVICE_LOGIN_RECORDS_SUCCESS'));
export const loadDeviceLoginRecordsError = action<OfDevice & { message: string }>(
  type('LOAD_DEVICE_LOGIN_RECORDS_ERROR'),
);
