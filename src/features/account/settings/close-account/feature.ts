import { type Feature, untilLogout } from '@/core/store';
import { watchCloseAccountRequest } from './routine';
import { settingsCloseAccount } from './slice';

/** Asks for the account to be closed, and takes it back: on the page of this setting, and above every main page. */
export const closeAccountFeature: Feature = {
  slices: [settingsCloseAccount],
  routines: { closeAccountRequest: untilLogout(watchCloseAccountRequest) },
};
