import type { PagingMeta } from '@/core/location/records';
import { defineSlice, type RootState } from '@/core/store';
import type { DeviceRecord } from '../device-management/records';
import {
  deleteTrustedDeviceSuccess,
  getTrustedDevices,
  getTrustedDevicesError,
  getTrustedDevicesSuccess,
} from './actions';

export const settingsTrustedDevice = defineSlice({
  key: 'settingsTrustedDevice',
  initial: {
    fetching: false,
    errorFetching: false,
    /** Those of the page that was loaded last. */
    trustedDevices: [] as DeviceRecord[],
    meta: undefined as PagingMeta | undefined,
    /** They stay hidden, also when a list comes that was made before. */
    deleted: [] as DeviceRecord['id'][],
  },
  on: on => {
    on(getTrustedDevices, state => ({ ...state, fetching: true }));
    on(getTrustedDevicesError, state => ({ ...state, fetching: false, errorFetching: true }));
    on(getTrustedDevicesSuccess, (state, { trusted_devices: trustedDevices, meta }) => ({
      ...state,
      ...{ fetching: false, errorFetching: false, trustedDevices, meta },
    }));
    on(deleteTrustedDeviceSuccess, (state, id) => ({ ...state, deleted: [...state.deleted, id] }));
  },
  resetAtLogout: true,
});

/** The servers' list also has devices that lost their trust, or never had it. */
export const selectVisibleDevices = (state: RootState) => {
  const { trustedDevices, deleted } = settingsTrustedDevice.select(state);
  return trustedDevices.filter(({ id, trusted }) => trusted !== false && !deleted.includes(id));
};
