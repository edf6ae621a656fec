import type { BankAccountHolder } from '@/features/wallet/bank-accounts/local-bank/records';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { countries } from '../environment/countries';
import { holderName } from '../wallet/fiat/deposits/ownAccounts';

interface Account {
  country_code: string;
  bank_name: string;
  bank_account_number: string;
}

/** The banks of each country, and what they say about whose an account is. */
export const banks: SandboxFeature = ({ api }) => {
  const asked = new Set<string>();

  api.get<{ Querystring: { country_code?: string } }>(
    '/api/v2/country_banks',
    async ({ query }) => countries[query.country_code?.toLowerCase() ?? '']?.banks ?? [],
  );

  api.get<{ Querystring: Account }>('/api/v1/fiat_bank_accounts', async (request): Promise<BankAccountHolder> => {
    const user = signedIn(request);
    const { bank_name, bank_account_number } = request.query;
    const account = `${bank_name} ${bank_account_number}`;
    // A bank never answers at once; of a number that is too short it knows nobody.
    if (!asked.has(account)) {
      asked.add(account);
      return { status: 'fetching' };
    }
    // Nor does it know somebody whose name we don't know: they type it.
    if (!/^\d{6,}$/.test(bank_account_number) || !user.realName) return { status: 'error' };
    return { status: 'fetched', bank_account_name: holderName(user) };
  });
};
