import { said } from '../../core/languages';
import { makeRandom } from '../../core/random';
import { missing, refuse } from '../../core/refuse';
import { secretCode } from '../../core/secrets';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { holderName, ownAccounts } from '../fiat/deposits/ownAccounts';
import { type LinkedAccount, linkedAccounts } from './linkedAccounts';

/** What we ask a bank's customer on the bank's own page. */
interface Question {
  account: LinkedAccount;
  /** Of the browser or phone that began it: nobody else can bring the answer. */
  session: string;
  /** Only the bank knows it, and gives it to whoever has allowed it there. It is good once. */
  state: string;
  /** The page of ours to which the bank leads back. */
  back(query: string): string;
  isAllowed?: boolean;
}

const CHECK_TAKES = 4000;
const ASKS_FOR = 30 * 60_000;

/** Asking banks for their customers' consent. */
export const consents = service(sandbox => {
  const { clock } = sandbox;
  const accounts = linkedAccounts(sandbox);
  /** By words in the address of the bank's page. */
  const questions = new Map<string, Question>();
  /** By which each account was allowed last: an answer that is brought twice is the same answer. */
  const brought = new Map<LinkedAccount, Question>();
  /** Whose accounts the bank's page has, where that is not who asks. */
  const atBank = new Map<SandboxUser, string>();

  const find = (key: string) => {
    const question = questions.get(key);
    if (!question) missing('This request has expired. Go back and start again.');
    return question;
  };
  const accountAtBank = ({ owner, bank }: LinkedAccount) => {
    const holder = atBank.get(owner) ?? holderName(owner);
    const [known] = ownAccounts(sandbox).of(owner, bank);
    const invented = makeRandom(owner.id * 100 + bank.length).between(10 ** 9, 10 ** 10 - 1);
    return { holder, number: known?.bank_account_number ?? String(invented) };
  };
  const check = (account: LinkedAccount) => {
    const { holder, number } = accountAtBank(account);
    if (holder === holderName(account.owner)) accounts.allow(account, { holder, number });
    else
      accounts.refuse(
        account,
        said(
          'This account is in another name. Link one in your own name.',
          'Tài khoản này đứng tên người khác. Hãy liên kết tài khoản đứng tên bạn.',
        ),
      );
  };

  return {
    find,
    atBank,
    accountAtBank,
    /** Gives the word by which the bank's page is opened. */
    ask(account: LinkedAccount, session: string, back: Question['back']) {
      const key = secretCode(24);
      questions.set(key, { account, session, back, state: secretCode(24) });
      clock.after(ASKS_FOR, () => questions.delete(key));
      return key;
    },
    /** What the customer has said at the bank. Gives the address that leads back to us. */
    answer(key: string, isAllowed: boolean) {
      const question = find(key);
      const { account, state, back } = question;
      question.isAllowed = isAllowed;
      if (isAllowed) return back(`p2p_banking_client=${account.id}&state=${state}`);
      // Whoever only wanted to renew a consent keeps the one that they have.
      if (account.status === 'pending' || account.status === 'verify_failed')
        accounts.refuse(account, said("You didn't allow it at your bank.", 'Bạn đã không cho phép tại ngân hàng.'));
      return back(`p2p_banking_client=${account.id}`);
    },
    /** Somebody is back from the bank. Only who left for it can be: a consent of others would lead money astray. */
    bringBack(account: LinkedAccount, session: string, state: unknown) {
      const isAnswer = (one?: Question) =>
        one?.account === account && one.session === session && one.state === state && one.isAllowed;
      if (isAnswer(brought.get(account))) return;
      const [key, question] = [...questions].find(([, one]) => isAnswer(one)) ?? [];
      if (!key || !question)
        refuse(
          "This link from your bank isn't valid any more. Start again.",
          'Liên kết từ ngân hàng không còn hiệu lực. Hãy bắt đầu lại.',
        );
      questions.delete(key);
      brought.set(account, question);
      Object.assign(account, { status: 'verifying', explanation: undefined });
      accounts.changed(account);
      clock.after(
        CHECK_TAKES,
        () => account.status === 'verifying' && brought.get(account) === question && check(account),
      );
    },
    /** What is still open at the bank counts no more. */
    drop(account: LinkedAccount) {
      brought.delete(account);
      for (const [key, question] of questions) if (question.account === account) questions.delete(key);
    },
  };
});
