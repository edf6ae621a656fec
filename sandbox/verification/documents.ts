/*
 * Answers what a user still has to prove, switches them to uploading, and lets the operator decide
 * about their documents. The state itself is kept by the papers, which these addresses and the
 * switch call, so a decision shows the next time the document is asked for.
 */
import type { UserDocument, VerificationStatus } from '@/features/verification/records';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { serverSettings } from '../environment/settings';
import { INSTRUCTION_SECONDS, papers } from './papers';

/** Who proves what, and in which way. Each way to hand something in has a file of its own. */
export const documents: SandboxFeature = sandbox => {
  const { api, users, operator } = sandbox;
  operator.hint(
    'Documents',
    'The name of a picture decides: "blurred" is refused, "forged" for good, and with "stolen" the account will be closed.',
  );
  const { of, decide, startAnew } = papers(sandbox);

  // The settings depend on the country: level_1b_enabled is true for "vn" alone.
  serverSettings(sandbox).bring(country => ({
    level_1b_enabled: country === 'vn',
    async_kyc_enabled: false,
    show_estimated_doc_review_time: true,
  }));

  // The app can say how many seconds it needs a code to last. A missing or unreadable number
  // counts as 0.
  api.get<{ Querystring: { needed_seconds?: string } }>(
    '/api/v1/users/document',
    async (request): Promise<{ user_document: UserDocument }> => {
      // Longer than a new one is good for, none can be.
      const neededSeconds = Math.min(Number(request.query.needed_seconds) || 0, INSTRUCTION_SECONDS - 1);
      return { user_document: of(signedIn(request), neededSeconds) };
    },
  );

  /** Whoever can't get through one check uploads documents instead. */
  api.post('/api/v1/users/change_verify_method', async request => {
    const user = signedIn(request);
    Object.assign(user.record, {
      using_passbase_ekyc: false,
      using_sumsub_ekyc: false,
      using_vantorix_ekyc: false,
      using_liveness_detection: false,
    });
    // This comes before the answer is put together, so that the status in it is the one after the
    // new start.
    startAnew(user);
    return { new_method: 'upload', basic_doc_status: user.record.basic_doc_status };
  });

  operator.add({
    name: 'decide-documents',
    group: 'Accounts',
    label: 'Decide about the documents of a user: verified, rejected, permanently_rejected, temporarily_verified …',
    fields: { username: 'nam', status: 'rejected', reason: 'The photo is blurred.' },
    run({ username, status, reason }) {
      // This covers "permanently_rejected" too. With any other status the reason is dropped, even
      // if the operator filled it in.
      const isRefused = status?.includes('rejected');
      decide(users.named(username), status as VerificationStatus, isRefused ? reason : undefined);
    },
  });
};
