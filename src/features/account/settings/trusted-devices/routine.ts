/*
 * Loads pages of trusted devices and deletes single ones until logout, reporting back through
 * actions that the slice takes in. When a deletion fails without a clear outcome, the list is
 * loaded again before anyone is told.
 */
import { call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { deleteRequest, failureOf, get, mayHaveBeenDone, segment } from '@/core/http';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError } from '@/core/toast';
import type { DevicePage } from '../device-management/records';
import {
  deleteTrustedDevice,
  deleteTrustedDeviceError,
  deleteTrustedDeviceSuccess,
  getTrustedDevices,
  getTrustedDevicesError,
  getTrustedDevicesSuccess,
} from './actions';
import { selectVisibleDevices, settingsTrustedDevice } from './slice';

const DEVICES = '/api/v1/trusted_devices';

export const watchAccountSettingsTrustedDevice = untilLogout(function* () {
  // A newer page request cancels the older one, but deletions each run to their end.
  yield* takeLatest(getTrustedDevices, handleGetTrustedDevices);
  yield* takeEvery(deleteTrustedDevice, handleDeleteTrustedDevice);
});

function* handleGetTrustedDevices({ payload: query }: ActionOf<typeof getTrustedDevices>) {
  try {
    // Standing after the query, trusted: true cannot be overridden by it.
    yield* put(getTrustedDevicesSuccess(yield* call(get<DevicePage>, DEVICES, { ...query, trusted: true })));
  } catch (error) {
    yield* put(getTrustedDevicesError(failureOf(error)));
  }
}

function* handleDeleteTrustedDevice({ payload: { id } }: ActionOf<typeof deleteTrustedDevice>) {
  try {
    yield* call(deleteRequest, `${DEVICES}/${segment(id)}`);
    yield* put(deleteTrustedDeviceSuccess(id));
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* put(deleteTrustedDeviceError(error));
    // Called directly, not dispatched: this routine waits for the new list, and the fetching flag
    // stays as it is.
    const { meta } = yield* select(settingsTrustedDevice.select);
    // Without an answer only the list can say whether the device is still trusted.
    if (mayHaveBeenDone(thrown)) yield* handleGetTrustedDevices(getTrustedDevices({ page: meta?.current_page }));
    // If that reload failed too, the old list still holds the device and the error is shown.
    const left = yield* select(selectVisibleDevices);
    if (left.some(device => device.id === id)) noticeError(error.message); // nobody should believe it has gone
  }
}
