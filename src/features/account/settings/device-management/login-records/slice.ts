/*
 * Keeps a login history for each device under its id, so that one can load or fail while the
 * others stay as they are.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import type { UsedIp } from '../records';
import { loadDeviceLoginRecords, loadDeviceLoginRecordsError, loadDeviceLoginRecordsSuccess } from './actions';

interface LoginRecords {
  loading?: boolean;
  error?: string;
  records?: UsedIp[];
  meta?: PagingMeta;
}

/** By device. */
export const deviceLoginRecords = defineSlice({
  key: 'deviceLoginRecords',
  initial: {} as Record<string, LoginRecords>,
  on: on => {
    // Keeps the old records on screen during the load, but drops the error, which the component
    // would show before anything else.
    on(loadDeviceLoginRecords, (state, { deviceId }) => ({
      ...state,
      [deviceId]: { ...state[deviceId], loading: true, error: undefined },
    }));
    // Replaces the entry whole: nothing of the page before remains.
    on(loadDeviceLoginRecordsSuccess, (state, { deviceId, recent_used_ips: records, meta }) => ({
      ...state,
      [deviceId]: { loading: false, records, meta },
    }));
    // The records go too, so another try starts with the spinner.
    on(loadDeviceLoginRecordsError, (state, { deviceId, message }) => ({
      ...state,
      [deviceId]: { loading: false, records: [], error: message },
    }));
  },
  resetAtLogout: true,
});
