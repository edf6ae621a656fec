import { getApiDomains } from '@/core/env';
import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '@/core/env/globals';
import { settings } from '@/platform/settings';

/** The host of an address, with its port; nothing when it is no address. Settings also name hosts alone. */
export function hostOf(address: string): string | undefined {
  const whole = /^[a-z][\w+.-]*:/i.test(address) ? address : `https://${address}`;
  return URL.canParse(whole) ? new URL(whole).host : undefined;
}

/** An address on our website that ends so, taken apart: a partner sends people back there with an answer. */
export function readOwnAddress(address: string, path: string): URL | undefined {
  const url = URL.canParse(address) ? new URL(address) : undefined;
  const isOurs = url?.host === hostOf(COIN_CURRENCY_CONFIG.domain ?? '') && url?.pathname.endsWith(path);
  return isOurs ? url : undefined;
}

/** Where the exchange itself answers: its API domains and its website. */
export async function getOwnHosts(): Promise<string[]> {
  const { domains, activeDomain } = await getApiDomains();
  const site = [COIN_CURRENCY_CONFIG.domain, SERVER_ENV.root_domain, SERVER_ENV.beta_domain];
  const addresses = [...domains, activeDomain, settings.API_URL, ...site];
  return addresses.flatMap(address => (address && hostOf(address)) || []);
}
