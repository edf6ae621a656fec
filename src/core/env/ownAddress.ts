import { getApiAddress } from '@/core/http/address';
import { pageDomains } from '@/platform/pageDomains';
import { settings } from '@/platform/settings';
import { siteAddress } from './siteAddress';

const originOf = (address: string) => (URL.canParse(address) ? new URL(address).origin : undefined);

/**
 * Whether something lies with the exchange itself. A picture from anywhere else tells its host who looks at it, and may
 * show something else tomorrow.
 */
export function isOwnAddress(address: string | null | undefined): address is string {
  const origin = originOf(address ?? '');
  const own = [getApiAddress(), siteAddress(), settings.API_URL, ...(pageDomains ?? [])];
  return origin !== undefined && own.some(one => originOf(one) === origin);
}
