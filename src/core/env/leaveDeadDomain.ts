import { getApiAddress, setApiAddress } from '@/core/http';
import { findReachableDomain, getServiceApiPort, saveActiveDomain } from './apiDomains';

let isSearching = false;

/** A domain can be blocked while the app is open. The next requests go to one that answers. */
export async function leaveDeadDomain() {
  if (isSearching) return;
  isSearching = true;
  const dead = getApiAddress();
  const domain = await findReachableDomain();
  // Whoever chose another one meanwhile knows better.
  if (domain && getApiAddress() === dead) {
    await saveActiveDomain(domain);
    const port = getServiceApiPort();
    setApiAddress(port ? `${domain}:${port}` : domain);
  }
  isSearching = false;
}
