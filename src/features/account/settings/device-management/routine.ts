/*
 * Sends what the device page asks for. A load puts the list or its error message into the slice.
 * Logging out or untrusting a single device puts back the record the server answers with, and a
 * failure there is told in a toast while the list stays up.
 */
import { call, put, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { failureOf, get, postOnce, segment } from '@/core/http';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import {
  loadDevices,
  loadDevicesError,
  loadDevicesSuccess,
  logoutDevice,
  logoutDeviceError,
  logoutDeviceSuccess,
  logoutOtherDevices,
  untrustDevice,
  untrustDeviceError,
  untrustDeviceSuccess,
} from './actions';
import type { DevicePage, DeviceRecord } from './records';

const DEVICES = '/api/v1/trusted_devices';

export const watchDeviceManagement = untilLogout(function* () {
  // Latest: when another page is asked for before the first has come, only the later answer
  // reaches the slice.
  yield* takeLatest(loadDevices, load);
  // Every, so two devices can be logged out side by side. With takeLatest the second would cancel
  // the first, whose row would then keep its spinner.
  yield* takeEvery(logoutDevice, logout);
  yield* takeEvery(untrustDevice, untrust);
  yield* takeLeading(logoutOtherDevices, logoutOthers);
});

function* load({ payload: query }: ActionOf<typeof loadDevices>) {
  try {
    yield* put(loadDevicesSuccess(yield* call(get<DevicePage>, DEVICES, query)));
  } catch (error) {
    yield* put(loadDevicesError({ message: failureOf(error).message }));
  }
}

function* logout({ payload: { id } }: ActionOf<typeof logoutDevice>) {
  try {
    yield* put(logoutDeviceSuccess(yield* postOnce<DeviceRecord>(`${DEVICES}/${segment(id)}/logout`, {})));
  } catch (error) {
    noticeError(failureOf(error).message);
    // Takes back the updating mark; without it the row would spin on and have no menu.
    yield* put(logoutDeviceError({ id }));
  }
}

function* logoutOthers() {
  try {
    yield* postOnce(`${DEVICES}/logout_others`, {});
    noticeSuccess(translate('devices_logged_out'));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
  // Reached after a failure too. The answer isn't used to change the devices, so the list is
  // loaded again, with no page named.
  yield* put(loadDevices({}));
}

function* untrust({ payload: { id } }: ActionOf<typeof untrustDevice>) {
  try {
    yield* put(untrustDeviceSuccess(yield* postOnce<DeviceRecord>(`${DEVICES}/${segment(id)}/untrust`, {})));
  } catch (error) {
    noticeError(failureOf(error).message);
    yield* put(untrustDeviceError({ id }));
  }
}
