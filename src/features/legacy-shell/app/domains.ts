import { call, delay, put, race, select } from 'typed-redux-saga';
import { getReachableDomain } from '@/core/env';
import type { ActionOf } from '@/core/store';
import {
  type retryWithBackupDomainsAction,
  setActiveDomainAction,
  setWebUriAction,
  setWebViewErrorAction,
  setWebViewNavigationUriAction,
  setWebViewRetryingAction,
} from '../core/actions';
import { addHeadersAsQueryString, isUrlDomainInList, moveToDomain } from '../core/addresses';
import { ERROR_NETWORK_TIMEOUT } from '../core/constants';
import { BLOCKED_ALL_DOMAINS_EVENT, FORCE_RETRY_WHEN_WEB_ERROR_EVENT, USE_BACKUP_DOMAIN_EVENT } from '../core/events';
import { selectOwnDomains, selectSiteDomain, selectWebViewState } from '../core/selectors';
import { ShellNativeServices } from '../core/services';
import { forgetLastLoad } from './loads';

/**
 * How often each domain gave no page since one was last seen. One that answers gets a second try: the line may have been
 * cut, and on another domain people would have to sign in anew. Then it is for the user to say "again".
 */
const failures = new Map<string, number>();
const TRIES = 2;
/** The page is there, or the line is back: every domain counts again. */
export const forgetFailures = () => failures.clear();

/** Some networks block some of the website's domains. Looks for one that answers, and brings the page up there. */
export function* handleRetryWithBackupDomains({ payload: { isStart } }: ActionOf<typeof retryWithBackupDomainsAction>) {
  const { backupDomains, currentUri, hasError } = yield* select(selectWebViewState);
  const active = yield* select(selectSiteDomain);
  if (hasError) failures.set(active, (failures.get(active) ?? 0) + 1);
  yield* put(setWebViewRetryingAction(hasError));
  // Whoever had to go to another domain comes back with the next start. Meanwhile nobody is led away from their session.
  const wanted = isStart && !hasError ? [...backupDomains, active] : [active, ...backupDomains];
  const candidates = [...new Set(wanted)].filter(domain => (failures.get(domain) ?? 0) < TRIES);
  const [first] = candidates;
  // Nobody looks at an empty screen while the domains are asked.
  if (first && !currentUri) yield* openOn(first);
  const found = yield* findDomain(candidates);
  if (!found) yield* sayUnreachable(backupDomains);
  else if (found !== active || hasError) {
    if (found !== active && found !== backupDomains[0])
      ShellNativeServices.sendLogEvent(USE_BACKUP_DOMAIN_EVENT, { domain: found });
    yield* openOn(found);
  } else yield* put(setActiveDomainAction(found));
  yield* put(setWebViewRetryingAction(false));
}

/** Whoever reads a page that is there already goes on reading. */
function* sayUnreachable(domains: string[]) {
  ShellNativeServices.sendLogEvent(BLOCKED_ALL_DOMAINS_EVENT, { domains });
  const { domLoaded } = yield* select(selectWebViewState);
  if (!domLoaded) yield* put(setWebViewErrorAction('No domain answers'));
}

/** Somebody pressed "Try again": each domain may prove itself anew. */
export function* handleForceRetryWithBackupDomains() {
  ShellNativeServices.sendLogEvent(FORCE_RETRY_WHEN_WEB_ERROR_EVENT);
  forgetFailures();
  yield* put(setWebViewRetryingAction(true));
  const { backupDomains } = yield* select(selectWebViewState);
  const active = yield* select(selectSiteDomain);
  const found = yield* findDomain([...new Set([active, ...backupDomains])]);
  if (found) yield* openOn(found);
  yield* put(setWebViewRetryingAction(false));
}

/** The first that answers. Its own health check is asked where the operator names one. */
function* findDomain(domains: string[]) {
  const { healthCheckDomains } = yield* select(selectWebViewState);
  const checks = domains.map(domain => healthCheckDomains?.find(one => isUrlDomainInList(one, [domain])) ?? domain);
  const { answering } = yield* race({
    answering: call(getReachableDomain, checks, true),
    isSilent: delay(ERROR_NETWORK_TIMEOUT),
  });
  return answering && domains[checks.indexOf(answering)];
}

/** The same page on that domain; its front page when the reader was with somebody else. */
function* openOn(domain: string) {
  const { currentUri, navigationUri } = yield* select(selectWebViewState);
  const place = navigationUri ?? currentUri ?? '';
  const isOurs = isUrlDomainInList(place, yield* select(selectOwnDomains));
  yield* put(setActiveDomainAction(domain));
  yield* forgetLastLoad();
  const address = addHeadersAsQueryString(isOurs ? moveToDomain(place, domain) : domain);
  yield* put(setWebViewNavigationUriAction(address));
  yield* put(setWebUriAction(address));
}
