import { sendEventLog } from '@/core/analytics';
import { canReachUrl } from '@/platform/canReachUrl';
import { pageDomains } from '@/platform/pageDomains';
import { getAvailableDomains } from '@/platform/remoteConfig';
import { settings } from '@/platform/settings';
import { decodeDomains, encodeDomains } from '@/platform/settingsRecord';
import { appAsyncStorage } from '@/platform/storage';
import { isProdEnv } from '@/platform/target';
import { waitForTimeOut } from './timers';

/** The exchange answers under several domains, because some networks block some of them. One is the active one. */
const DOMAINS = 'api_domains';
const ACTIVE_DOMAIN = 'active_domain';

/** The domains known by now, and the one that every request goes to. */
export async function getApiDomains(): Promise<{ domains: string[]; activeDomain: string }> {
  const saved = await appAsyncStorage.multiGet([DOMAINS, ACTIVE_DOMAIN]).catch(() => []);
  const [domainsText, activeDomain] = saved.map(([, text]) => text);
  const domains = pageDomains ?? decodeDomains(domainsText || settings.BUILT_IN_API_DOMAINS);
  const isActive = activeDomain && (!pageDomains || pageDomains.includes(activeDomain));
  return { domains, activeDomain: isActive ? activeDomain : domains[0] || settings.API_URL };
}

export const saveActiveDomain = (domain: string) => appAsyncStorage.setItem(ACTIVE_DOMAIN, domain);
export const saveDomains = (domains: string[]) => appAsyncStorage.setItem(DOMAINS, encodeDomains(domains));

/** Behind this port the API answers, where it is not the usual one. */
export const getServiceApiPort = (): string => settings.SERVICE_API_PORT;

/** A blocked network often swallows what is sent: nobody waits for an answer from there while another domain gives one. */
const QUICK = 3000;

/** The first in the list that answers within three seconds, else the one that answers first; nothing when none does. */
export async function getReachableDomain(addresses: string[], report = false): Promise<string | undefined> {
  const answers = addresses.map(canReachUrl);
  if (report) void reportBlocked(addresses, answers);
  const timeIsUp = waitForTimeOut(QUICK, false);
  for (const [at, answer] of answers.entries()) if (await Promise.race([answer, timeIsUp])) return addresses[at];

  const whenReached = answers.map(async (answer, at) => ((await answer) ? addresses[at] : Promise.reject()));
  return Promise.any(whenReached).catch(() => undefined);
}

async function reportBlocked(addresses: string[], answers: Promise<boolean>[]) {
  const isReached = await Promise.all(answers);
  const blockedDomains = addresses.filter((_, at) => !isReached[at]);
  if (blockedDomains.length > 0) sendEventLog('Report Blocked Domains', { blockedDomains });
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
