/*
 * Puts the two slices, devices and login history, together with the routines that fill them, so
 * that a page gets all four at once.
 */
import type { Feature } from '@/core/store';
import { deviceLoginRecords, watchDeviceLoginRecords } from './login-records';
import { watchDeviceManagement } from './routine';
import { deviceManagement } from './slice';

export const deviceManagementFeature: Feature = {
  slices: [deviceManagement, deviceLoginRecords],
  routines: { deviceManagement: watchDeviceManagement, deviceLoginRecords: watchDeviceLoginRecords },
};
