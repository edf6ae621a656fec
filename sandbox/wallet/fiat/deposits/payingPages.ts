/*
 * Shows a page outside the exchange on which a deposit is paid or refused, and handles the answer.
 * Both routes look the deposit up by its key in the shared map and pick the page by its payment
 * mode. The page posts yes or no back under the same key; a valid yes has the deposit book collect
 * the money, and either answer ends in a redirect into the wallet.
 */
import { missing } from '../../../core/refuse';
import type { SandboxFeature } from '../../../core/sandbox';
import { service } from '../../../core/service';
import { inWords } from '../money';
import { outsidePage } from '../outsidePage';
import { type Deposit, depositBook } from './depositBook';

/** By words that nobody guesses: whoever has the address of a page may pay there. */
export const payingPages = service(() => new Map<string, Deposit>());

interface PayingPage {
  title: string;
  yes: string;
  no: string;
  /** Where the answer leads. Only what is done here counts, not the way back. */
  back(deposit: Deposit, isPaid: boolean): string;
}

/**
 * Keyed by the payment_mode of the record. A deposit with another mode has no page, and find then
 * treats it like an unknown key.
 */
const pages: Record<string, PayingPage> = {
  gtcollection: {
    title: 'GTCollection',
    yes: 'Pay',
    no: 'Go back',
    back: ({ record }) => `/fiat-deposit-details/${record.id}`,
  },
  stitch: {
    title: 'Your bank',
    yes: 'Approve the payment',
    no: 'Refuse it',
    back: (_, isPaid) => `/fiat-deposit-details/stitch-pa-redirect?status=${isPaid ? 'complete' : 'failed'}`,
  },
};

/** Where deposits are paid with one press: at a partner of the exchange, or at the user's own bank. */
export const payingPageRequests: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const find = (key: string) => {
    const deposit = payingPages(sandbox).get(key);
    const page = deposit && pages[deposit.record.payment_mode];
    if (!page) missing('There is no such payment.', 'Không có khoản thanh toán này.');
    return { deposit, page };
  };
  type Asked = { Params: { key: string; answer: string } };

  api.get<Asked>('/sandbox/payments/:key', async (request, reply) => {
    const { deposit, page } = find(request.params.key);
    const { fiat_amount, currency, ref } = deposit.record;
    const answer = (name: string) => `/sandbox/payments/${request.params.key}/${name}`;
    return reply.type('text/html; charset=utf-8').send(
      outsidePage({
        title: page.title,
        text: `${inWords(fiat_amount, currency)} to Vantorix, reference ${ref}`,
        choices: [
          { text: page.yes, address: answer('yes'), isSent: true },
          { text: page.no, address: answer('no'), isSent: true },
        ],
      }),
    );
  });
  api.post<Asked>('/sandbox/payments/:key/:answer', async (request, reply) => {
    const { deposit, page } = find(request.params.key);
    const { status } = deposit.record;
    // Yes counts only while the deposit is ready or informed. Later, the same press leads back as
    // unpaid.
    const isPaid = request.params.answer === 'yes' && (status === 'ready' || status === 'informed');
    // An informed deposit is collected only if its transfer was lost. Another yes for any other
    // informed one still leads back as paid, but doesn't collect twice.
    if (isPaid && (status === 'ready' || deposit.transfer === 'lost')) depositBook(sandbox).collect(deposit);
    return reply.redirect(page.back(deposit, isPaid), 303);
  });
};
