/*
 * Holds the page of devices that is shown, as records by id and a separate list of ids. A load
 * replaces both, while an action on one device alters only its record and leaves the order alone.
 * The updating mark is set here when such an action starts and cleared by either outcome; the row
 * turns it into a spinner.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import {
  loadDevices,
  loadDevicesError,
  loadDevicesSuccess,
  logoutDevice,
  logoutDeviceError,
  logoutDeviceSuccess,
  untrustDevice,
  untrustDeviceError,
  untrustDeviceSuccess,
} from './actions';
import type { DeviceRecord } from './records';

export interface Device extends DeviceRecord {
  /** It is being logged out, or loses its trust. */
  updating?: boolean;
}

interface DevicesState {
  /**
   * Can't give the order itself: an object lists whole-number keys in ascending order, so 3, 1, 2
   * would come out as 1, 2, 3.
   */
  devices: Record<string, Device>;
  /** In the server's order. */
  deviceIds: number[];
  meta?: PagingMeta;
  loading: boolean;
  error?: string;
}

const initial: DevicesState = { devices: {}, deviceIds: [], loading: false };

/** Says something more about a device of the page that is shown; another page may have come meanwhile. */
const change = (state: DevicesState, { id, ...facts }: Partial<Device> & Pick<Device, 'id'>): DevicesState => {
  const device = state.devices[id];
  // For an id that isn't on the page the state comes back untouched, so no half-filled record gets
  // in.
  return device ? { ...state, devices: { ...state.devices, [id]: { ...device, ...facts } } } : state;
};

export const deviceManagement = defineSlice({
  key: 'deviceManagement',
  initial,
  on: on => {
    on(loadDevices, state => ({ ...state, loading: true, error: undefined }));
    // Devices from an earlier load stay beside the error.
    on(loadDevicesError, (state, { message }) => ({ ...state, loading: false, error: message }));
    // Built without the old state, so an earlier error goes as well.
    on(loadDevicesSuccess, (_, { trusted_devices, meta }) => ({
      devices: Object.fromEntries(trusted_devices.map(device => [device.id, device])),
      deviceIds: trusted_devices.map(({ id }) => id),
      loading: false,
      meta,
    }));
    on([logoutDevice, untrustDevice], (state, { id }) => change(state, { id, updating: true }));
    // The answer lies over the old record: is_active true and updating true, answered with
    // is_active false, become false and false. Fields the answer leaves out keep their value.
    on([logoutDeviceSuccess, untrustDeviceSuccess], (state, device) => change(state, { ...device, updating: false }));
    on([logoutDeviceError, untrustDeviceError], (state, { id }) => change(state, { id, updating: false }));
  },
  resetAtLogout: true,
});
