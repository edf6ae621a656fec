/*
 * Serves what users do with withdrawals: ask for one, read, cancel, or send it to another account.
 * Both ways to start run through `asked`, which checks the user, the amount and the account before
 * anything is stored. A withdrawal by bank then follows a timed course of statuses, chosen from
 * its amount. One for another user to pay waits for the owner's code first, and as `awaiting` it
 * is taken over by the payouts. The withdrawal book holds the money and changes it with each
 * status, so the routes here never move it themselves.
 */
import Big from 'big.js';
import type { FastifyRequest } from 'fastify';
import type {
  FiatWithdrawal,
  FiatWithdrawalPage,
  FiatWithdrawalRequest,
  WithdrawalDetails,
} from '@/features/wallet/fiat/withdrawal/records';
import { accountSafety } from '../../../account/accountSafety';
import { actionConfirmations } from '../../../account/actionConfirmations';
import { said } from '../../../core/languages';
import { type PageQuery, pageOf } from '../../../core/paging';
import { refuse } from '../../../core/refuse';
import { type SandboxFeature, signedIn } from '../../../core/sandbox';
import { countries } from '../../../environment/countries';
import { moneySettings } from '../../../environment/money';
import { marketPrices } from '../../../market';
import type { Step } from '../courses';
import { amountOf, checkOpen, inWords, walletMoney } from '../money';
import { payoutAccounts } from './payoutAccounts';
import { PAYOUT_COUNTRY } from './payouts';
import { inParts, isRunning, withdrawalBook } from './withdrawalBook';

const PATH = '/api/v1/fiat_withdrawals';

interface One {
  Params: { id: string };
}
interface Place {
  Querystring: { currency?: string };
}

/** In dollars: what is more leaves in parts. */
const LARGE = 1000;

type Course = Step<FiatWithdrawal['status']>[];
const usual: Course = [
  [5, 'pending'],
  [5, 'delivered'],
];
/** The parts bring it to its end. */
const large: Course = [[5, 'pending']];
/**
 * The text becomes the explanation on the record. As `error` is not a running status, the book
 * frees the money that was set aside.
 */
const refused: Course = [
  [
    5,
    'error',
    said(
      'The bank does not know this account. Your money is back in your wallet.',
      'Ngân hàng không tìm thấy tài khoản này. Tiền đã về lại ví của bạn.',
    ),
  ],
];

function courseOf({ fiat_amount, sub_payments }: FiatWithdrawal): Course {
  // Looks at whole units of the full amount, fee included: 500001.75 counts as 500001 and comes
  // back. This is asked before the parts, so a large amount of this kind fails before any part is
  // paid.
  if (new Big(fiat_amount).round(0, Big.roundDown).toFixed().endsWith('1')) return refused;
  return sub_payments ? large : usual;
}

/** What is kept of a withdrawal; nothing of most. */
function feeOf(amount: Big, currency: string) {
  // A currency without terms has neither a fee nor a minimum.
  const terms = moneySettings.fiat_withdrawal_terms?.[currency.toLowerCase()];
  if (!terms) return undefined;
  const least = inWords(terms.min, currency);
  // Exactly the minimum is allowed. It applies to the amount before the fee.
  if (amount.lt(terms.min)) refuse(`Withdraw ${least} or more.`, `Hãy rút từ ${least} trở lên.`, 'amount_out_of_range');
  return String(terms.fee);
}

/** What users do with their withdrawals. */
export const withdrawalRequests: SandboxFeature = sandbox => {
  const { api, ledger, operator } = sandbox;
  operator.hint(
    'Withdrawals of money',
    `An amount that ends in 1 comes back from the bank. More than ${LARGE} dollars leave in three parts.`,
  );
  const book = withdrawalBook(sandbox);
  const accounts = payoutAccounts(sandbox);
  const safety = accountSafety(sandbox);
  const market = marketPrices(sandbox);
  const own = (request: FastifyRequest) => book.own(signedIn(request), (request.params as One['Params']).id);

  /** An amount that the user has, and an account that they may be paid to. */
  function asked(request: FastifyRequest<{ Body: FiatWithdrawalRequest }>) {
    const user = signedIn(request);
    safety.checkMoneyMayLeave(user);
    const { currency: code, fiat_amount, withdrawal_type, fiat_withdrawal_detail_id: id } = request.body;
    const money = walletMoney(code);
    checkOpen(sandbox, money, 'withdrawal');
    const { currency, token } = money;
    const amount = amountOf(fiat_amount, currency);
    // Compared with the whole amount, because the fee is taken out of it and not added on top.
    if (ledger.available(user.id, token).lt(amount))
      refuse(`You don't have enough ${currency}.`, `Bạn không có đủ ${currency}.`, 'not_enough_balance');
    // More than a lookup: it refuses an unconfirmed account and marks the found one as last used.
    const { details } = accounts.use(user, money, account => account.id === Number(id));
    const fee = feeOf(amount, currency);
    const facts = { fiat_amount: amount.toFixed(), fee, withdrawal_type, withdrawal_details: details };
    // With a fee of 5000, 40005000 leaves 40000000 in `sent`, while the record keeps the whole
    // 40005000, which is what the book sets aside.
    return { user, money, sent: amount.minus(fee ?? 0), facts };
  }

  api.post<{ Body: FiatWithdrawalRequest }>(PATH, async request => {
    const { user, money, sent, facts } = asked(request);
    // Measured without the fee, and exactly 1000 dollars still go in one piece. The parts add up
    // to `sent`: 40000000 gives 13333333 twice and 13333334. The fee is settled with the last
    // part.
    const isLarge = sent.times(market.fiatUsd(money.currency)).gt(LARGE);
    const one = book.add(user, money, { ...facts, ...(isLarge && { sub_payments: inParts(sent) }) });
    // Chosen after `add`, because the course depends on the parts in the stored record.
    book.follow(one, courseOf(one.record));
    return one.record;
  });
  api.post<{ Body: FiatWithdrawalRequest }>(`${PATH}/prepare_awaiting`, async request => {
    const { user, money, facts } = asked(request);
    // Checked before `add`, so that a refused currency leaves nothing set aside.
    if (money.country !== PAYOUT_COUNTRY)
      refuse('Nobody pays out this currency for others.', 'Không có người dùng nào chi trả hộ loại tiền này.');
    // This status already counts as running, so the money is held while the question is open and
    // can't be spent elsewhere.
    const one = book.add(user, money, { ...facts, status: 'awaiting_unconfirmed' });
    const { id, fiat_amount, currency } = one.record;
    const amount = inWords(fiat_amount, currency);
    // The question needs the id of the stored withdrawal, and the withdrawal needs the id of the
    // question: hence `add`, then `ask`, then `change`.
    const action_confirmation_id = actionConfirmations(sandbox).ask(request, {
      actionable_type: 'FiatWithdrawal',
      actionable: { id, currency },
      wish: said(`Withdraw ${amount}`, `Rút ${amount}`),
      carryOut() {
        safety.checkMoneyMayLeave(user); // it may have waited since before a change
        // Cleared before the move, because `move` would otherwise call off the question that is
        // being answered right now.
        book.change(one, { action_confirmation_id: null });
        // This tells the payouts that a withdrawal is waiting, which starts the wait for a
        // neighbour.
        book.move(one, 'awaiting');
        return undefined;
      },
      // The owner's no frees the money again.
      callOff: () => book.move(one, 'cancelled'),
    });
    book.change(one, { action_confirmation_id });
    return one.record;
  });

  api.get<{ Querystring: PageQuery & { currency?: string } }>(PATH, async (request): Promise<FiatWithdrawalPage> => {
    const { currency } = walletMoney(request.query.currency);
    const withdrawals = book.of(signedIn(request)).filter(({ money }) => money.currency === currency);
    // The query comes last, so a page size sent by the client replaces the 10.
    const { items, meta } = pageOf(withdrawals, { per_page: '10', ...request.query });
    return { fiat_withdrawals: items.map(({ record }) => record), meta };
  });
  api.get<Place>(`${PATH}/current_fiat_withdrawal`, async (request, reply) => {
    const { currency } = walletMoney(request.query.currency);
    const current = book.of(signedIn(request)).find(one => one.money.currency === currency && isRunning(one));
    return reply.type('application/json').send(JSON.stringify(current?.record ?? null));
  });
  // Fixed paths such as `current_fiat_withdrawal` are not caught here: Fastify prefers them to a
  // parameter, in whatever order they are added.
  api.get<One>(`${PATH}/:id`, async request => own(request).record);
  api.post<One>(`${PATH}/:id/cancel`, async request => {
    const one = own(request);
    // Cancelling twice does no harm: the book leaves a cancelled withdrawal as it is. One that is
    // `pending` is refused.
    book.cancel(one);
    return one.record;
  });
  api.post<One & { Body: { withdrawal_details?: WithdrawalDetails } }>(
    `${PATH}/:id/update_withdrawal_details`,
    async request => {
      const one = own(request);
      const { status } = one.record;
      if (status !== 'error' && status !== 'awaiting_unconfirmed')
        refuse("The account can't be changed any more.", 'Không thể đổi tài khoản nữa.');
      const { bank_name, bank_account_number } = request.body.withdrawal_details ?? {};
      // The client names the account by bank and number, not by id. The number has to be in the
      // plain form in which accounts are stored.
      const { details } = accounts.use(
        one.owner,
        one.money,
        account =>
          account.details.bank_name === bank_name && account.details.bank_account_number === bank_account_number,
      );
      // One that waits for its code only gets the new account. After an error the money was freed,
      // so the move to `processing` sets it aside again. `courseOf` is not asked a second time, as
      // the amount still ends in 1 and would fail again.
      book.change(one, { withdrawal_details: details });
      // The bank knows the new account: this time it arrives.
      if (status === 'error') book.move(one, 'processing', one.record.sub_payments ? large : usual);
      return details;
    },
  );

  /** The banks that are fastest at this moment. */
  const bestBanks = (country: string) => countries[country]?.banks.slice(0, 3) ?? [];
  api.get<Place>(`${PATH}/best_bank_names`, async request => bestBanks(walletMoney(request.query.currency).country));
  api.get<Place & { Querystring: { duration_format?: string } }>(
    '/api/v1/estimated_withdrawal_durations/fiat',
    async request => {
      const { country } = walletMoney(request.query.currency);
      const inText = request.query.duration_format === 'text';
      const short = inText ? said('under a minute', 'dưới 1 phút') : 30;
      const long = inText ? said('1 to 5 minutes', '1 đến 5 phút') : 180;
      const banks = countries[country]?.banks ?? [];
      // Of five banks the first three get the short time and the other two the long one. An
      // unknown country gives an empty object.
      return {
        durations: Object.fromEntries(banks.map(bank => [bank, bestBanks(country).includes(bank) ? short : long])),
      };
    },
  );
};
