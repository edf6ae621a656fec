import { getApiDomains } from '@/core/env';
import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '@/core/env/globals';
import { settings } from '@/platform/settings';

/** The host of an address, with its port; nothing when it is no address. Settings also name hosts alone. */
export function hostOf(address: string): string | undefined {
  const whole = /^[a-z][\w+.-]*:/i.test(address) ? address : `https://${address}`;
  return URL.canParse(whole) ? new URL(whole).host : undefined;
}

/** Where the exchange itself answers: its API domains and its website. */
export async function getOwnHosts(): Promise<string[]> {
  const { domains, activeDomain } = await getApiDomains();
  const site = [COIN_CURRENCY_CONFIG.domain, SERVER_ENV.root_domain, SERVER_ENV.beta_domain];
  const addresses = [...domains, activeDomain, settings.API_URL, ...site];
  return addresses.flatMap(address => (address && hostOf(address)) || []);
}
