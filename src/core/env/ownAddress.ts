import { getApiAddress } from '@/core/http/address';
import { COIN_CURRENCY_CONFIG } from './globals';

let apiDomains: string[] = [];
/** The exchange answers under each of these. */
export const setOwnDomains = (domains: string[]) => {
  apiDomains = domains;
};

const originOf = (address = '') => (URL.canParse(address) ? new URL(address).origin : undefined);

/**
 * Whether something lies with the exchange itself. A picture from anywhere else tells its host who looks at it, and may
 * show something else tomorrow.
 */
export function isOwnAddress(address: string | null | undefined): address is string {
  const origin = originOf(address ?? '');
  const own = [getApiAddress(), COIN_CURRENCY_CONFIG.domain, ...apiDomains];
  return origin !== undefined && own.some(one => originOf(one) === origin);
}

/** The same for a picture that an article or a shop names: on the website, its path is enough. */
export const isOwnPicture = (address: string | null | undefined): address is string =>
  /^\/(?![/\\])/.test(address ?? '') || isOwnAddress(address);
