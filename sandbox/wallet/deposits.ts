/*
 * Tells users by which banks they can deposit, and plays the outside service where they link an
 * account for it. Linking takes three steps: a request creates a `state` with one code for each
 * bank, the bank page offers these codes as links, and activating sends code and state back.
 * `asked` holds open questions until they are answered or cancelled; `linked` holds the accounts
 * that came of them and feeds the list of deposit methods.
 */
import Big from 'big.js';
import type { DepositMethodsAnswer, StitchLinkedAccount } from '@/p2p/offers/deposit-method/records';
import type { BankReturn, LinkingAnswer } from '@/p2p/offers/deposit-method/stitch/records';
import { said } from '../core/languages';
import { Refusal, type SandboxFeature, signedIn } from '../core/sandbox';
import type { SandboxUser } from '../core/users';
import { countries } from '../environment/countries';
import { moneySettings } from '../environment/money';

/** Where deposits can also be fetched from the user's accounts at other banks. */
const LINKING_COUNTRY = 'za';
/** How many banks receive deposits. In a country with one there is nothing to choose. */
const receivingBanks: Record<string, number> = { vn: 3, ng: 1, za: 2, in: 2, ke: 1, ve: 1, kh: 1 };

/** The ways to put a country's money into the wallet, and the bank at which accounts are linked. */
export const deposits: SandboxFeature = ({ api, random }) => {
  const linked = new Map<SandboxUser, StitchLinkedAccount[]>();
  /** What users asked for, by the word that the bank sends back with them. */
  const asked = new Map<string, { user: SandboxUser; codes: Map<string, string> }>();
  const banks = countries[LINKING_COUNTRY]?.banks ?? [];

  api.get<{ Querystring: { amount?: string; country_code?: string } }>(
    '/api/v2/banking/available_deposit_methods',
    async (request): Promise<DepositMethodsAnswer> => {
      const user = signedIn(request);
      const { amount = '0', country_code = '' } = request.query;
      const country = countries[country_code.toLowerCase()];
      // Limits are kept by currency in small letters, not by country.
      const limits = moneySettings.fiat_deposit_limits?.[country?.currency.toLowerCase() ?? ''];
      // An unknown country, one without limits or an amount outside them gets an empty answer, not
      // an error. The limits themselves are still allowed.
      if (!country || !limits || new Big(amount).lt(limits.min) || new Big(amount).gt(limits.max)) return {};
      // A country that isn't in `receivingBanks` gets all of its banks, as `slice` without an end
      // goes to the last one.
      const options = country.banks.slice(0, receivingBanks[country_code.toLowerCase()]).map(bank_name => ({
        payment_method: 'local_bank',
        display_name: bank_name,
        transacting_name: bank_name,
        bank_name,
      }));
      if (country_code.toLowerCase() !== LINKING_COUNTRY) return { deposit_options: options };
      return {
        deposit_options: options,
        stitch_linked_accounts: linked.get(user) ?? [],
        stitch_supported_banks: banks.map(name => ({ name })),
      };
    },
  );

  api.post('/api/v1/stitch_linked_bank_accounts', async (request): Promise<LinkingAnswer> => {
    const state = random.code(16);
    // Keyed by code, so that the code which comes back leads straight to the bank that was chosen.
    const codes = new Map(banks.map(bank => [random.code(24), bank]));
    asked.set(state, { user: signedIn(request), codes });
    // The address is built from the request's own host, so the page opens on the same server.
    return { par_url: `${request.protocol}://${request.host}/sandbox/bank/${state}` };
  });

  api.get<{ Params: { state: string } }>('/sandbox/bank/:state', async (request, reply) => {
    const { state } = request.params;
    // For an unknown or used state the page still opens, with only the way back.
    const codes = asked.get(state)?.codes ?? new Map<string, string>();
    return reply.type('text/html; charset=utf-8').send(bankPage(state, codes));
  });

  api.put<{ Body: BankReturn }>('/api/v1/stitch_linked_bank_accounts/activate', async request => {
    const user = signedIn(request);
    const { code = '', state = '' } = request.body;
    const question = asked.get(state);
    // An unknown state, another user's state and a wrong code all end in the same refusal, and
    // none of them removes the question.
    const bank_name = question?.user === user && question.codes.get(code);
    if (!bank_name)
      throw new Refusal(422, said('This link has expired. Try again.', 'Liên kết này đã hết hạn. Hãy thử lại.'));
    // Each state links one account at most. It goes only after the checks, so a failed try can be
    // repeated.
    asked.delete(state);
    const account: StitchLinkedAccount = {
      id: random.between(1000, 999999),
      payment_method: 'stitch',
      bank_name,
      account_number: String(random.between(1000, 9999)),
    };
    linked.set(user, [...(linked.get(user) ?? []), account]);
    return account;
  });

  api.put<{ Body: BankReturn }>('/api/v1/stitch_linked_bank_accounts/cancel_activation', async request => {
    const { state = '' } = request.body;
    // Only the user who asked can drop a question. The answer is the same either way.
    if (asked.get(state)?.user === signedIn(request)) asked.delete(state);
    return true;
  });
};

/** The outside service on which a bank's customer says yes, or no. */
function bankPage(state: string, codes: Map<string, string>) {
  // Without a code the link means no. The state goes along in both cases, so the app knows which
  // question was answered.
  const back = (code?: string) =>
    `/fiat-deposit-creation/stitch-lba-redirect?${new URLSearchParams({ ...(code && { code }), state })}`;
  const link = (address: string, text: string) => `<a href="${address.replaceAll('&', '&amp;')}">${text}</a>`;
  return `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Link your bank</title>
<style>
body{margin:0;padding:16px;font:14px/20px system-ui,sans-serif;color:#2F2839}
h1{margin:0 0 12px;font-size:20px}
a{display:block;margin-bottom:8px;padding:14px;border:1px solid #DFDBE5;border-radius:4px;color:inherit;text-decoration:none}
</style>
<h1>Which bank may Vantorix fetch deposits from?</h1>
${[...codes].map(([code, bank]) => link(back(code), bank)).join('\n')}
${link(back(), 'No, go back')}
`;
}
