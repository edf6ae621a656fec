import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/account/settings/vpn_access/${name}`;

interface VpnAccessChange {
  enabled: boolean;
  /** Only turning it on needs one. */
  authyCode?: string;
  /** Told when the server has turned it on. */
  handleSubmitAuthySuccess?: () => void;
}

export const updateVpnAccess = action<VpnAccessChange>(type('UPDATE_VPN_ACCESS'));
export const updateVpnAccessSuccess = action(type('UPDATE_VPN_ACCESS_SUCCESS'));
export const updateVpnAccessError = action(type('UPDATE_VPN_ACCESS_ERROR'));

/** "any", or the addresses as they were typed. */
export const updateWhitelistIps = action<{ ips: string }>(type('UPDATE_WHITELIST_IPS'));
export const updateWhitelistIpsSuccess = action(type('UPDATE_WHITELIST_IPS_SUCCESS'));
export const updateWhitelistIpsError = action(type('UPDATE_WHITELIST_IPS_ERROR'));
