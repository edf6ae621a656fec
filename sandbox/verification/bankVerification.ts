/*
 * Compares the name on a bank account with the user's proven name and raises the user to level 3
 * if they agree. A request is refused outright, counted as a mismatch, or set to "verifying" and
 * settled five seconds later on the sandbox clock. Every change goes through one function that
 * stores the answer and sends it to the user's room, so reading and live updates agree.
 */
import { isSameName } from '@/core/payment-accounts/isSameName';
import type { BankVerificationAnswer, BankVerificationValues } from '@/features/verification/bank/records';
import { refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import type { SandboxUser } from '../core/users';
import { countries } from '../environment/countries';
import { serverSettings } from '../environment/settings';
import { prove } from './prove';

const MAX_MISMATCHED = 3;
/** The level of somebody whose bank account is their own. */
const LEVEL = 3;

/** Whether bank accounts belong to those who say so: the name on them has to be that on the documents. */
export const bankVerification: SandboxFeature = sandbox => {
  const { api, clock, rooms } = sandbox;
  const path = '/api/v1/bank_verifications';
  const answers = new Map<number, BankVerificationAnswer>();

  serverSettings(sandbox).bring({
    doc_countries_need_bank_proof: ['ng'],
    fiat_wallet_default_banks_by_countries: Object.fromEntries(
      Object.entries(countries).map(([code, { banks }]) => [code, banks[0] ?? '']),
    ),
  });

  // A stored answer goes before the level. Without one, somebody already at level 3 counts as
  // verified, and others have no verification yet.
  const answerOf = ({ id, provenLevel }: SandboxUser): BankVerificationAnswer =>
    answers.get(id) ?? {
      bank_verification: provenLevel >= LEVEL ? { status: 'verified' } : null,
      disabled: false,
      rejected_count: 0,
      max_mismatched: MAX_MISMATCHED,
    };
  const become = (user: SandboxUser, change: Partial<BankVerificationAnswer>) => {
    // The old message and reason are cleared unless the change brings new ones, while the count of
    // mismatches carries over.
    const answer = { ...answerOf(user), message: null, reject_reason: null, ...change };
    answers.set(user.id, answer);
    rooms.send(`${user.id}:bank_verification`, 'update', answer);
    return answer;
  };

  api.get(`${path}/supported_banks`, async request => {
    const { doc_country = '' } = signedIn(request).record;
    return { banks: (countries[doc_country]?.banks ?? []).map(name => ({ name })) };
  });
  api.get(path, async request => answerOf(signedIn(request)));

  api.post<{ Body: BankVerificationValues }>(path, async request => {
    const user = signedIn(request);
    const { bank_name, account_number, account_name, proof_attachment_url } = request.body;
    const { bank_verification: current, disabled, rejected_count = 0 } = answerOf(user);
    if (user.record.doc_status !== 'verified') refuse('Verify your identity first.', 'Hãy xác minh danh tính trước.');
    // Somebody rejected may try again. While a check is running nobody can start a second, which
    // would set a second timer.
    if (disabled || current?.status === 'verified' || current?.status === 'verifying')
      refuse("We can't check another account right now.", 'Hiện chúng tôi không thể kiểm tra thêm tài khoản.');
    if (!bank_name || !account_number || !account_name) refuse('Fill in every field.', 'Hãy điền đầy đủ thông tin.');
    if (user.record.doc_country === 'ng' && !proof_attachment_url)
      refuse('Add a proof that the account is yours.', 'Hãy thêm bằng chứng tài khoản là của bạn.');

    const account = { bank_name, account_number };
    if (!isSameName(account_name, user.realName)) {
      const count = rejected_count + 1;
      // With a limit of 3, counts 1 and 2 give "rejected"; count 3 gives "permanently_rejected"
      // and disables the check.
      const isOver = count >= MAX_MISMATCHED;
      return become(user, {
        bank_verification: { ...account, status: isOver ? 'permanently_rejected' : 'rejected' },
        disabled: isOver,
        rejected_count: count,
      });
    }
    clock.after(5000, () => {
      become(user, { bank_verification: { ...account, status: 'verified' } });
      // The level never goes down here: somebody who has proven more than 3 keeps it.
      prove(sandbox, user, { level: Math.max(user.provenLevel, LEVEL) });
    });
    return become(user, { bank_verification: { ...account, status: 'verifying' } });
  });
};
