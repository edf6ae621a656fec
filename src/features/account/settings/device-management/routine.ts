import { call, put, takeEvery, takeLatest } from 'typed-redux-saga';
import { failureOf, get, postOnce, segment } from '@/core/http';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError } from '@/core/toast';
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
import type { DevicePage, DeviceRecord } from './records';

const DEVICES = '/api/v1/trusted_devices';

export const watchDeviceManagement = untilLogout(function* () {
  yield* takeLatest(loadDevices, load);
  yield* takeEvery(logoutDevice, logout);
  yield* takeEvery(untrustDevice, untrust);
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
    yield* put(logoutDeviceError({ id }));
  }
}

function* untrust({ payload: { id } }: ActionOf<typeof untrustDevice>) {
  try {
    yield* put(untrustDeviceSuccess(yield* postOnce<DeviceRecord>(`${DEVICES}/${segment(id)}/untrust`, {})));
  } catch (error) {
    noticeError(failureOf(error).message);
    yield* put(untrustDeviceError({ id }));
  }
}
