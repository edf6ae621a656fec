import type { PagingMeta } from '@/core/location/records';

/** A browser or phone from which the account was opened. */
export interface DeviceRecord {
  id: number;
  /** "Chrome on Windows". */
  displayed_name: string;
  /** Money leaves from there without a code. */
  trusted?: boolean;
  /** Still logged in. */
  is_active?: boolean;
  /** The one in hand. */
  current_device?: boolean;
  /** When it asked for something last, and where it logged in from. */
  last_used_at?: string;
  country_name?: string;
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
