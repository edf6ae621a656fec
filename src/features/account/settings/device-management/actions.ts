/*
 * Defines what can be asked about devices and how it ends. Components dispatch the requests, the
 * routine sends them and puts the outcome, and the slice keeps what the page shows of it.
 */
import { action } from '@/core/store/action';
import type { DevicePage, DeviceRecord } from './records';

/**
 * The path in front keeps these types apart from equal names of other features.
 */
const type = (name: string) => `vantorix/account/settings/device-management/${name}`;
type Named = Pick<DeviceRecord, 'id'>;

export const loadDevices = action<{ page?: number }>(type('LOAD_DEVICES'));
export const loadDevicesSuccess = action<DevicePage>(type('LOAD_DEVICES_SUCCESS'));
export const loadDevicesError = action<{ message: string }>(type('LOAD_DEVICES_ERROR'));

/** Ends the session there. */
export const logoutDevice = action<Named>(type('LOGOUT_DEVICE'));
/**
 * Carries the record as the server now has it, to be merged into the one on the page.
 */
export const logoutDeviceSuccess = action<DeviceRecord>(type('LOGOUT_DEVICE_SUCCESS'));
export const logoutDeviceError = action<Named>(type('LOGOUT_DEVICE_ERROR'));

/** Ends all sessions but the one in hand. */
export const logoutOtherDevices = action(type('LOGOUT_OTHER_DEVICES'));

export const untrustDevice = action<Named>(type('UNTRUST_DEVICE'));
export const untrustDeviceSuccess = action<DeviceRecord>(type('UNTRUST_DEVICE_SUCCESS'));
export const untrustDeviceError = action<Named>(type('UNTRUST_DEVICE_ERROR'));
