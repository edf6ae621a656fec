/*
 * Keeps the bank accounts that users withdraw to, in one list shared by all the methods. A new
 * account is checked, stored as unconfirmed and tied to a question; the owner's yes makes it
 * active, a no takes it out again. Withdrawals get their account through `use`, which refuses what
 * is not active and notes the order of use for `lastUsed`. The first confirmed account also fixes
 * the real name of a user who has none, and later accounts must match it.
 */
import type { FastifyRequest } from 'fastify';
import { isAccountNumber, plainAccountNumber } from '@/core/payment-accounts/accountNumber';
import { isAccountDetail } from '@/core/payment-accounts/accountProblem';
import { isSameName } from '@/core/payment-accounts/isSameName';
import type { FiatWithdrawalDetail, WithdrawalDetails } from '@/features/wallet/fiat/withdrawal/records';
import { actionConfirmations } from '../../../account/actionConfirmations';
import { said } from '../../../core/languages';
import { forPeople } from '../../../core/people';
import { refuse } from '../../../core/refuse';
import { signedIn } from '../../../core/sandbox';
import { service } from '../../../core/service';
import type { SandboxUser } from '../../../core/users';
import { countries } from '../../../environment/countries';
import { holderName } from '../deposits/ownAccounts';
import { type WalletMoney, walletMoney } from '../money';

interface PayoutAccount {
  owner: SandboxUser;
  money: WalletMoney;
  record: FiatWithdrawalDetail;
  /** Counts up with each withdrawal. */
  used: number;
}

export const BANK_TRANSFER = 'bank_transfer';

/** Whoever has shown no documents can have any one name: it is theirs from their first confirmed account on. */
function checkName(user: SandboxUser, name: string) {
  // Passes for anybody without a real name; their typed name is checked for its form in `checked`.
  if (!user.realName || isSameName(name, user.realName)) return;
  const own = holderName(user);
  refuse(
    `We only send money to accounts in your own name: ${own}.`,
    `Chúng tôi chỉ chuyển tiền vào tài khoản đứng tên bạn: ${own}.`,
    'not_own_account',
  );
}

/** An account that money can be sent to, and that is the user's own. */
function checked(user: SandboxUser, { country }: WalletMoney, typed: WithdrawalDetails) {
  const { bank_name = '', bank_account_name: name = '' } = typed;
  // Reduced to its plain form before anything else, so that the check, the stored value and the
  // search for duplicates in `create` all see the same number.
  const bank_account_number = plainAccountNumber(typed.bank_account_number ?? '');
  if (!countries[country]?.banks.includes(bank_name)) refuse('Choose a bank.', 'Hãy chọn ngân hàng.');
  if (!isAccountNumber(bank_account_number, country)) refuse('Check the account number.', 'Hãy kiểm tra số tài khoản.');
  // Someone with a real name may leave the field empty, since the stored name is then filled in
  // from `holderName`.
  if (name) checkName(user, name);
  // It stays theirs: a username that was typed by mistake must not.
  if (!user.realName && (/\d/.test(name) || !isAccountDetail('bank_account_name', name, country)))
    refuse('Enter the name on your bank account.', 'Hãy nhập tên chủ tài khoản của bạn.');
  return {
    ...typed,
    payment_method: typed.payment_method ?? BANK_TRANSFER,
    bank_account_number,
    bank_account_name: user.realName ? holderName(user) : name.trim().toUpperCase(),
  };
}

/**
 * Where people are paid out to. Each new account waits for its owner's code: withdrawals to it ask for none, and the name
 * on it is only what somebody has typed.
 */
export const payoutAccounts = service(sandbox => {
  const all: PayoutAccount[] = [];
  // A running number instead of a time, so two uses never tie. If A is used first and third and B
  // second, A has 3, B has 2, and A is the last used.
  let withdrawals = 0;
  let lastId = 0;

  // A type left out means bank transfer. The status plays no part, so unconfirmed accounts are
  // found too.
  const find = (user: SandboxUser, { currency }: WalletMoney, type = BANK_TRANSFER) =>
    all.filter(
      ({ owner, money, record }) =>
        owner === user && money.currency === currency && record.details.payment_method === type,
    );
  const add = (owner: SandboxUser, money: WalletMoney, details: WithdrawalDetails) => {
    lastId += 1;
    const record: FiatWithdrawalDetail = { id: lastId, status: 'active', details };
    all.push({ owner, money, record, used: 0 });
    return record;
  };
  // Finds the entry by the identity of its record. The record must still be in the list: `splice`
  // reads the -1 of a failed search as the last entry.
  const remove = (record: FiatWithdrawalDetail) => {
    all.splice(
      all.findIndex(one => one.record === record),
      1,
    );
  };

  // These accounts are active at once, without a question. The position keeps the numbers apart:
  // linh's are 007100120345 and 007100121345.
  forPeople(
    sandbox,
    { linh: ['VND', 'Vietcombank', 'Techcombank'], arjun: ['INR', 'HDFC Bank'] },
    (owner, [currency, ...banks]) => {
      for (const [at, bank_name] of banks.entries())
        add(owner, walletMoney(currency), {
          payment_method: BANK_TRANSFER,
          bank_name,
          bank_account_number: `00710012${at}345`,
          bank_account_name: holderName(owner),
        });
    },
  );

  // `of` and `lastUsed` reverse and sort arrays fresh from `map` and `filter`, so `all` keeps its
  // order of creation.
  return {
    /** Newest first. */
    of: (user: SandboxUser, money: WalletMoney, type?: string) =>
      find(user, money, type)
        .map(({ record }) => record)
        .reverse(),
    lastUsed(user: SandboxUser, money: WalletMoney, type?: string) {
      const [last] = find(user, money, type).sort((a, b) => b.used - a.used);
      // An account that was never used has 0 here, which counts as none, like an empty list.
      return last?.used ? last.record : null;
    },
    create(request: FastifyRequest, money: WalletMoney, typed: WithdrawalDetails) {
      const user = signedIn(request);
      const details = checked(user, money, typed);
      const same = find(user, money, details.payment_method).find(
        ({ record: { details: known } }) =>
          known.bank_name === details.bank_name && known.bank_account_number === details.bank_account_number,
      );
      // Adding the same bank and number twice gives back the first record, whatever its status,
      // and asks no second question.
      if (same) return same.record;
      // Added before the question is asked, because the question carries the new id. The same
      // object is then turned to unconfirmed.
      const record = add(user, money, details);
      const account = `${details.bank_name} ${details.bank_account_number}`;
      return Object.assign(record, {
        status: 'unconfirmed',
        action_confirmation_id: actionConfirmations(sandbox).ask(request, {
          actionable_type: 'FiatWithdrawalDetail',
          actionable: { id: record.id, currency: money.currency },
          wish: said(`Pay out to ${account}`, `Rút tiền về ${account}`),
          carryOut() {
            // Meanwhile they may have confirmed another name, or shown their documents.
            checkName(user, details.bank_account_name);
            // Set only if still empty. With two accounts waiting under different names, the first
            // one confirmed decides, and the other then fails the check above.
            user.realName ??= details.bank_account_name;
            Object.assign(record, { status: 'active', action_confirmation_id: undefined });
          },
          callOff: () => remove(record),
        }),
      });
    },
    delete(user: SandboxUser, id: unknown) {
      // The id from the path is text, hence `Number`. Text that is no number becomes NaN, which
      // equals no id and ends in the refusal.
      const found = all.find(({ owner, record }) => owner === user && record.id === Number(id));
      if (!found) return refuse('This account no longer exists.', 'Tài khoản này không còn nữa.');
      const { action_confirmation_id: confirmation } = found.record;
      if (confirmation) actionConfirmations(sandbox).forget(confirmation);
      remove(found.record);
    },
    /** The account that a withdrawal goes to: only one that its owner has confirmed. */
    use(user: SandboxUser, money: WalletMoney, isIt: (account: FiatWithdrawalDetail) => boolean) {
      // Takes the first match in order of creation, of whatever payment method. No match at all is
      // refused in the same way as an unconfirmed account.
      const found = all.find(one => one.owner === user && one.money.currency === money.currency && isIt(one.record));
      if (found?.record.status !== 'active')
        return refuse(
          'Choose an account that you have confirmed.',
          'Hãy chọn một tài khoản mà bạn đã xác nhận.',
          'account_not_active',
        );
      withdrawals += 1;
      found.used = withdrawals;
      return found.record;
    },
  };
});
