import Big from 'big.js';
import { isSameName } from '@/core/payment-accounts/isSameName';
import { said } from '../../core/languages';
import { refuse } from '../../core/refuse';
import { Refusal, type SandboxFeature } from '../../core/sandbox';
import { type Arrival, type Trade, tradeBook } from '../../p2p/trades/tradeBook';
import { tradeNotices } from '../../p2p/trades/tradeNews';
import { holderName } from '../fiat/deposits/ownAccounts';
import { isSigned, type PaymentReport, REPORTS, SIGNATURE } from './bank';
import { type LinkedAccount, linkedAccounts } from './linkedAccounts';

/** Both see that the money is there before the coin goes, and its seller can still stop it. */
const RELEASE_AFTER = 5000;
/** Of what is told much later nobody knows whether the money is still there. */
const LATE_AFTER = 30 * 60_000;

/** Banks write in capitals, and some break a text into groups. */
const plain = (message: string) => message.replace(/\s/g, '').toUpperCase();

function isReport(body: unknown): body is PaymentReport {
  const { id, consent_id, amount, currency, message, sender_name, booked_at_timestamp: at } = Object(body);
  const texts = [id, consent_id, amount, currency, message, sender_name];
  return (
    texts.every(one => typeof one === 'string') && /^\d+(\.\d+)?$/.test(amount) && Number.isFinite(at) && id !== ''
  );
}

/** What banks report of payments to linked accounts. Only the very payment that a trade waits for releases its coin. */
export const paymentReports: SandboxFeature = sandbox => {
  const { api, clock } = sandbox;
  const { tellElsewhere } = tradeNotices(sandbox);
  const accounts = linkedAccounts(sandbox);
  const trades = tradeBook(sandbox);
  /** Each bank numbers its own payments. */
  const known = new Set<string>();

  const isItsMoney = ({ fiat_amount, offer_data }: Trade, { amount, currency }: Arrival) =>
    new Big(amount).eq(fiat_amount) && currency === offer_data.currency.toUpperCase();
  const isNamed = ({ ref }: Trade, { description }: Arrival) => plain(description).includes(ref);

  /** The trade that a payment is for: its message says so, or its sender. Of all others nobody is told anything. */
  const tradeOf = (account: LinkedAccount, payment: Arrival) => {
    const paidHere = trades.all().filter(trade => trade.linked_account === account && trade.status !== 'released');
    const named = paidHere.find(trade => isNamed(trade, payment));
    if (named) return named;
    const ofSender = paidHere
      .reverse() // people pay first what is due first
      .filter(({ isLocked, payment_arrival }) => isLocked && !payment_arrival?.release_at)
      .filter(({ buyer }) => isSameName(payment.sender_name, holderName(buyer)));
    const ofAmount = ofSender.filter(trade => isItsMoney(trade, payment));
    // Two payments are for two trades.
    return ofAmount.find(({ similar_vtxes }) => similar_vtxes.length === 0) ?? ofAmount[0] ?? ofSender[0];
  };

  const isThePayment = (trade: Trade, payment: Arrival) =>
    isItsMoney(trade, payment) &&
    plain(payment.description) === trade.ref &&
    isSameName(payment.sender_name, holderName(trade.buyer)) &&
    Math.abs(clock.now() - (payment.arrived_at_timestamp ?? 0) * 1000) <= LATE_AFTER;

  const askSeller = (trade: Trade) => {
    const { username } = trade.buyer.record;
    const message = said(
      `A payment in your account may be from ${username}. Compare it with your trade.`,
      `Một khoản tiền trong tài khoản của bạn có thể là của ${username}. Hãy đối chiếu với giao dịch.`,
    );
    tellElsewhere(trade, trade.seller, message);
  };
  /** Else they would pay twice. */
  const warnBuyer = (trade: Trade) => {
    const { username } = trade.seller.record;
    const message = said(
      `${username} has received a payment that may be yours. Take a look at your trade.`,
      `${username} đã nhận một khoản tiền có thể là của bạn. Hãy xem giao dịch.`,
    );
    tellElsewhere(trade, trade.buyer, message);
  };

  const take = (report: PaymentReport) => {
    const account = accounts.byConsent(report.consent_id);
    if (!account || known.has(`${account.bank} ${report.id}`)) return;
    known.add(`${account.bank} ${report.id}`);
    enter(account, {
      amount: new Big(report.amount).toFixed(),
      currency: report.currency.toUpperCase(),
      description: report.message,
      arrived_at_timestamp: report.booked_at_timestamp,
      sender_name: report.sender_name,
    });
  };

  const enter = (account: LinkedAccount, payment: Arrival) => {
    const trade = tradeOf(account, payment);
    if (!trade) return;
    if (!isThePayment(trade, payment) || !trades.releasesItself(trade) || trade.payment_arrival) {
      trade.similar_vtxes.push(payment);
      // The money is there, and only its seller can say whether it is for this trade. Until then the coin stays locked.
      if (isItsMoney(trade, payment) && ['unpaid', 'picked'].includes(trade.status)) trades.move(trade, 'paid');
      else {
        trades.changed(trade);
        askSeller(trade);
      }
      return warnBuyer(trade);
    }
    trade.payment_arrival = { ...payment, release_at: clock.now() + RELEASE_AFTER };
    handOn(account, trade);
    if (trade.status === 'paid') trades.changed(trade);
    else trades.move(trade, 'paid');
    clock.after(RELEASE_AFTER, () => {
      // Its seller may have withdrawn the consent meanwhile, or somebody has asked for help.
      if (trade.status === 'paid' && trades.releasesItself(trade)) return trades.move(trade, 'released');
      if (trade.payment_arrival) trade.payment_arrival.release_at = undefined;
      trades.changed(trade);
      if (trade.status === 'paid') askSeller(trade);
    });
  };

  /** Its own payment is there: what came before without its number was for another trade of its buyer. */
  const handOn = (account: LinkedAccount, trade: Trade) => {
    const others = trade.similar_vtxes.filter(one => !isNamed(trade, one) && tradeOf(account, one));
    trade.similar_vtxes = trade.similar_vtxes.filter(one => !others.includes(one));
    for (const payment of others) enter(account, payment);
  };

  void api.register(async own => {
    const bytes = new WeakMap<object, Buffer>();
    own.addContentTypeParser('application/json', { parseAs: 'buffer' }, (request, body: Buffer, done) => {
      bytes.set(request, body);
      try {
        done(null, JSON.parse(body.toString()));
      } catch {
        done(null, undefined);
      }
    });
    own.post(REPORTS, async request => {
      // The signature is of the very bytes that came.
      if (!isSigned(sandbox)(bytes.get(request) ?? Buffer.alloc(0), request.headers[SIGNATURE]))
        throw new Refusal(
          403,
          said('This report is not signed by a bank.', 'Báo cáo này không có chữ ký của ngân hàng.'),
          'not_signed',
        );
      if (!isReport(request.body)) refuse('This report is incomplete.', 'Báo cáo này không đầy đủ.');
      take(request.body);
      return true;
    });
  });

  // What a seller sees of their trades follows the consent at once.
  accounts.onChange(account => {
    for (const trade of trades.of(account.owner))
      if (trade.linked_account === account && trade.isLocked) trades.changed(trade);
  });
};
