import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { isNativeApp } from '@/platform/target';

/** The phone app gets its pictures from the exchange's own domain; the website stands on it already. */
export function addDomainIfEligible(source: string) {
  const { domain } = COIN_CURRENCY_CONFIG;
  const isWhole = source.includes('http://') || source.includes('https://');
  return isNativeApp && domain && !isWhole ? `${domain}/${source.replace(/^\//, '')}` : source;
}
