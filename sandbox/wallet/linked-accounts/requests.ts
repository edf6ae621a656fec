/*
 * Lets a signed-in user link bank accounts, renew their consent and withdraw it over HTTP. Linking
 * and renewing both register a question and answer with the address of the bank's consent page.
 * The browser later returns with a state, which is handed on together with the account and the
 * session. Accounts and open questions live in the two services, so the handlers keep nothing
 * between requests.
 */
import type { FastifyRequest } from 'fastify';
import type { ConsentRequest, P2pBankingClient } from '@/features/wallet/bank-accounts/linked-accounts/records';
import { isFromPhone } from '../../core/isFromPhone';
import { said } from '../../core/languages';
import { refuse } from '../../core/refuse';
import { Refusal, type SandboxFeature, signedIn } from '../../core/sandbox';
import { consents } from './consents';
import { type LinkedAccount, linkedAccounts } from './linkedAccounts';

const PATH = '/api/v1/p2p_banking_clients';
type Named = { Params: { id: string } };
type Beginning = { return_url?: unknown };

/** Linking one's bank accounts, and ending that. */
export const linkedAccountRequests: SandboxFeature = sandbox => {
  const { api, domains } = sandbox;
  const accounts = linkedAccounts(sandbox);
  const questions = consents(sandbox);

  /** Nobody who comes from their bank with an answer is led to somebody else's page. */
  const wayBack = (request: FastifyRequest, address: unknown) => {
    // `new URL` throws on malformed text, so `canParse` goes first; a missing or broken address is
    // then refused like a foreign one.
    const page = typeof address === 'string' && URL.canParse(address) ? new URL(address) : undefined;
    if (!page || !domains.hasPage(page.origin))
      refuse('This address is not ours.', 'Địa chỉ này không phải của chúng tôi.');
    return (query: string) => {
      // The page's own query is dropped. With `state=a`, `/banks?x=1` becomes `/banks?state=a`, or
      // on a phone `/phone?link=%2Fbanks%3Fstate%3Da`, encoded so that the inner query stays
      // inside `link`.
      const place = `${page.pathname}?${query}`;
      return page.origin + (isFromPhone(request) ? `/phone?link=${encodeURIComponent(place)}` : place);
    };
  };
  const askBank = (
    request: FastifyRequest,
    account: LinkedAccount,
    back: (query: string) => string,
  ): ConsentRequest => {
    const key = questions.ask(account, request.session ?? '', back);
    const consent_url = `${request.protocol}://${request.host}/sandbox/bank-consent/${key}`;
    return { ...accounts.shown(account), consent_url };
  };

  api.get(PATH, async (request): Promise<P2pBankingClient[]> => accounts.of(signedIn(request)).map(accounts.shown));

  api.post<{ Body: Beginning & { bank_name?: string } }>(PATH, async request => {
    const owner = signedIn(request);
    const { bank_name = '' } = request.body;
    const { p2p_banking_enabled, p2p_banking_names = [] } = owner.record;
    if (!p2p_banking_enabled)
      throw new Refusal(403, said("You can't link bank accounts yet.", 'Bạn chưa thể liên kết tài khoản ngân hàng.'));
    if (!p2p_banking_names.includes(bank_name)) refuse('Choose a bank.', 'Hãy chọn ngân hàng.');
    // Checked before `add`, so a refused address leaves no pending account behind.
    const back = wayBack(request, request.body.return_url);
    // Who gave up at the bank, or whose consent has ended, goes on with the same account.
    const known = accounts.of(owner).find(({ bank }) => bank === bank_name);
    // Pending, failed and ended accounts pass, and so does one whose owner is stopped.
    if (known && accounts.isTrusted(known))
      refuse(`Your ${bank_name} account is linked already.`, `Tài khoản ${bank_name} của bạn đã được liên kết.`);
    // `add` would replace a known account with a new object under the same id, and payment reports
    // match trades to accounts by identity.
    return askBank(request, known ?? accounts.add(owner, bank_name), back);
  });

  // Unlike linking, this is open while the consent still runs.
  api.put<Named & { Body: Beginning }>(`${PATH}/:id/reverify`, async request => {
    const account = accounts.find(signedIn(request), request.params.id);
    return askBank(request, account, wayBack(request, request.body.return_url));
  });

  api.put<Named & { Body: { state?: unknown } }>(`${PATH}/:id/consent`, async (request): Promise<P2pBankingClient> => {
    const account = accounts.find(signedIn(request), request.params.id);
    questions.bringBack(account, request.session ?? '', request.body.state);
    return accounts.shown(account);
  });

  api.post<Named>(`${PATH}/:id/remove`, async request => {
    const account = accounts.find(signedIn(request), request.params.id);
    questions.drop(account);
    // Trades can still hold this object, so its consent is ended as well as its entry deleted.
    accounts.remove(account);
    return true;
  });
};
