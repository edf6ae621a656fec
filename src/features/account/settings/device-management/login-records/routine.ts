/*
 * Fetches a page of a device's login history and puts the records, or the message of the failure,
 * into that device's entry.
 */
import { call, put } from 'typed-redux-saga';
import { failureOf, get, segment } from '@/core/http';
import { type ActionOf, takeLatestPer, untilLogout } from '@/core/store';
import type { UsedIpPage } from '../records';
import { loadDeviceLoginRecords, loadDeviceLoginRecordsError, loadDeviceLoginRecordsSuccess } from './actions';

export const watchDeviceLoginRecords = untilLogout(function* () {
  // The device is the key, so opening a second history doesn't cut off the first one's load.
  yield* takeLatestPer(loadDeviceLoginRecords, ({ deviceId }) => deviceId, load);
});

function* load({ payload }: ActionOf<typeof loadDeviceLoginRecords>) {
  const { deviceId } = payload;
  try {
    const path = `/api/v1/trusted_devices/${segment(deviceId)}/recent_used_ips`;
    // The answer doesn't say whose records it holds, so the id is added for the slice.
    yield* put(loadDeviceLoginRecordsSuccess({ deviceId, ...(yield* call(get<UsedIpPage>, path, { ...payload })) }));
  } catch (error) {
    yield* put(loadDeviceLoginRecordsError({ deviceId, message: failureOf(error).message }));
  }
}
