/*
 * Lets a signed-in user link an account at another bank through a simulated consent page. The
 * first request stores who asked, with one secret code per bank, under a random state; the page
 * turns these into links, and activation trades a code and its state for a linked account. Pending
 * requests live in a map inside the feature, finished accounts in a service that orders.ts and
 * methods.ts read.
 */
import type { StitchLinkedAccount } from '@/features/wallet/fiat/deposit-method/records';
import type { BankReturn, LinkingAnswer } from '@/features/wallet/fiat/deposit-method/stitch/records';
import { refuse } from '../../../core/refuse';
import { type SandboxFeature, signedIn } from '../../../core/sandbox';
import { secretCode } from '../../../core/secrets';
import { service } from '../../../core/service';
import type { SandboxUser } from '../../../core/users';
import { countries } from '../../../environment/countries';
import { outsidePage } from '../outsidePage';

/** Where deposits can also be fetched from the user's accounts at other banks. */
export const LINKING_COUNTRY = 'za';
export const linkedBanks = countries[LINKING_COUNTRY]?.banks ?? [];

/**
 * Keyed by the user object itself, so a lookup needs the same object that signedIn gives, not a
 * copy of it.
 */
const linked = service(() => new Map<SandboxUser, StitchLinkedAccount[]>());
export const linkedAccounts = service(sandbox => (user: SandboxUser) => linked(sandbox).get(user) ?? []);

/** The outside service at which users link their bank accounts. */
export const bankLinking: SandboxFeature = sandbox => {
  const { api, random } = sandbox;
  /** What users asked for, by the word that the bank sends back with them. */
  const asked = new Map<string, { user: SandboxUser; codes: Map<string, string> }>();

  api.post('/api/v1/stitch_linked_bank_accounts', async (request): Promise<LinkingAnswer> => {
    const state = secretCode(16);
    // Each bank has its own code, so the code that comes back tells which bank was chosen without
    // naming it in the address.
    const codes = new Map(linkedBanks.map(bank => [secretCode(24), bank]));
    asked.set(state, { user: signedIn(request), codes });
    return { par_url: `${request.protocol}://${request.host}/sandbox/bank/${state}` };
  });

  api.get<{ Params: { state: string } }>('/sandbox/bank/:state', async (request, reply) => {
    const { state } = request.params;
    // Without a code only the state is sent back, which is how a refusal looks.
    const back = (code?: string) =>
      `/fiat-deposit-creation/stitch-lba-redirect?${new URLSearchParams({ ...(code && { code }), state })}`;
    // An unknown or used state gives no banks, and the page then offers only the way back.
    const codes = [...(asked.get(state)?.codes ?? [])];
    const page = outsidePage({
      title: 'Which bank may Vantorix fetch deposits from?',
      choices: [
        ...codes.map(([code, text]) => ({ text, address: back(code) })),
        { text: 'No, go back', address: back() },
      ],
    });
    return reply.type('text/html; charset=utf-8').send(page);
  });

  api.put<{ Body: BankReturn }>('/api/v1/stitch_linked_bank_accounts/activate', async request => {
    const user = signedIn(request);
    const { code = '', state = '' } = request.body;
    const question = asked.get(state);
    // Both must fit: the state has to belong to this user and the code to this state. Otherwise
    // the value is false or undefined and the request is refused, while the stored one stays
    // usable.
    const bank_name = question?.user === user && question.codes.get(code);
    if (!bank_name) refuse('This link has expired. Try again.', 'Liên kết này đã hết hạn. Hãy thử lại.');
    // Makes the link work once; repeating the same activation finds nothing.
    asked.delete(state);
    const account: StitchLinkedAccount = {
      id: random.between(1000, 999999),
      payment_method: 'stitch',
      bank_name,
      account_number: String(random.between(1000, 9999)),
    };
    // Stores a new array instead of extending the old one, so a list handed out earlier does not
    // change.
    linked(sandbox).set(user, [...linkedAccounts(sandbox)(user), account]);
    return account;
  });

  api.put<{ Body: BankReturn }>('/api/v1/stitch_linked_bank_accounts/cancel_activation', async request => {
    const { state = '' } = request.body;
    // Somebody else's state is left alone, though the answer is the same.
    if (asked.get(state)?.user === signedIn(request)) asked.delete(state);
    return true;
  });
};
