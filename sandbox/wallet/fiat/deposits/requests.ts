/*
 * Serves the deposit routes of the wallet's API: ordering, listing, confirming, proving,
 * cancelling and retrying. Each handler finds the signed-in user's deposit, checks that its
 * present status allows the step, and leaves the change to the deposit book, which is shared with
 * the other features. Answers are the live records, so they show what the book has just changed.
 * Steps that come too late are refused with 422, while some repeated ones simply succeed again.
 */
import Big from 'big.js';
import type { FastifyRequest } from 'fastify';
import type { Amount } from '@/core/amounts';
import type { Appendix, FiatDeposit, FiatDepositForm, FiatDepositPage } from '@/features/wallet/fiat/deposit/records';
import { said } from '../../../core/languages';
import { type PageQuery, pageOf } from '../../../core/paging';
import { refuse } from '../../../core/refuse';
import { Refusal, type SandboxFeature, signedIn } from '../../../core/sandbox';
import { amountOf, walletMoney } from '../money';
import { ownershipProven, PAYMENT_FAILED } from './course';
import { type Deposit, depositBook } from './depositBook';
import { amountWithinLimits, limitsOf, orderDeposit } from './orders';
import { CLOSED_BANK } from './places';
import { canBeProven, checkedAppendix } from './proofs';

const PATH = '/api/v1/fiat_deposits';

/** Those that their user has to finish before they order another. */
const UNDER_WAY: FiatDeposit['status'][] = ['pending', 'ready', 'informed'];

/**
 * Builds the refusal without throwing it. Callers write the throw themselves, which lets the
 * compiler see that the handler ends there.
 */
const tooLate = () =>
  new Refusal(
    422,
    said(
      "This deposit has moved on, so this isn't possible any more.",
      'Lệnh nạp đã sang bước khác nên không thể làm việc này nữa.',
    ),
  );

/** What users do with their deposits. */
export const depositRequests: SandboxFeature = sandbox => {
  const { api, files, operator } = sandbox;
  operator.hint(
    'Deposits of money',
    'The last digit of the amount decides: 1 is refused, 2 goes back, 3 needs a video as proof, 4 is held back, 5 takes longer.',
  );
  operator.hint(
    `Deposits from ${CLOSED_BANK}`,
    'This bank takes no deposits now, so the money has to go to another one.',
  );
  const book = depositBook(sandbox);
  interface One {
    Params: { id: string };
  }
  // Every route with an id goes through here, so the id is only looked up among the deposits of
  // whoever is signed in.
  const own = (request: FastifyRequest) => book.own(signedIn(request), (request.params as One['Params']).id);

  // Registered with and without the closing slash, since the router takes them for two different
  // paths by default.
  for (const path of [PATH, `${PATH}/`])
    api.post<{ Body: FiatDepositForm }>(path, async (request): Promise<FiatDeposit> => {
      const deposit = orderDeposit(sandbox, request);
      book.open(deposit);
      return deposit.record;
    });
  api.get<{ Querystring: PageQuery & { currency?: string } }>(PATH, async (request): Promise<FiatDepositPage> => {
    const { currency } = walletMoney(request.query.currency);
    const deposits = book.of(signedIn(request)).filter(({ money }) => money.currency === currency);
    // The query is spread last, so a per_page in the request replaces the default of 10.
    const { items, meta } = pageOf(deposits, { per_page: '10', ...request.query });
    return { fiat_deposits: items.map(({ record }) => record), meta };
  });
  api.get<{ Querystring: { currency?: string } }>(`${PATH}/current_fiat_deposit`, async (request, reply) => {
    const { currency } = walletMoney(request.query.currency);
    const current = book
      .of(signedIn(request))
      .find(({ money, record }) => money.currency === currency && UNDER_WAY.includes(record.status));
    const answer = current && { ...current.record, allow_create_new_deposit: true };
    // Serialised by hand so that having no current deposit is answered with the JSON word null,
    // not with an empty body.
    return reply.type('application/json').send(JSON.stringify(answer ?? null));
  });
  api.post<{ Body: { currency?: string; fiat_amount?: Amount } }>(
    `${PATH}/suggest_fiat_amount`,
    async (request, reply) => {
      signedIn(request);
      const money = walletMoney(request.body.currency);
      // Suggests at most half of the upper limit. With a limit of 1000, asking for 800 gives 500,
      // and asking for 300 gives 300.
      const half = new Big(limitsOf(money).max).div(2);
      const asked = amountOf(request.body.fiat_amount, money.currency);
      const answer = asked.gt(half) ? half : asked;
      // The amount is a string, which Fastify would send as it is. Stringifying it adds the quotes
      // that make it valid JSON.
      return reply.type('application/json').send(JSON.stringify(answer.toFixed()));
    },
  );

  // Doesn't catch current_fiat_deposit, because the router prefers a fixed path to one with a
  // parameter.
  api.get<One>(`${PATH}/:id`, async request => own(request).record);
  api.post<One>(`${PATH}/:id/confirm_money_sent`, async request => {
    const deposit = own(request);
    // Confirming twice is harmless: the second request gets the record back and doesn't inform the
    // book again.
    if (deposit.record.money_sent) return deposit.record;
    if (deposit.record.status !== 'ready') throw tooLate();
    book.inform(deposit);
    return deposit.record;
  });
  api.post<One & { Body: { appendix?: Appendix } }>(`${PATH}/:id/appendix`, async request => {
    const deposit = own(request);
    if (!canBeProven(deposit.record)) throw tooLate();
    // A refused appendix throws before the assignment, so the earlier one stays. The new one has
    // to be on the record before the book looks again.
    deposit.record.appendix = checkedAppendix(deposit, request.body.appendix);
    book.lookAgain(deposit);
    return deposit.record;
  });
  api.post<One & { Body: { ownership_proof_url?: string } }>(`${PATH}/:id/ownership_proof`, async request => {
    const deposit = own(request);
    const { status } = deposit.record;
    if (status === 'ownership_verifying') return true;
    if (status !== 'locked_due_to_unverified_ownership') throw tooLate();
    // Keeps only the last part of the address: a path ending in /uploads/clip.mp4 gives clip.mp4.
    // That name must belong to an uploaded video before the deposit moves on.
    const [, file = ''] = /\/uploads\/([^/]+)$/.exec(request.body.ownership_proof_url ?? '') ?? [];
    if (!files.find(file, 'video')) refuse('Upload the video again.', 'Hãy tải video lên lại.');
    book.move(deposit, 'ownership_verifying', ownershipProven);
    return true;
  });
  api.post<One>(`${PATH}/:id/cancel`, async request => {
    const deposit = own(request);
    const { status, cancellable } = deposit.record;
    // Cancelling what is already cancelled returns the record as it stands. Anything else has to
    // be cancellable.
    if (status !== 'cancelled' && !cancellable) throw tooLate();
    if (cancellable) book.move(deposit, 'cancelled');
    return deposit.record;
  });

  /** The payment never came: it can be tried again, with less if that is easier. */
  const hasFailed = ({ record: { status, status_explanation } }: Deposit) =>
    status === 'cancelled' && !!status_explanation?.includes(PAYMENT_FAILED);
  api.post<One>(`${PATH}/:id/retry`, async request => {
    const deposit = own(request);
    // Only a failed payment is opened again. A deposit still under way is returned untouched, so a
    // repeated retry doesn't restart it.
    if (hasFailed(deposit)) book.open(deposit);
    else if (!UNDER_WAY.includes(deposit.record.status)) throw tooLate();
    return deposit.record;
  });
  api.post<One & { Body: { fiat_amount?: Amount } }>(`${PATH}/:id/reduce_amount`, async request => {
    const deposit = own(request);
    const { money, record } = deposit;
    if (!record.cancellable && !hasFailed(deposit)) throw tooLate();
    const fiat_amount = amountWithinLimits(request.body.fiat_amount, money);
    // Compared as numbers, because as text 900000 would rank above 1000000.
    if (new Big(fiat_amount).gt(record.fiat_amount)) refuse('Enter a smaller amount.', 'Hãy nhập số tiền nhỏ hơn.');
    // Set before the deposit is opened again, so that the book starts it with the new amount.
    record.fiat_amount = fiat_amount;
    book.open(deposit);
    return record;
  });
};
