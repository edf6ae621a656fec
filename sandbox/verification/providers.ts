/*
 * Plays the companies that check documents: it serves their pages, gives out keys and applicants,
 * and takes the results that the app reports. A Passbase key comes from the page's own POST, while
 * a Sumsub applicant is made with the access token and becomes usable once the page has been
 * opened. Both ways end in `take`, which hands the documents in, marks the key as used and clears
 * the user's failures.
 */
import type { SumsubToken } from '@/features/verification/ekyc/records';
import { refuse } from '../core/refuse';
import { Refusal, type SandboxFeature, signedIn } from '../core/sandbox';
import { secretCode } from '../core/secrets';
import type { SandboxUser } from '../core/users';
import { serverSettings } from '../environment/settings';
import { papers } from './papers';
import { passbasePage, sumsubPage, sumsubStyle } from './providerPages';

/** A check at Sumsub lasts this long, from the moment its page is opened. */
const SUMSUB_SECONDS = 120;

interface Check {
  applicantId: string;
  /**
   * Missing until the page is opened for the first time, so an unopened check can't expire.
   */
  until?: number;
}

/** The companies that look at documents for the exchange, with their pages. */
export const providers: SandboxFeature = sandbox => {
  const { api, clock, pageSettings } = sandbox;
  const { handIn } = papers(sandbox);
  serverSettings(sandbox).bring({ passbase_publishable_api_key: 'sandbox' });

  // Adds the page's address to the settings, so `passbase` becomes `PASSBASE_URL`, and returns the
  // path for the route. The address is built for each request, from the host it came to.
  const host = (name: string) => {
    pageSettings[`${name.toUpperCase()}_URL`] = request =>
      `${request.protocol}://${request.host}/sandbox/providers/${name}`;
    return `/sandbox/providers/${name}`;
  };
  api.get(host('passbase'), async (_, reply) => reply.type('text/html; charset=utf-8').send(passbasePage));
  api.get(host('sumsub'), async (_, reply) => reply.type('text/html; charset=utf-8').send(sumsubPage));
  api.get('/verify/sumsub/style.css', async (_, reply) => reply.type('text/css; charset=utf-8').send(sumsubStyle));

  const used = new Set(['used-before']);
  /** Takes the documents that a provider has seen. They count once. */
  function take(user: SandboxUser, key: string) {
    if (used.has(key))
      refuse(
        'These documents were sent before. Start the check again.',
        'Giấy tờ này đã được gửi. Hãy kiểm tra lại từ đầu.',
      );
    handIn(user, { id: [] });
    // Comes after `handIn`: if that throws, the key can still be used.
    used.add(key);
    failures.delete(user.id);
  }

  /** What the provider has given out: a key that somebody made up proves nothing. */
  const passbaseKeys = new Set(used);
  api.post('/sandbox/providers/passbase', async () => {
    const key = secretCode(20);
    passbaseKeys.add(key);
    return { key };
  });
  const unknown = () => refuse('We have no documents from this check.', 'Chưa có giấy tờ nào từ lần kiểm tra này.');
  api.post<{ Params: { key: string } }>('/api/v1/passbase_verifications/:key', async (request, reply) => {
    const user = signedIn(request);
    if (!passbaseKeys.has(request.params.key)) unknown();
    take(user, request.params.key);
    return reply.type('application/json').send(JSON.stringify(new Date(clock.now()))); // a text alone would go as it is
  });

  const failures = new Map<number, number>();
  const counted = ({ id }: SandboxUser) => ({ continuous_failed_count: failures.get(id) ?? 0 });
  api.get('/api/v1/passbase_verifications/continuous_failed_count', async request => counted(signedIn(request)));
  api.put('/api/v1/passbase_verifications/fail', async request => {
    const user = signedIn(request);
    failures.set(user.id, counted(user).continuous_failed_count + 1);
    return counted(user);
  });

  const checks = new Map<string, Check>();
  api.get('/api/v1/sumsub_verifications/sumsub_access_token', async (request): Promise<SumsubToken> => {
    const access_token = secretCode(24);
    // For user 7 the first check gives `applicant-7-1`. Checks are never deleted, so the size
    // gives a new number each time.
    checks.set(access_token, { applicantId: `applicant-${signedIn(request).id}-${checks.size + 1}` });
    return { success: true, access_token };
  });
  api.post<{ Body: { accessToken: string } }>('/sandbox/providers/sumsub', async request => {
    const check = checks.get(request.body.accessToken);
    if (!check || (check.until && check.until <= clock.seconds())) throw new Refusal(410, 'expired');
    // Set once: a page opened at second 1000 and again at 1050 has 70 seconds left, not 120.
    check.until ??= clock.seconds() + SUMSUB_SECONDS;
    return { applicantId: check.applicantId, seconds: check.until - clock.seconds() };
  });
  api.post<{ Params: { id: string } }>('/api/v1/sumsub_verifications/:id', async request => {
    const user = signedIn(request);
    const { id } = request.params;
    // The dash at the end matters: without it, user 1 would also match `applicant-12-3`.
    const isOwn = id.startsWith(`applicant-${user.id}-`);
    // An applicant whose page was never opened has no `until` and is turned away.
    if (!isOwn || ![...checks.values()].some(({ applicantId, until }) => applicantId === id && until)) unknown();
    take(user, id);
    return true;
  });
};
