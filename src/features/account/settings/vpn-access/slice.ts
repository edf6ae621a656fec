/*
 * Holds only whether a request is running: each flag goes up with its request and down with either
 * outcome. The settings themselves live on the current user. Two flags keep saving addresses from
 * making the switch look busy.
 */
import { defineSlice } from '@/core/store';
import {
  updateVpnAccess,
  updateVpnAccessError,
  updateVpnAccessSuccess,
  updateWhitelistIps,
  updateWhitelistIpsError,
  updateWhitelistIpsSuccess,
} from './actions';

export const settingsVpnAccess = defineSlice({
  key: 'settingsVpnAccess',
  initial: {
    /** It is being turned on or off. */
    submitted: false,
    isSavingIps: false,
  },
  on: on => {
    on(updateVpnAccess, state => ({ ...state, submitted: true }));
    on([updateVpnAccessSuccess, updateVpnAccessError], state => ({ ...state, submitted: false }));
    on(updateWhitelistIps, state => ({ ...state, isSavingIps: true }));
    on([updateWhitelistIpsSuccess, updateWhitelistIpsError], state => ({ ...state, isSavingIps: false }));
  },
  resetAtLogout: true,
});
