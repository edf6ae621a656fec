/*
 * A request may name a page; it ends with that page of addresses or with the error that stopped
 * it.
 */
import { action } from '@/core/store/action';
import type { UsedIpPage } from '../device-management/records';

const type = (name: string) => `vantorix/account/settings/recent_used_ips/${name}`;

export const getRecentUsedIps = action<{ page?: number }>(type('GET_RECENT_USED_IPS'));
export const getRecentUsedIpsSuccess = action<UsedIpPage>(type('GET_RECENT_USED_IPS_SUCCESS'));
export const getRecentUsedIpsError = action<Error>(type('GET_RECENT_USED_IPS_ERROR'));
