import { sendEventLog } from '@/core/analytics';
import { canReachUrl } from '@/platform/canReachUrl';
import { getAvailableDomains } from '@/platform/remoteConfig';
import { settings } from '@/platform/settings';
import { decodeDomains, encodeDomains } from '@/platform/settingsRecord';
import { appAsyncStorage } from '@/platform/storage';
import { isProdEnv } from '@/platform/target';

/** The exchange answers under several domains, because some networks block some of them. One is the active one. */
const DOMAINS = 'api_domains';
const ACTIVE_DOMAIN = 'active_domain';

/** The domains known by now, and the one that every request goes to. */
export async function getApiDomains(): Promise<{ domains: string[]; activeDomain: string }> {
  const saved = await appAsyncStorage.multiGet([DOMAINS, ACTIVE_DOMAIN]).catch(() => []);
  const [domainsText, activeDomain] = saved.map(([, text]) => text);
  const domains = decodeDomains(domainsText || settings.BUILT_IN_API_DOMAINS);
  return { domains, activeDomain: activeDomain || domains[0] || settings.API_URL };
}

export const saveActiveDomain = (domain: string) => appAsyncStorage.setItem(ACTIVE_DOMAIN, domain);
export const saveDomains = (domains: string[]) => appAsyncStorage.setItem(DOMAINS, encodeDomains(domains));

/** Behind this port the API answers, where it is not the usual one. */
export const getServiceApiPort = (): string => settings.SERVICE_API_PORT;

/** The first in the list that answers, however slowly; nothing when none does. */
export async function getReachableDomain(addresses: string[], report = false): Promise<string | undefined> {
  const answers = await Promise.all(addresses.map(canReachUrl));
  const blockedDomains = addresses.filter((_, at) => !answers[at]);
  if (report && blockedDomains.length > 0) sendEventLog('Report Blocked Domains', { blockedDomains });
  return addresses.find((_, at) => answers[at]);
}

/** Looks for a domain that is not blocked here. Never fails; gives nothing when there is none or the device is offline. */
export async function findReachableDomain(): Promise<string | undefined> {
  try {
    // When not even these answer, the device is offline and no domain is to blame.
    if (isProdEnv && !(await getReachableDomain(decodeDomains(settings.ADDRESS_LOOKUP_URLS)))) return undefined;
    const domains = getAvailableDomains();
    if (!domains) return undefined;
    const found = await getReachableDomain(domains, true);
    if (domains.length > 0) await saveDomains(domains);
    return found;
  } catch {
    return undefined; // the domain that was active stays so
  }
}
