import { getApiAddress, line, setApiAddress } from '@/core/http';
import { fetchWithProgress } from '@/platform/fetchWithProgress';
import { findReachableDomain, getServiceApiPort, saveActiveDomain } from './apiDomains';
import { waitForTimeOut } from './timers';

/** In ms. A blocked network often swallows what is sent. */
const SILENCE = 5000;
/** After so many requests in a row without any answer, the domain is to blame. */
const TOO_MANY = 2;

let unanswered = 0;
let search: Promise<void> | undefined;

/** A domain can be blocked while the app is open. The next requests go to one that answers. */
function leaveDeadDomain() {
  search ??= lookElsewhere().finally(() => {
    search = undefined;
  });
  return search;
}

async function lookElsewhere() {
  const dead = getApiAddress();
  const domain = await findReachableDomain();
  // Whoever chose another one meanwhile knows better.
  if (!domain || getApiAddress() !== dead) return;
  await saveActiveDomain(domain);
  const port = getServiceApiPort();
  setApiAddress(port ? `${domain}:${port}` : domain);
}

line.watchOver(async ({ base, path, request, at }, answer) => {
  const isAnswered = answer.then(
    () => {
      unanswered = 0;
      return true;
    },
    () => {
      unanswered += 1;
      if (unanswered % TOO_MANY === 0) void leaveDeadDomain();
      return false;
    },
  );
  // What changes something is never sent twice.
  if (request.method !== 'GET') return answer;
  const isThere = await Promise.race([isAnswered, waitForTimeOut(at + SILENCE - Date.now(), false)]);
  if (isThere || request.signal.aborted) return answer;
  if (getApiAddress() === base) await Promise.any([answer, leaveDeadDomain()]);
  return getApiAddress() === base ? answer : fetchWithProgress(getApiAddress() + path, request).catch(() => answer);
});
