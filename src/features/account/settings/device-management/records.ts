import type { PagingMeta } from '@/core/location/records';

/** A browser or phone from which the account was opened. */
export interface DeviceRecord {
  id: number;
  /** "Chrome on Windows". */
  displayed_name: string;
  /** Some actions need no code there. */
  trusted?: boolean;
  /** Still logged in. */
  is_active?: boolean;
  /** The one in hand. */
  current_device?: boolean;
}

export interface DevicePage {
  trusted_devices: DeviceRecord[];
  meta: PagingMeta;
}

/** An address from which the account was opened. */
export interface UsedIp {
  ip: string;
  country_name?: string;
  created_at: string;
}

export interface UsedIpPage {
  recent_used_ips: UsedIp[];
  meta: PagingMeta;
}
