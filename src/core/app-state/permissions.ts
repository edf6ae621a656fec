/*
 * Turns permission actions into calls to the platform and writes the answers to the state through
 * one action, setPermissionStatus. A request also ends in success or failure, for whoever waits
 * for its outcome. takeEvery lets them run side by side, so a new request does not cancel one that
 * is open.
 */
import { all, call, put, takeEvery } from 'typed-redux-saga';
import type { ActionOf } from '@/core/store';
import { checkDevicePermission, requestDevicePermission } from '@/platform/permissions';
import { DevicePermissionActions } from './actions';
import { PermissionType } from './records';

const { requestPermission, checkPermission, checkAllPermissions, setPermissionStatus } = DevicePermissionActions;

/** Keeps what the phone allows in the state, and asks the user for more. */
export function* watchDevicePermissions() {
  yield* takeEvery(checkPermission, ({ payload }) => check(payload));
  yield* takeEvery(checkAllPermissions, function* () {
    // The types are checked in parallel. check catches nothing, so one that throws makes the whole
    // group fail.
    yield* all(Object.values(PermissionType).map(check));
  });
  yield* takeEvery(requestPermission.request, request);
}

function* check(permissionType: PermissionType) {
  const status = yield* call(checkDevicePermission, permissionType);
  yield* put(setPermissionStatus({ permissionType, status }));
}

function* request({ payload: permissionType }: ActionOf<typeof requestPermission.request>) {
  try {
    const status = yield* call(requestDevicePermission, permissionType);
    // Put before success, so that whoever reacts to success already finds the new status in the
    // state.
    yield* put(setPermissionStatus({ permissionType, status }));
    yield* put(requestPermission.success({ permissionType, status }));
  } catch (error) {
    yield* put(requestPermission.failure(error)); // another dialog is open: the user can be asked again later
  }
}
