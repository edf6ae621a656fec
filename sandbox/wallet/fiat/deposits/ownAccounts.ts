/*
 * Keeps the bank accounts that users pay from and serves the routes for listing and adding them.
 * The service holds one list for everybody and filters it by owner on reading; the routes clean
 * and check what was typed before adding to it. orders.ts uses the same service to check a chosen
 * account.
 */
import { isAccountNumber, plainAccountNumber } from '@/core/payment-accounts/accountNumber';
import type { BankAccount } from '@/features/wallet/fiat/deposit/records';
import { forPeople } from '../../../core/people';
import { refuse } from '../../../core/refuse';
import { type SandboxFeature, signedIn } from '../../../core/sandbox';
import { service } from '../../../core/service';
import type { SandboxUser } from '../../../core/users';
import { countries } from '../../../environment/countries';

const PATH = '/api/v1/bank_accounts';

/** As banks write it. */
export const holderName = ({ realName, record }: SandboxUser) => (realName ?? record.username).toUpperCase();

/** The accounts that people pay their deposits from. */
export const ownAccounts = service(sandbox => {
  // Only ever grows. Ids are the length plus one, so removing an entry would let an id be given
  // twice.
  const all: (BankAccount & { owner: SandboxUser })[] = [];
  const add = (owner: SandboxUser, facts: Omit<BankAccount, 'id'>): BankAccount => {
    const account = { ...facts, id: all.length + 1 };
    // The owner is put on a separate copy, so the account that is returned does not carry the
    // user's record.
    all.push({ ...account, owner });
    return account;
  };
  forPeople(sandbox, { linh: ['Vietcombank', 'Techcombank'] }, (owner, banks) => {
    // The position is part of the number, which keeps the two apart: 007100120345 and
    // 007100121345.
    for (const [at, bank_name] of banks.entries())
      add(owner, {
        country_code: 'vn',
        bank_name,
        bank_account_number: `00710012${at}345`,
        bank_account_name: holderName(owner),
      });
  });
  return {
    add,
    /** Newest first. */
    of: (user: SandboxUser, bank?: string): BankAccount[] =>
      all
        .filter(({ owner, bank_name }) => owner === user && (!bank || bank_name === bank))
        .map(({ owner: _, ...account }) => account)
        .reverse(),
  };
});

export const ownAccountRequests: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const accounts = ownAccounts(sandbox);
  api.get<{ Querystring: { bank_name?: string } }>(`${PATH}/`, async request =>
    accounts.of(signedIn(request), request.query.bank_name),
  );
  api.post<{ Body: Partial<BankAccount> }>(PATH, async request => {
    const user = signedIn(request);
    const { bank_name = '', bank_account_number: typed = '' } = request.body;
    // Countries are keyed in lower case, so 'VN' has to become 'vn' before the lookup. A missing
    // country finds no banks and is refused.
    const country_code = request.body.country_code?.toLowerCase() ?? '';
    const bank_account_number = plainAccountNumber(typed);
    if (!countries[country_code]?.banks.includes(bank_name)) refuse('Choose a bank.', 'Hãy chọn ngân hàng.');
    if (!isAccountNumber(bank_account_number, country_code))
      refuse('Check the account number.', 'Hãy kiểm tra số tài khoản.');
    // Compares cleaned numbers, so other spacing does not get a duplicate through. Only this
    // user's accounts at this bank count; the same number may exist for another user or bank.
    if (accounts.of(user, bank_name).some(one => one.bank_account_number === bank_account_number))
      refuse('You have added this account before.', 'Bạn đã thêm tài khoản này rồi.');
    // An empty name falls back to the holder's name just as a missing one does.
    return accounts.add(user, {
      ...{ country_code, bank_name, bank_account_number },
      bank_account_name: request.body.bank_account_name || holderName(user),
    });
  });
};
