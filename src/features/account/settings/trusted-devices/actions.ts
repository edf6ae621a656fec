/*
 * Defines the messages that pass between list, routine and slice: a request to load and one to
 * delete, each with its success and its error.
 */
import { action } from '@/core/store/action';
import type { DevicePage, DeviceRecord } from '../device-management/records';

const type = (name: string) => `vantorix/account/settings/trusted-devices/${name}`;
type Id = DeviceRecord['id'];

export const getTrustedDevices = action<{ page?: number }>(type('GET_TRUSTED_DEVICES'));
export const getTrustedDevicesSuccess = action<DevicePage>(type('GET_TRUSTED_DEVICES_SUCCESS'));
export const getTrustedDevicesError = action<Error>(type('GET_TRUSTED_DEVICES_ERROR'));

export const deleteTrustedDevice = action<{ id: Id }>(type('DELETE_TRUSTED_DEVICE'));
/**
 * It carries the bare id, which the slice adds to its deleted ones.
 */
export const deleteTrustedDeviceSuccess = action<Id>(type('DELETE_TRUSTED_DEVICE_SUCCESS'));
export const deleteTrustedDeviceError = action<Error>(type('DELETE_TRUSTED_DEVICE_ERROR'));
