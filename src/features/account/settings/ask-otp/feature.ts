/*
 * Registers the state of a setting change with the routine that sends it.
 */
import type { Feature } from '@/core/store';
import { watchAskOtpSettingChanges } from './routine';
import { askOtpSettingChanges } from './slice';

export const askOtpFeature: Feature = {
  slices: [askOtpSettingChanges],
  routines: { watchAskOtpSettingChanges },
};
