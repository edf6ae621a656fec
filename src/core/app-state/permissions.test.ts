/*
 * Follows permission answers from the platform into the state, with both platform calls mocked but
 * the real slices and routines at work. Each step dispatches an action, lets the routine finish
 * and reads one permission through the selector. The steps share one store, so later ones build on
 * what earlier ones left there.
 */
import { createAppStore } from '@/core/store';
import * as phone from '@/platform/permissions';
import { DevicePermissionActions } from './actions';
import { appStateFeature } from './feature';
import { permissionsFeature } from './permissionsFeature';
import type { PermissionType } from './records';
import { selectPermissionStatus } from './selectors';

jest.mock('@/platform/permissions', () => ({ checkDevicePermission: jest.fn(), requestDevicePermission: jest.fn() }));
const check = jest.mocked(phone.checkDevicePermission);
const request = jest.mocked(phone.requestDevicePermission);

test('what the phone allows is known after a look and after the user was asked', async () => {
  const { appStore } = createAppStore({ features: [appStateFeature, permissionsFeature], report: jest.fn() });
  const status = async (type: PermissionType) => {
    // Waiting a tick lets the mocked promise settle and the routine put its answer before the
    // state is read.
    await new Promise(process.nextTick);
    return selectPermissionStatus(appStore.getState(), type);
  };
  check.mockImplementation(async type => (type === 'CAMERA' ? 'granted' : 'denied'));
  expect(await status('CAMERA')).toBeNull();
  appStore.dispatch(DevicePermissionActions.checkAllPermissions());
  expect([await status('CAMERA'), await status('NOTIFICATION')]).toEqual(['granted', 'denied']);

  request.mockResolvedValue('blocked');
  appStore.dispatch(DevicePermissionActions.requestPermission.request('NOTIFICATION'));
  expect(await status('NOTIFICATION')).toBe('blocked');

  request.mockRejectedValue(new Error('Another dialog is open'));
  appStore.dispatch(DevicePermissionActions.requestPermission.request('CAMERA'));
  // A failed request puts no status, so the "granted" from the check above stays.
  expect(await status('CAMERA')).toBe('granted');
});
