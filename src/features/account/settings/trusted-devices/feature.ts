/*
 * Bundles the slice with the routine that fills it, so that both are added together.
 */
import type { Feature } from '@/core/store';
import { watchAccountSettingsTrustedDevice } from './routine';
import { settingsTrustedDevice } from './slice';

export const trustedDevicesFeature: Feature = {
  slices: [settingsTrustedDevice],
  routines: { accountSettingsTrustedDevice: watchAccountSettingsTrustedDevice },
};
