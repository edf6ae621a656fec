/*
 * Serves the routes for listing, adding and deleting payout accounts, and for finding the one used
 * last. The handlers read the request and leave the checks and the stored accounts to
 * `payoutAccounts`. The user comes from the signed-in request, so an id in the path reaches only
 * that user's own accounts.
 */
import type { FiatWithdrawalDetailPage, WithdrawalDetails } from '@/features/wallet/fiat/withdrawal/records';
import { pageOf } from '../../../core/paging';
import { type SandboxFeature, signedIn } from '../../../core/sandbox';
import { walletMoney } from '../money';
import { payoutAccounts } from './payoutAccounts';

const PATH = '/api/v1/fiat_withdrawal_details';

interface List {
  Querystring: { currency?: string; withdrawalType?: string; page?: string };
}
interface LastUsed {
  Querystring: { currency?: string; withdrawal_type?: string };
}
interface NewAccount {
  Body: { currency?: string; fiat_withdrawal_details?: WithdrawalDetails };
}

/** The accounts that people are paid out to. */
export const payoutAccountRequests: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const accounts = payoutAccounts(sandbox);

  api.get<List>(PATH, async (request): Promise<FiatWithdrawalDetailPage> => {
    const { currency, withdrawalType, page } = request.query;
    const own = accounts.of(signedIn(request), walletMoney(currency), withdrawalType);
    const { items, meta } = pageOf(own, { page, per_page: '5' });
    return { fiat_withdrawal_details: items, meta };
  });
  api.get<LastUsed>(`${PATH}/last_used`, async (request, reply) => {
    const { currency, withdrawal_type } = request.query;
    const last = accounts.lastUsed(signedIn(request), walletMoney(currency), withdrawal_type);
    // Without a used account `last` is null. Stringified here, it still reaches the client as a
    // JSON body, the text `null`.
    return reply.type('application/json').send(JSON.stringify(last));
  });
  api.post<NewAccount>(PATH, async request => {
    const { currency, fiat_withdrawal_details: details = {} } = request.body;
    // The whole request goes along, because the question to the owner is asked with it.
    return accounts.create(request, walletMoney(currency), details);
  });
  api.delete<{ Params: { id: string } }>(`${PATH}/:id`, async request => {
    accounts.delete(signedIn(request), request.params.id);
    return true;
  });
};
